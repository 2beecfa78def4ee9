/*
 * Starts the game as a process of its own, gathers its output and ends it, gently with Close or
 * abruptly with Kill. The constructor returns once the window is found, after which Hands can
 * press and look. Visits advance through Until, which polls a condition and also fails as soon as
 * the game complains or exits. Hear fills the queue of complaints from the output readers, and
 * CheckErrors turns it into a VisitException.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Quellor.Engine;
using SkiaSharp;

namespace Quellor.Visitor;

/// <summary>The real program, from its start to its end, with all that it complained about.</summary>
sealed class RunningGame : IDisposable
{
    static readonly TimeSpan StartTime = TimeSpan.FromSeconds(60), EndTime = TimeSpan.FromSeconds(30);

    const string Listening = "0A";

    readonly Process _process;
    /// <summary>
    /// Written by the output callbacks and read by the visit's own thread. It is never emptied, so
    /// one complaint fails every later check.
    /// </summary>
    readonly ConcurrentQueue<string> _errors = [];
    readonly bool _isCrowded;

    /// <param name="files">How many files it may have open; else what is usual here. It then also bears the server's complaints about others.</param>
    public RunningGame(string? screen, string dataFolder, bool isDeveloper = false, int? files = null)
    {
        _isCrowded = files is not null;
        // The shell lowers its own limit, and exec then puts the game in its place under the same
        // process id, which FindPort, Close and Kill rely on. Program arrives as $0, so its path
        // needs no quoting inside the command.
        var start = new ProcessStartInfo(files is null ? Program : "sh", files is null ? [] : ["-c", $"ulimit -n {files}; exec \"$0\"", Program]) { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment[DataFolder.Variable] = Path.GetFullPath(dataFolder);
        start.Environment["SDL_VIDEODRIVER"] = "x11";
        start.Environment["SDL_AUDIODRIVER"] = "dummy";
        if (isDeveloper) start.Environment["QUELLOR_DEVELOPER"] = "1";
        if (screen is not null) start.Environment["DISPLAY"] = screen;
        _process = Process.Start(start)!;
        _process.OutputDataReceived += (_, line) => Hear(line.Data);
        _process.ErrorDataReceived += (_, line) => Hear(line.Data);
        // Both streams have to be drained, or a full pipe would block the game.
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
        Hands = new Hands(screen);
        // A constructor that throws leaves the caller nothing to dispose, so the process and the
        // display are released here.
        try
        {
            Until("the window opens", StartTime, Hands.FindWindow);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>What is played: else the game as it was built together with this.</summary>
    public static string Program { get; set; } = BuiltWithThis();

    public Hands Hands { get; }

    /// <summary>The game has ended as it should, or is about to.</summary>
    public bool HasLeft => _process.WaitForExit(EndTime) && _process.ExitCode == 0;

    /// <summary>Waits for something, and does something again and again until then.</summary>
    public void Until(string what, TimeSpan longest, Func<bool> isSo, Action? attempt = null, double secondsBetween = 2)
    {
        var clock = Stopwatch.StartNew();
        var next = TimeSpan.Zero;
        while (!isSo())
        {
            Check();
            if (clock.Elapsed > longest) throw new VisitException($"Waited {longest.TotalSeconds:0} s in vain until {what}{LastPicture()}");
            // The first attempt comes at once, unless the condition already holds. The pause
            // counts from the end of an attempt: one that ends at 0.3 s is followed by the next at
            // 2.3 s or later.
            if (attempt is not null && clock.Elapsed >= next)
            {
                attempt();
                next = clock.Elapsed + TimeSpan.FromSeconds(secondsBetween);
            }
            Thread.Sleep(100);
        }
        // Catches a complaint that came while the condition was becoming true.
        Check();
    }

    /// <summary>Where its server listens.</summary>
    public int FindPort()
    {
        var port = 0;
        Until("the server listens", StartTime, () =>
        {
            // Open sockets appear here as links like socket:[12345]. Matching that inode with the
            // tenth column of the table leaves out the listeners of other programs.
            var own = Directory.GetFiles($"/proc/{_process.Id}/fd").Select(file => new FileInfo(file).LinkTarget).ToHashSet();
            // The address column holds a hexadecimal port after the colon: 1F90 gives 8080.
            foreach (var cells in File.ReadLines("/proc/net/tcp").Skip(1).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
                if (cells[3] == Listening && own.Contains($"socket:[{cells[9]}]")) port = Convert.ToInt32(cells[1].Split(':')[1], 16);
            return port > 0;
        });
        return port;
    }

    public void Shoot(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var picture = Hands.Look();
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Ends the game as the end of a session does: it saves and leaves.</summary>
    public void Close()
    {
        // Sent by the kill program because Process.Kill would leave the game no chance to save.
        using (var end = Process.Start("kill", ["-TERM", _process.Id.ToString(System.Globalization.CultureInfo.InvariantCulture)])) end.WaitForExit();
        if (!_process.WaitForExit(EndTime)) throw new VisitException("The game doesn't end");
        _process.WaitForExit(); // until its last words are read
        if (_process.ExitCode != 0) throw new VisitException($"The game ended with {_process.ExitCode}");
        CheckErrors();
    }

    /// <summary>Ends the game as a power cut does. It can't do anything about it.</summary>
    public void Kill()
    {
        _process.Kill();
        // Without a time limit this also waits for the end of both streams, so CheckErrors
        // afterwards knows the last lines.
        _process.WaitForExit();
    }

    public void Dispose()
    {
        // A visit that fails midway leaves no game running.
        if (!_process.HasExited) _process.Kill();
        _process.Dispose();
        Hands?.Dispose();
    }

    string LastPicture()
    {
        // Looks for the window anew, as it may never have opened or be gone, and Shoot needs one.
        if (!Hands.FindWindow()) return "; there is no window";
        var file = Path.Combine(Path.GetTempPath(), $"quellor-visit-{Environment.ProcessId}.png");
        Shoot(file);
        return $"; the screen then: {file}";
    }

    void Check()
    {
        // Complaints go first, since they tell more than an exit code.
        CheckErrors();
        if (_process.HasExited) throw new VisitException($"The game has ended by itself with {_process.ExitCode}");
    }

    public void CheckErrors()
    {
        if (!_errors.IsEmpty) throw new VisitException("The game complained:\n" + string.Join('\n', _errors));
    }

    void Hear(string? line)
    {
        // Null marks the end of a stream.
        if (line is null) return;
        if (!line.StartsWith("[I]", StringComparison.Ordinal)) Console.Error.WriteLine("  " + line);
        // Comes after the printing, so these complaints are still shown though they don't fail a
        // crowded visit.
        if (_isCrowded && line.StartsWith("[E] [LocalGameServer]", StringComparison.Ordinal)) return;
        if (line.StartsWith("[E]", StringComparison.Ordinal) || line.StartsWith("Unhandled exception", StringComparison.Ordinal)) _errors.Enqueue(line);
    }

    static string BuiltWithThis()
    {
        // Without the trim GetFileName would return an empty name. From tests/Visitor/bin/Debug/F,
        // five steps up lead to the folder above tests, and the result is
        // src/Desktop/bin/Debug/F/Quellor there.
        var here = AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar);
        var (framework, kind) = (Path.GetFileName(here), Path.GetFileName(Path.GetDirectoryName(here)!));
        return Path.GetFullPath(Path.Combine(here, "../../../../../src/Desktop/bin", kind, framework, "Quellor"));
    }
}
