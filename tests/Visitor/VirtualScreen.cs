using System.ComponentModel;
using System.Diagnostics;

namespace Quellor.Visitor;

/// <summary>A screen that nobody sees. It has no other windows, and nobody moves the pointer meanwhile.</summary>
sealed class VirtualScreen : IDisposable
{
    readonly Process _server;

    VirtualScreen(Process server, string name) => (_server, Name) = (server, name);

    public string Name { get; }

    /// <summary>Null where this computer has none.</summary>
    public static VirtualScreen? TryStart()
    {
        try
        {
            // It chooses a free number itself and writes it down.
            var server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1920x1080x24", "-nolisten", "tcp", "-noreset"])
            {
                RedirectStandardOutput = true, RedirectStandardError = true,
            })!;
            server.ErrorDataReceived += (_, _) => { };
            server.BeginErrorReadLine();
            if (server.StandardOutput.ReadLine() is { Length: > 0 } number) return new VirtualScreen(server, ":" + number);
            server.Dispose();
        }
        catch (Win32Exception)
        {
            // Not installed.
        }
        return null;
    }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
