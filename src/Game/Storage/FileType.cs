namespace Quellor.Game.Storage;

/// <summary>How a save record stands in its file. Binary is only a reserved number: nothing can write it.</summary>
public enum FileType
{
    Json,
    JsonAes,
    Binary,
}
