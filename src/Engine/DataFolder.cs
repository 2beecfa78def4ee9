using System.Runtime.InteropServices;

namespace Quellor.Engine;

/// <summary>The one folder that holds what the player keeps: saves, preferences, the local server's state.</summary>
public static class DataFolder
{
    public const string Variable = "QUELLOR_DATA";

    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    static readonly string[] Kept = ["server.json*", "preferences.json*", "events.jsonl*", "*Bundle*"];

    static string? _root;
    static (string Folder, IDisposable Lock)? _owned;

    /// <summary>The folder had gone and is there again, empty: whoever keeps something in it writes all of it anew.</summary>
    public static event Action? Remade;

    /// <summary>Absolute path; made on first use. Tests and second profiles may set it before anything reads it.</summary>
    public static string Root
    {
        get
        {
            _root ??= Choose();
            try
            {
                Make(_root);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // Whoever writes there will say so; settings can be read without the folder.
            }
            return _root;
        }
        set => _root = Path.GetFullPath(value);
    }

    public static string PathOf(string name) => Path.Combine(Root, name);

    /// <summary>
    /// Claims the folder for this process until the result is disposed or the process ends, however it ends.
    /// Null when another process has it: then nothing in the folder may be touched.
    /// </summary>
    /// <exception cref="IOException">The folder can't be made or written to.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public static IDisposable? TryOwn()
    {
        if (TryOwn(Root) is not { } held) return null;
        _owned = (_root!, held);
        return new Claim();
    }

    /// <summary>
    /// Makes the folder again when somebody has moved or emptied it since this process claimed it. True when that was so; where it can't be
    /// made yet, the next call tries again.
    /// </summary>
    public static bool Remake()
    {
        if (_owned is not var (folder, old) || File.Exists(LockIn(folder))) return false;
        try
        {
            if (TryOwn(folder) is not { } held) return false;
            _owned = (folder, held);
            old.Dispose();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
        Log.Warning(nameof(DataFolder), $"{folder} had gone; everything is written again.");
        Remade?.Invoke();
        return true;
    }

    public static IDisposable? TryOwn(string folder)
    {
        Make(folder);
        Close(folder);
        // The lock of an earlier visit may open where nothing new can be written.
        File.Create(Path.Combine(folder, $"write-{Environment.ProcessId}.test"), 1, FileOptions.DeleteOnClose).Dispose();
        try
        {
            return new FileStream(LockIn(folder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (IsTaken(error))
        {
            return null;
        }
    }

    /// <summary>
    /// Closed to the machine's other users, for what lies in it signs the player in. A folder that the player has filled with other
    /// things stays as it is.
    /// </summary>
    static void Make(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(folder); // a profile is closed there already
            return;
        }

        if (!Directory.Exists(folder)) Directory.CreateDirectory(folder, OwnerOnly);
        var mode = File.GetUnixFileMode(folder);
        if ((mode & ~OwnerOnly) == 0 || (folder != Usual() && Directory.EnumerateFileSystemEntries(folder).Any())) return;
        try
        {
            File.SetUnixFileMode(folder, mode & OwnerOnly);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning(nameof(DataFolder), $"{folder} stays open to others: {error.Message}");
        }
    }

    /// <summary>
    /// What the game has kept there signs the player in. A folder that stays open, such as a copied save, may show it to nobody else;
    /// and from now on this process writes nothing that others can read.
    /// </summary>
    static void Close(string folder)
    {
        if (OperatingSystem.IsWindows()) return;
        SetMask(0b111_111);
        foreach (var file in Kept.SelectMany(pattern => Directory.EnumerateFiles(folder, pattern)))
            try
            {
                File.SetUnixFileMode(file, File.GetUnixFileMode(file) & OwnerOnly);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Warning(nameof(DataFolder), $"{file} stays open to others: {error.Message}");
            }
    }

    [DllImport("libc", EntryPoint = "umask")]
    static extern uint SetMask(uint mask);

    /// <summary>What the systems answer for a file that another process holds: Windows, Linux, macOS.</summary>
    static bool IsTaken(IOException error) => error.HResult is unchecked((int)0x80070020) or 11 or 35;

    static string LockIn(string folder) => Path.Combine(folder, "in-use.lock");

    static string Choose()
    {
        var chosen = Environment.GetEnvironmentVariable(Variable);
        return string.IsNullOrWhiteSpace(chosen) ? Usual() : Path.GetFullPath(chosen);
    }

    static string Usual()
    {
        var usual = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(usual.Length > 0 ? usual : AppContext.BaseDirectory, "Quellor");
    }

    sealed class Claim : IDisposable
    {
        public void Dispose()
        {
            _owned?.Lock.Dispose();
            _owned = null;
        }
    }
}
