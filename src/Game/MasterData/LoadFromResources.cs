/*
 * Maps a table name to its .tsv file in the base folder and splits the text into lines.
 */
using Quellor.Engine;

namespace Quellor.Game.MasterData;

/// <summary>Reads the table files of a folder.</summary>
public sealed class LoadFromResources(string basePath) : IDataLoader
{
    public string[] Load(string fileName)
    {
        var path = Path.Combine(basePath, fileName + ".tsv");
        // A final line break leaves an empty last element.
        if (File.Exists(path)) return File.ReadAllText(path).Replace("\r", "").Split('\n');

        Log.Sink(LogLevel.Warning, $"[LoadFromResources] MasterData的Data文件不存在. : {path}");
        return [];
    }
}
