namespace Quellor.Game.Save.Repositories;

/// <summary>
/// Hands a feature its saved values and takes its changes, in memory. Taking its records is the first thing it does,
/// once all of them are loaded.
/// </summary>
public interface IRepository
{
    void Initialize();
}
