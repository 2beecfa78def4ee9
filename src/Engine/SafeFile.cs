namespace Quellor.Engine;

/// <summary>Replaces whole files so that a crash leaves either the old content or the new one.</summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        var temporary = path + ".tmp";
        WriteFlushed(temporary, content);
        File.Move(temporary, path, overwrite: true);
    }

    /// <summary>On the disk itself, not only in the system's cache, when this returns.</summary>
    public static void WriteFlushed(string path, ReadOnlySpan<byte> content)
    {
        using var stream = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        stream.Write(content);
        stream.Flush(flushToDisk: true);
    }

    /// <summary>What the systems answer: Windows with two numbers, the others with one.</summary>
    public static bool IsDiskFull(Exception error) => error.GetBaseException().HResult is unchecked((int)0x80070070) or unchecked((int)0x80070027) or 28;

    /// <summary>Moves a file that can't be read out of the way, under a free name beside it, so that nothing overwrites it.</summary>
    public static string SetAside(string path)
    {
        for (var number = 1; ; number++)
        {
            var aside = $"{path}.damaged-{number}";
            if (File.Exists(aside)) continue;
            File.Move(path, aside);
            return aside;
        }
    }
}
