namespace Quellor.Game.MasterData;

/// <summary>A table, whatever its rows are.</summary>
public interface IMasterDataManager
{
    string FileName { get; }

    /// <summary>The columns in the order of the file.</summary>
    IReadOnlyList<string> Columns { get; }

    IReadOnlyList<BaseTable> Rows { get; }

    /// <summary>Reads a line. Throws a <see cref="TableFormatException"/> that names file, line and column.</summary>
    BaseTable ReadRow(string[] cells, int line);

    /// <summary>Reads the whole file. The table shows the new rows once the returned action runs.</summary>
    Action Read(IDataLoader loader);
}
