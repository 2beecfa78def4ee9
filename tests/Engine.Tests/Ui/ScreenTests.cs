/*
 * Checks how the stage's tree of UiObjects is laid out, hit, clicked and painted. Tests add
 * objects to the Stage and step the GameLoop so that places on the screen are worked out, then ask
 * Screen.Hit, move the Pointer or draw onto a small surface and read a pixel or a counter. After
 * pointer events another Step is needed before the clicks are counted. xUnit makes a new instance
 * for each case, so no objects or loop are carried over from one to the next.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Engine.Tests.Ui;

public sealed class ScreenTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    sealed class Button : Selectable
    {
        public int Clicks;

        public Button() => Clicked += () => Clicks++;

        /// <summary>
        /// Clear fills whatever the clip leaves open, so red appears only where the canvas reached
        /// this button in order.
        /// </summary>
        protected override void Paint(SKCanvas canvas, SKRect area) => canvas.Clear(SKColors.Red);
    }

    sealed class Broken : UiObject
    {
        protected internal override void Draw(SKCanvas canvas, float alpha)
        {
            // Leaves an unbalanced Save and an empty clip behind. Unless the screen restores the
            // canvas after the exception, nothing painted later would show.
            canvas.Save();
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>
    /// Without an order the plate is drawn in its place in the tree; with one it is sorted by that
    /// number, even out of its parent.
    /// </summary>
    static UiObject Plate(string name, SKRect area, int? order = null) => new(name) { Area = area, TakesTouches = true, SortingOrder = order };

    /// <summary>
    /// Lists all plates at a point from the top down: it takes the uppermost hit, switches its
    /// touches off and asks again until nothing is hit.
    /// </summary>
    string HitsAt(float x, float y)
    {
        var hits = new List<UiObject>();
        while (_loop.Screen.Hit(new(x, y)) is { } top)
        {
            hits.Add(top);
            top.TakesTouches = false; // for the one below it
        }
        // Switched on again, so that the next call in the same test starts with all of them.
        hits.ForEach(hit => hit.TakesTouches = true);
        return string.Join(" ", hits.Select(h => h.Name));
    }

    [Fact]
    public void Hits_follow_the_order_of_drawing()
    {
        var all = new SKRect(0, 0, 100, 100);
        var low = _loop.Stage.Add(Plate("low", all, 100));
        _loop.Stage.Add(Plate("top", all, 300));
        _loop.Stage.Add(Plate("ground", all));
        low.AddChild(Plate("first", all));
        low.AddChild(Plate("second", all));
        low.AddChild(Plate("raised", all, 200));
        _loop.Step(0.01);
        // 300 comes before 200, then low's own children, the later above the earlier and both
        // above low. The ground has no order and lies lowest, although it was added last.
        Assert.Equal("top raised second first low ground", HitsAt(50, 50));

        low.BlocksTouches = false;
        _loop.Step(0.01);
        // The switch holds for the whole branch, including the raised child that is drawn apart
        // from it.
        Assert.Equal("top ground", HitsAt(50, 50));

        // Three changes at once: full transparency does not stop touches, clipping does. The first
        // child now spans 50 to 300, so (200, 200) lies within it but outside low's 100, and (20,
        // 20) misses it.
        low.BlocksTouches = true;
        (low.Alpha, low.Clips, low.Children.OfType<UiObject>().First().Area) = (0, true, new SKRect(50, 50, 300, 300));
        _loop.Step(0.01);
        Assert.Equal("", HitsAt(200, 200));
        Assert.Equal("top raised second low ground", HitsAt(20, 20));
    }

    /// <summary>
    /// The scale is the smaller of width / 1920 and height / 1080, so the other side gains room:
    /// 1024 / 1920 is about 0.533, and 768 / 0.533 gives 1440 units down.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(2560, 1080, 2560, 1080)]
    [InlineData(1024, 768, 1920, 1440)]
    public void Other_windows_give_more_room_never_less(int width, int height, float unitsAcross, float unitsDown)
    {
        _loop.Screen.Resize(width, height);
        var corner = _loop.Stage.Add(new UiObject { Anchor = Anchor.BottomRight, SizeDelta = new(100, 50), AnchoredPosition = new(-10, 20) });
        var fill = _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill });
        _loop.Step(0.01);
        Assert.Equal((unitsAcross, unitsDown), (MathF.Round(fill.Width), MathF.Round(fill.Height)));
        var scale = _loop.Screen.Scale;
        // From the right edge it is the width of 100 and the offset of 10; from the bottom the
        // height of 50 and the offset of 20, as a positive Y leads upwards.
        Assert.Equal(width - 110 * scale, corner.ToScreen.TransX, 0.01f);
        Assert.Equal(height - 70 * scale, corner.ToScreen.TransY, 0.01f);
    }

    [Fact]
    public void Turned_and_scaled_rectangles_are_hit_where_they_are_seen()
    {
        var plate = Plate("turned", new(400, 400, 600, 440));
        (plate.Rotation, plate.Scale) = (90, new(2, 1));
        _loop.Stage.Add(plate);
        _loop.Step(0.01);
        // Doubled in width and turned about its middle (500, 420), the plate covers 480 to 520
        // across and 220 to 620 down. The third point lies in the unturned rectangle only.
        Assert.Equal("turned", HitsAt(500, 230));
        Assert.Equal("turned", HitsAt(515, 610));
        Assert.Equal("", HitsAt(590, 420));
        var back = plate.FromScreen(plate.ToScreenPoint(new(13, 7)));
        Assert.Equal((13f, 7f), (MathF.Round(back.X, 2), MathF.Round(back.Y, 2)));
    }

    /// <summary>
    /// Both slips are 15 units: 10 pixels at a scale of 2/3 and 30 pixels at a scale of 2. A limit
    /// counted in pixels would fail the second case.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 10)]
    [InlineData(3840, 2160, 30)]
    public void A_click_may_slip_a_little_in_a_list_however_fine_the_screen_is(int width, int height, float slip)
    {
        _loop.Screen.Resize(width, height);
        var button = new Button { Area = new(0, 0, 200, 100) };
        // The contents are 1,000 high in a view of 300, so the list can scroll and could take the
        // press for itself.
        _loop.Stage.Add(new ScrollView { Area = new(0, 0, 200, 300), Content = new Column { FitsHeight = true, Children = [button, new UiObject { SizeDelta = new(0, 900) }] } });
        _loop.Step(0.01);
        _loop.Pointer.Move(50, 20);
        _loop.Pointer.Press();
        _loop.Step(0.01);
        _loop.Pointer.Move(50, 20 + slip);
        _loop.Step(0.01);
        _loop.Pointer.Release();
        _loop.Step(0.01);
        Assert.Equal(1, button.Clicks);
    }

    [Fact]
    public void A_drag_takes_the_press_from_a_button()
    {
        var button = new Button { Area = new(0, 0, 200, 100) };
        var scroll = _loop.Stage.Add(new ScrollView { Area = new(0, 0, 200, 300), Content = new Column { FitsHeight = true, Children = [button, new UiObject { SizeDelta = new(0, 900) }] } });
        _loop.Step(0.01);
        void Gesture(float to)
        {
            _loop.Pointer.Move(50, 80);
            _loop.Pointer.Press();
            _loop.Step(0.01);
            Assert.Equal(SelectableState.Pressed, button.State);
            _loop.Pointer.Move(50, to);
            _loop.Step(0.01);
            _loop.Pointer.Release();
            _loop.Step(0.01);
        }
        // A slip of 4 remains a click, while the 40 of the next gesture becomes a drag: the count
        // stays at 1 and the list moves instead.
        Gesture(76);
        Assert.Equal(1, button.Clicks);
        Gesture(40);
        Assert.Equal(1, button.Clicks);
        Assert.NotEqual(SelectableState.Pressed, button.State);
        Assert.True(scroll.Position > 30);
    }

    [Fact]
    public void Switched_off_controls_and_input_answer_nothing()
    {
        var button = new Button { Area = new(0, 0, 100, 100) };
        var group = _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Interactable = false, Children = [button] });
        void Click()
        {
            // Lets the switches changed just before take effect ahead of the press.
            _loop.Step(0.01);
            _loop.Pointer.Move(50, 50);
            _loop.Pointer.Press();
            // Press and release come without a step between them, so both must be remembered until
            // the next one.
            _loop.Pointer.Release();
            _loop.Step(0.01);
        }
        Click();
        Assert.Equal((0, SelectableState.Disabled), (button.Clicks, button.State));
        // With the group on again, only the screen's own switch can hold the next click back.
        group.Interactable = true;
        _loop.Screen.IsInputEnabled = false;
        Click();
        Assert.Equal(0, button.Clicks);
        _loop.Screen.IsInputEnabled = true;
        Click();
        Assert.Equal(1, button.Clicks);
    }

    [Fact]
    public void A_faulty_painter_or_listener_leaves_the_rest_at_work()
    {
        var button = new Button { Area = new(0, 0, 100, 100) };
        // Runs after the button's own counter, so the count is 1 either way; what matters is that
        // the exception does not come out of Step.
        button.Clicked += () => throw new InvalidOperationException("broken");
        // Added before the button and so painted before it, which lets its spoilt canvas state
        // reach the button's turn.
        _loop.Stage.Add(new Broken { Anchor = Anchor.Fill });
        _loop.Stage.Add(button);
        _loop.Step(0.01);
        _loop.Pointer.Move(50, 50);
        _loop.Pointer.Press();
        _loop.Pointer.Release();
        _loop.Step(0.01);
        Assert.Equal(1, button.Clicks);
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        _loop.Screen.Draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(50, 50));
    }

    sealed class Counted : UiObject
    {
        public int Drawn;

        protected internal override void Draw(SKCanvas canvas, float alpha) => Drawn++;
    }

    [Fact]
    public void What_a_full_page_hides_is_not_drawn()
    {
        Counted Layer(int order, bool opaque = false) => _loop.Stage.Add(new Counted { Anchor = Anchor.Fill, SortingOrder = order, IsOpaque = opaque });
        var (above, page, below, inside) = (Layer(30), Layer(20, opaque: true), Layer(10, opaque: true), new Counted());
        page.AddChild(inside);
        using var surface = SKSurface.Create(new SKImageInfo(10, 10));
        (int, int, int, int) Draw()
        {
            (above.Drawn, page.Drawn, below.Drawn, inside.Drawn) = (0, 0, 0, 0);
            _loop.Step(0.01);
            _loop.Screen.Draw(surface.Canvas);
            return (above.Drawn, page.Drawn, below.Drawn, inside.Drawn);
        }
        // The opaque page fills the screen, so the layer below is skipped, while the page's child
        // and the layer above are still drawn.
        Assert.Equal((1, 1, 0, 1), Draw());
        page.Alpha = 0.9f;
        // At 0.9 the page lets the lower layer through; in the next case it is opaque again but
        // moved by 40, which uncovers a strip.
        Assert.Equal((1, 1, 1, 1), Draw());
        (page.Alpha, page.AnchoredPosition) = (1, new(40, 0));
        Assert.Equal((1, 1, 1, 1), Draw());
    }

    sealed class Paint(SKColor color) : UiObject
    {
        protected internal override void Draw(SKCanvas canvas, float alpha)
        {
            // Uses the alpha handed in by the screen, so a fade reaches the pixel only through
            // that value or through the group's.
            using var paint = new SKPaint { Color = color.WithAlpha((byte)(alpha * 255)) };
            canvas.DrawRect(Bounds, paint);
        }
    }

    /// <summary>Red, half gone, on black: the green behind it inside the same group must not shine through.</summary>
    [Theory]
    [InlineData(1f, 0.5f)]
    [InlineData(0.5f, 1f)]
    [InlineData(0.5f, 0.5f)]
    public void A_group_fades_as_one_picture(float outer, float inner)
    {
        Paint Layer(SKColor color) => new(color) { Anchor = Anchor.Fill };
        // Faded one by one at 0.5, lime on black would give a green of about 127, and red over it
        // would leave about 64. Faded as one, red covers lime first and green stays 0.
        var group = new UiObject { Anchor = Anchor.Fill, FadesAsOne = true, Alpha = inner, Children = [Layer(SKColors.Lime), Layer(SKColors.Red)] };
        _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, FadesAsOne = true, Alpha = outer, Children = [group] });
        _loop.Screen.Resize(10, 10);
        _loop.Step(0.01);
        using var surface = SKSurface.Create(new SKImageInfo(10, 10));
        surface.Canvas.Clear(SKColors.Black);
        _loop.Screen.Draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        var seen = pixels.GetPixelColor(5, 5);
        // Nested groups multiply: 0.5 and 0.5 give a red of 63.75. The margin of 3 takes up
        // rounding, but green has to match exactly.
        Assert.Equal((255 * outer * inner, 0f), (seen.Red, seen.Green), (a, b) => Math.Abs(a.Item1 - b.Item1) < 3 && a.Item2 == b.Item2);
    }

    [Fact]
    public void Listeners_can_be_taken_off_and_put_back()
    {
        var told = "";
        var listeners = new Listeners();
        listeners.Add(() => told += "a");
        listeners.Add(() =>
        {
            told += "b";
            listeners.Add(() => told += "c");
        });
        listeners.Tell();
        // Clear hands back what was registered, including the "c" added during the first Tell.
        var before = listeners.Clear();
        listeners.Tell();
        listeners.Restore(before);
        listeners.Tell();
        // The first Tell gives "ab", since a listener added meanwhile waits for the next one; the
        // cleared one gives nothing, and the restored one "abc".
        Assert.Equal("ababc", told);
    }
}
