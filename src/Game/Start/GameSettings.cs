using Quellor.Engine.Injection;
using Quellor.Game.Fishing;

namespace Quellor.Game.Start;

/// <summary>The numbers that tune the game's feel; each feature reads its own record.</summary>
public static class GameSettings
{
    public static void InstallBindings(Container container) => container.BindInstance(new FishSetting());
}
