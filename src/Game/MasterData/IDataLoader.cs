namespace Quellor.Game.MasterData;

/// <summary>Where the texts of the tables come from.</summary>
public interface IDataLoader
{
    /// <summary>The lines of a table; none when there is no such file.</summary>
    string[] Load(string fileName);
}
