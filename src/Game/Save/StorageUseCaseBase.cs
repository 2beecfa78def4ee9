using Quellor.Game.Server;

namespace Quellor.Game.Save;

public abstract class StorageUseCaseBase(IServerNotices notices) : ServerServiceUseCaseBase(notices)
{
    /// <summary>The server keeps the whole save under this name.</summary>
    protected const string DefaultName = "Default";
}
