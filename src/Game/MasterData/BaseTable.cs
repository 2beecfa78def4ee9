namespace Quellor.Game.MasterData;

/// <summary>
/// A row. Its properties are the columns of the file, read in the order in which they are declared: a row type has no other
/// properties, and a new column goes where it stands in the file.
/// </summary>
public abstract class BaseTable
{
    /// <summary>The key; saves refer to rows by it, so it stays for ever.</summary>
    public abstract int Index { get; init; }
}
