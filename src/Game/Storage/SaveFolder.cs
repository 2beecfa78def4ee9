using System.Globalization;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// Replaces groups of files so that either the whole group takes effect or none of it, whenever the process or the
/// power ends. New content waits flushed in ".tmp" files; the journal, renamed into place, is the moment it counts.
/// What a file held before stays beside it as ".bak"; a new file has its own copy there.
/// </summary>
public sealed class SaveFolder(string path)
{
    // Only the records' own leftovers: other owners keep files in this folder too.
    const string Leftovers = "*Bundle.tmp";
    const string Pending = "Generation.pending";
    const string Last = "Generation";
    const int KeptBackups = 3;

    public string Path { get; } = path;

    /// <summary>The files written together most recently: their ".bak" files together are the save before it.</summary>
    public IReadOnlyList<string> LastGroup => ReadJournal(Last).Replaced;

    public string PathOf(string name) => System.IO.Path.Combine(Path, name);

    public string PreviousPathOf(string name) => PathOf(name) + ".bak";

    public void Write(IReadOnlyCollection<KeyValuePair<string, byte[]>> files)
    {
        if (files.Count == 0) return;
        Recover();
        try
        {
            foreach (var (name, content) in files) SafeFile.WriteFlushed(TemporaryPathOf(name), content);
            Commit(new Journal([.. files.Select(file => file.Key)], []));
        }
        catch
        {
            Tidy();
            throw;
        }

        Recover();
    }

    /// <summary>Removes the files with everything kept beside them, all or none.</summary>
    public void Delete(IReadOnlyList<string> names)
    {
        Recover();
        if (!names.Any(name => File.Exists(PathOf(name)) || File.Exists(PreviousPathOf(name)))) return;
        Commit(new Journal([], names));
        Recover();
    }

    /// <summary>Copies the files that are there into a folder named after the time. The three youngest such folders are kept.</summary>
    public void BackUp(IReadOnlyList<string> names, DateTime time)
    {
        Recover();
        var present = names.Where(name => File.Exists(PathOf(name))).ToList();
        if (present.Count == 0) return;

        var all = Directory.CreateDirectory(System.IO.Path.Combine(Path, "Backups")).FullName;
        var folder = System.IO.Path.Combine(all, time.ToString("yyyyMMdd-HHmmssfff", CultureInfo.InvariantCulture));
        Directory.CreateDirectory(folder);
        foreach (var name in present) File.Copy(PathOf(name), System.IO.Path.Combine(folder, name), overwrite: true);
        foreach (var old in Directory.GetDirectories(all).OrderDescending(StringComparer.Ordinal).Skip(KeptBackups)) Directory.Delete(old, recursive: true);
    }

    public void DeleteBackups()
    {
        var all = System.IO.Path.Combine(Path, "Backups");
        if (Directory.Exists(all)) Directory.Delete(all, recursive: true);
    }

    /// <summary>Finishes what counts already, and clears away what never came to count.</summary>
    public void Recover()
    {
        Directory.CreateDirectory(Path);
        if (File.Exists(PathOf(Pending)))
        {
            var journal = ReadJournal(Pending);
            foreach (var name in journal.Replaced) PutInPlace(name);
            foreach (var name in journal.Removed)
            {
                File.Delete(PathOf(name));
                File.Delete(PreviousPathOf(name));
            }

            File.Move(PathOf(Pending), PathOf(Last), overwrite: true);
        }

        Tidy();
    }

    void PutInPlace(string name)
    {
        if (!File.Exists(TemporaryPathOf(name))) return;
        if (File.Exists(PathOf(name))) File.Move(PathOf(name), PreviousPathOf(name), overwrite: true);
        else if (!File.Exists(PreviousPathOf(name))) File.Copy(TemporaryPathOf(name), PreviousPathOf(name));
        File.Move(TemporaryPathOf(name), PathOf(name));
    }

    void Commit(Journal journal)
    {
        var lines = journal.Replaced.Select(name => "+" + name).Concat(journal.Removed.Select(name => "-" + name));
        SafeFile.Write(PathOf(Pending), System.Text.Encoding.UTF8.GetBytes(string.Join('\n', lines)));
    }

    void Tidy()
    {
        if (File.Exists(PathOf(Pending))) return;
        foreach (var leftover in Directory.EnumerateFiles(Path, Leftovers)) File.Delete(leftover);
    }

    Journal ReadJournal(string name)
    {
        if (!File.Exists(PathOf(name))) return new Journal([], []);
        var lines = File.ReadAllLines(PathOf(name));
        return new Journal(NamesAfter('+'), NamesAfter('-'));

        string[] NamesAfter(char mark) => [.. lines.Where(line => line.StartsWith(mark)).Select(line => line[1..])];
    }

    string TemporaryPathOf(string name) => PathOf(name) + ".tmp";

    sealed record Journal(IReadOnlyList<string> Replaced, IReadOnlyList<string> Removed);
}
