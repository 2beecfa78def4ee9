namespace Quellor.Engine;

/// <summary>The one folder that holds what the player keeps: saves, preferences, the local server's state.</summary>
public static class DataFolder
{
    public const string Variable = "QUELLOR_DATA";

    static string? _root;

    /// <summary>Absolute path; made on first use. Tests and second profiles may set it before anything reads it.</summary>
    public static string Root
    {
        get
        {
            _root ??= Choose();
            Directory.CreateDirectory(_root);
            return _root;
        }
        set => _root = Path.GetFullPath(value);
    }

    public static string PathOf(string name) => Path.Combine(Root, name);

    /// <summary>
    /// Claims the folder for this process until the result is disposed or the process ends, however it ends.
    /// Null when another process has it: then nothing in the folder may be touched.
    /// </summary>
    public static IDisposable? TryOwn() => TryOwn(Root);

    public static IDisposable? TryOwn(string folder)
    {
        Directory.CreateDirectory(folder);
        try
        {
            return new FileStream(Path.Combine(folder, "in-use.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    static string Choose()
    {
        var chosen = Environment.GetEnvironmentVariable(Variable);
        if (!string.IsNullOrWhiteSpace(chosen)) return Path.GetFullPath(chosen);

        var usual = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        return Path.Combine(usual.Length > 0 ? usual : AppContext.BaseDirectory, "Quellor");
    }
}
