using System.Runtime.InteropServices;

namespace Quellor.Engine.Window;

/// <summary>
/// Large pictures come and go with each sea and page. The C library of most Linux systems learns from the first one to keep such
/// memory for itself, in pieces that don't fit the next; told otherwise, it gives each back at once.
/// </summary>
static partial class PictureMemory
{
    const int MmapThreshold = -3;
    const int Bytes = 256 << 10;

    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            mallopt(MmapThreshold, Bytes);
        }
        catch (TypeLoadException)
        {
            // No such function: other C libraries don't have the habit.
        }
    }

    [LibraryImport("libc")] private static partial int mallopt(int option, int value);
}
