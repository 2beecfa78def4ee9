/*
 * Declares the Xlib and XTest functions used to find windows, read their pixels and fake input. It
 * holds no logic or state: a caller opens a display, hands that pointer to the other calls and
 * closes it last. The structs mirror native memory, so the order and size of their fields must not
 * change.
 */
using System.Runtime.InteropServices;

namespace Quellor.Visitor;

/// <summary>The few calls that press, type and look, as the X server's own libraries name them.</summary>
static unsafe partial class X11
{
    const string Core = "libX11.so.6", Test = "libXtst.so.6";

    public const uint AllPlanes = 0xFFFFFFFF;
    /// <summary>
    /// Three unrelated twos: a format for XGetImage, a value of MapState, and the revertTo of
    /// XSetInputFocus.
    /// </summary>
    public const int ZPixmap = 2, Viewable = 2, FocusToParent = 2;

    /// <summary>
    /// A null name means the DISPLAY environment variable; the result is zero if the display can't
    /// be opened.
    /// </summary>
    [LibraryImport(Core, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XOpenDisplay(string? name);

    /// <summary>Without a handler of ours a window that closes while it is looked at ends this process.</summary>
    [LibraryImport(Core)]
    public static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);

    [LibraryImport(Core)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Core)]
    public static partial nuint XDefaultRootWindow(nint display);

    /// <summary>
    /// Xlib queues requests; this sends them and waits until the server has handled them.
    /// </summary>
    [LibraryImport(Core)]
    public static partial int XSync(nint display, int discard);

    [LibraryImport(Core)]
    public static partial int XFree(nint data);

    /// <summary>
    /// The name belongs to the caller afterwards and is released with XFree.
    /// </summary>
    [LibraryImport(Core)]
    public static partial int XFetchName(nint display, nuint window, out nint name);

    /// <summary>
    /// The children are an array of count entries, also released with XFree.
    /// </summary>
    [LibraryImport(Core)]
    public static partial int XQueryTree(nint display, nuint window, out nuint root, out nuint parent, out nuint* children, out uint count);

    [LibraryImport(Core)]
    public static partial int XGetWindowAttributes(nint display, nuint window, out WindowAttributes attributes);

    [LibraryImport(Core)]
    public static partial int XTranslateCoordinates(nint display, nuint from, nuint to, int x, int y, out int toX, out int toY, out nuint child);

    [LibraryImport(Core)]
    public static partial int XMoveResizeWindow(nint display, nuint window, int x, int y, uint width, uint height);

    [LibraryImport(Core)]
    public static partial int XSetInputFocus(nint display, nuint window, int revertTo, nuint time);

    /// <summary>
    /// Gives null on failure. XDestroyImage releases both the record and its pixels.
    /// </summary>
    [LibraryImport(Core)]
    public static partial Image* XGetImage(nint display, nuint drawable, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport(Core)]
    public static partial int XDestroyImage(Image* image);

    /// <summary>
    /// Gives zero for an unknown name. A key name becomes a keysym here, then a keycode, which
    /// XTestFakeKeyEvent takes.
    /// </summary>
    [LibraryImport(Core, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nuint XStringToKeysym(string name);

    [LibraryImport(Core)]
    public static partial byte XKeysymToKeycode(nint display, nuint keysym);

    [LibraryImport(Core)]
    public static partial nuint XkbKeycodeToKeysym(nint display, byte code, uint group, uint level);

    [LibraryImport(Test)]
    public static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

    [LibraryImport(Test)]
    public static partial int XTestFakeButtonEvent(nint display, uint button, int isPress, nuint delay);

    [LibraryImport(Test)]
    public static partial int XTestFakeKeyEvent(nint display, uint code, int isPress, nuint delay);

    /// <summary>The beginning of the server's record; the rest isn't read, but is written.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 256)]
    public struct WindowAttributes
    {
        /// <summary>
        /// Two ints, x and y, come first, hence 8. The offset 92 counts pointers and longs as eight
        /// bytes, so it holds on 64-bit systems.
        /// </summary>
        [FieldOffset(8)] public int Width;
        [FieldOffset(12)] public int Height;
        [FieldOffset(92)] public int MapState;
    }

    [StructLayout(LayoutKind.Sequential)]
    public struct Image
    {
        public int Width, Height, OffsetX, Format;
        public byte* Data;
        /// <summary>
        /// Rows may be padded: row y starts at y * BytesPerLine, not at a multiple of Width.
        /// </summary>
        public int ByteOrder, BitmapUnit, BitmapBitOrder, BitmapPad, Depth, BytesPerLine, BitsPerPixel;
    }
}
