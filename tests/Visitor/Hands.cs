using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quellor.Visitor;

/// <summary>Looks at the game's window, and presses and types there as a player's mouse and keyboard do.</summary>
sealed unsafe class Hands : IDisposable
{
    /// <summary>A short press: some frames long, also on a busy computer.</summary>
    const int PressMilliseconds = 60;

    readonly nint _display;
    readonly nuint _root;
    nuint _window;

    public Hands(string? screen)
    {
        _display = X11.XOpenDisplay(screen);
        if (_display == 0) throw new VisitException($"There is no screen {screen}");
        X11.XSetErrorHandler(&Ignore);
        _root = X11.XDefaultRootWindow(_display);
    }

    public (int Width, int Height) Size => SizeOf(_window);

    /// <summary>Finds the game's window once it is to be seen.</summary>
    public bool FindWindow()
    {
        _window = Search(_root);
        // Without a window manager nobody else hands it the keyboard.
        if (_window != 0) X11.XSetInputFocus(_display, _window, X11.FocusToParent, 0);
        X11.XSync(_display, 0);
        return _window != 0;
    }

    public void Resize(int width, int height)
    {
        // From the corner on, that the whole of a large one is on the screen.
        X11.XMoveResizeWindow(_display, _window, 0, 0, (uint)width, (uint)height);
        X11.XSync(_display, 0);
    }

    /// <summary>Places count as in the game: 1080 to the window's height, or 1920 to its width. Negative ones count from the far edge.</summary>
    public void Move(float x, float y)
    {
        var (at, window) = (ToWindow(x, y), Place());
        X11.XTestFakeMotionEvent(_display, -1, window.Left + at.X, window.Top + at.Y, 0);
        X11.XSync(_display, 0);
    }

    public void Click(float x, float y, int milliseconds = PressMilliseconds)
    {
        Move(x, y);
        Button(true);
        Thread.Sleep(milliseconds);
        Button(false);
    }

    public void Type(string text)
    {
        foreach (var letter in text) Key(letter switch { ' ' => "space", '_' => "underscore", _ => letter.ToString() });
    }

    /// <param name="names">As X names them, all held together: "Alt+Return".</param>
    public void Key(string names)
    {
        var codes = new List<byte>();
        foreach (var name in names.Split('+'))
        {
            var sign = X11.XStringToKeysym(name switch { "Alt" => "Alt_L", "Control" => "Control_L", "Shift" => "Shift_L", _ => name });
            var code = X11.XKeysymToKeycode(_display, sign);
            if (sign == 0 || code == 0) throw new VisitException($"There is no key {name}");
            if (X11.XkbKeycodeToKeysym(_display, code, 0, 0) != sign) codes.Add(X11.XKeysymToKeycode(_display, X11.XStringToKeysym("Shift_L")));
            codes.Add(code);
        }
        foreach (var code in codes) X11.XTestFakeKeyEvent(_display, code, 1, 0);
        X11.XSync(_display, 0);
        Thread.Sleep(PressMilliseconds);
        for (var i = codes.Count - 1; i >= 0; i--) X11.XTestFakeKeyEvent(_display, codes[i], 0, 0);
        X11.XSync(_display, 0);
    }

    public SKBitmap Look()
    {
        var window = Place();
        window.Intersect(new SKRectI(0, 0, SizeOf(_root).Width, SizeOf(_root).Height));
        var seen = X11.XGetImage(_display, _root, window.Left, window.Top, (uint)window.Width, (uint)window.Height, X11.AllPlanes, X11.ZPixmap);
        if (seen == null) throw new VisitException("The window can't be seen");
        var picture = new SKBitmap(new SKImageInfo(seen->Width, seen->Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        for (var y = 0; y < seen->Height; y++)
            new Span<byte>(seen->Data + y * seen->BytesPerLine, picture.RowBytes).CopyTo(picture.GetPixelSpan()[(y * picture.RowBytes)..]);
        X11.XDestroyImage(seen);
        return picture;
    }

    /// <summary>False for an empty window.</summary>
    public bool SeesPicture()
    {
        using var picture = Look();
        var colours = new HashSet<SKColor>();
        for (var y = 0; y < picture.Height; y += 16)
            for (var x = 0; x < picture.Width; x += 16) colours.Add(picture.GetPixel(x, y));
        return colours.Count > 100;
    }

    /// <summary>Whether a place has about this colour: how to tell that a button or a sheet is there.</summary>
    public bool Sees(float x, float y, SKColor colour)
    {
        using var picture = Look();
        var at = ToWindow(x, y);
        if (at.X >= picture.Width || at.Y >= picture.Height) return false;
        var seen = picture.GetPixel(at.X, at.Y);
        return Math.Abs(seen.Red - colour.Red) + Math.Abs(seen.Green - colour.Green) + Math.Abs(seen.Blue - colour.Blue) < 80;
    }

    public void Dispose() => X11.XCloseDisplay(_display);

    void Button(bool isPress)
    {
        X11.XTestFakeButtonEvent(_display, 1, isPress ? 1 : 0, 0);
        X11.XSync(_display, 0);
    }

    SKPointI ToWindow(float x, float y)
    {
        var window = Place();
        var scale = MathF.Min(window.Width / 1920f, window.Height / 1080f);
        return new((int)(x * scale + (x < 0 ? window.Width : 0)), (int)(y * scale + (y < 0 ? window.Height : 0)));
    }

    SKRectI Place()
    {
        var (width, height) = Size;
        X11.XTranslateCoordinates(_display, _window, _root, 0, 0, out var x, out var y, out _);
        return SKRectI.Create(x, y, width, height);
    }

    (int Width, int Height) SizeOf(nuint window)
    {
        if (X11.XGetWindowAttributes(_display, window, out var its) == 0) throw new VisitException("The window is gone");
        return (its.Width, its.Height);
    }

    nuint Search(nuint above)
    {
        if (X11.XQueryTree(_display, above, out _, out _, out var children, out var count) == 0) return 0;
        nuint found = 0;
        for (var i = 0; i < count && found == 0; i++)
            found = IsGame(children[i]) ? children[i] : Search(children[i]);
        X11.XFree((nint)children);
        return found;
    }

    bool IsGame(nuint window)
    {
        if (X11.XFetchName(_display, window, out var name) == 0) return false;
        var isGame = Marshal.PtrToStringUTF8(name) == "Quellor";
        X11.XFree(name);
        return isGame && X11.XGetWindowAttributes(_display, window, out var its) != 0 && its.MapState == X11.Viewable;
    }

    [UnmanagedCallersOnly]
    static int Ignore(nint display, nint error) => 0;
}
