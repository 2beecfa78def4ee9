/*
 * Draws a clam in an undersea window, with the jewels on offer floating above it, and plays the
 * meal that turns them into a new one. Offer sets the food and Eat starts the meal; from then on
 * the clock alone moves it, through Meal, which both OnUpdate and DrawClam read. The meal ends
 * with Ended when its time is up, or with Left when the view is disabled first. Three layers lie
 * over each other: the sea, the inner Show with the clam, and the frame.
 */
using Quellor.Art.Book;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Maps;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>A window into the sea, behind which the clam waits for jewels and chews them.</summary>
public sealed class ClamView : UiObject
{
    const float Radius = 30, Floor = 150, Dusk = 120, Grow = 0.3f;
    /// <summary>Who has seen a whole meal only wants to know what comes out.</summary>
    const float QuickSeconds = 1;

    readonly StarClam _clam = new();
    readonly SceneLabel _name = new(44, Theme.Cloud, Theme.Night.Fade(0.7f), 4, Weight.Heavy);
    string _nameText = "";
    Icon? _food, _result;
    int _pieces, _owned;
    bool _isQuick;
    double _start, _mealStart;

    public ClamView()
    {
        (Clips, ClipRadius) = (true, Radius);
        Children =
        [
            new Picture(PaintSea) { Anchor = Anchor.Fill, Bleed = 0 },
            new Show(this) { Anchor = Anchor.Fill },
            new Picture(PaintFrame) { Anchor = Anchor.Fill, Bleed = 0 },
        ];
    }

    public bool IsChewing { get; private set; }

    /// <summary>The meal is over and the new jewel lies there.</summary>
    public event Action? Ended;

    /// <summary>The player has gone in the middle of the meal.</summary>
    public event Action? Left;

    /// <summary>What it would get.</summary>
    /// <param name="owned">Fewer than it wants: the missing ones are only a thought.</param>
    public void Offer(Icon food, int pieces, int owned) => (_food, _pieces, _owned) = (food, pieces, owned);

    /// <summary>
    /// Only the picture and name of the result are used here; nothing is given to the player. Offer
    /// has to come first, since DrawClam paints nothing without food.
    /// </summary>
    public void Eat(ItemBase result, bool isQuick)
    {
        _isQuick = isQuick;
        (_result, IsChewing, _mealStart) = (ItemHelper.GetItemIconSprite(result.ItemGlobalIndex), true, GameLoop.Current.Clock.UnscaledTime);
        _nameText = ItemHelper.GetTranslatedItemName(result.ItemGlobalIndex);
        AudioHelper.Play(isQuick ? Fx.EFFECT_REWARD_GET : Fx.EFFECT_CLAM_MEAL);
    }

    protected override void OnStart() => _start = GameLoop.Current.Clock.UnscaledTime;

    protected override void OnUpdate()
    {
        // Meal is measured in the clam's own time, so the same limit ends both a full and a quick
        // meal.
        if (!IsChewing || Meal < StarClam.Length) return;
        // Cleared before the event, so a handler can call Eat again without its new meal being
        // switched off.
        IsChewing = false;
        Ended?.Invoke();
    }

    protected override void OnDisabled()
    {
        // A view that goes away while idle, or after Ended, stays silent.
        if (!IsChewing) return;
        IsChewing = false;
        Left?.Invoke();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The clam and the label aren't Children, so the view disposes of them itself.
        _clam.Dispose();
        _name.Dispose();
    }

    /// <summary>
    /// Seconds into the meal, or -1 when there is none, which DrawClam takes as idle. A quick meal
    /// runs faster so that the full length fits into QuickSeconds: after half a second it is
    /// halfway through.
    /// </summary>
    float Meal => IsChewing ? (float)(GameLoop.Current.Clock.UnscaledTime - _mealStart) * (_isQuick ? StarClam.Length / QuickSeconds : 1) : -1;

    void DrawClam(SKCanvas canvas)
    {
        if (_food is null) return;
        var (time, meal) = ((float)(GameLoop.Current.Clock.UnscaledTime - _start), Meal);
        // Runs from 0 to 1 in the first 0.3 seconds of a full meal and brings the clam closer: it
        // sinks by 48 and grows from 0.98 to 1.25. A quick meal skips this.
        var near = _isQuick ? 0 : Ease.InOut(Ease.Between(meal, 0, Grow));
        var at = new SKPoint(Width / 2, Height - Ease.Lerp(346, 298, near));
        // Until a first meal there is no result, so the food takes its place.
        _clam.Draw(canvas, at, Ease.Lerp(0.98f, 1.25f, near), time, meal, _food, _pieces, _result ?? _food);
        if (meal < 0)
            for (var i = 0; i < _pieces; i++)
            {
                // Distance from the middle piece: three pieces give -1, 0 and 1, two give -0.5 and
                // 0.5. The pieces stand 112 apart, and the outer ones hang lower, by 26 per step.
                var side = i - (_pieces - 1) / 2f;
                Brush.Put(
                    canvas, _food.Drawn(90), at.X + side * 112, at.Y - 262 + MathF.Abs(side) * 26 + 5 * Ease.Wave(time, 2.7f, i * 0.3f), 40,
                    4 * Ease.Wave(time, 3.4f, i * 0.2f), i < _owned ? 1 : 0.25f);
            }
        else if (!_isQuick) _name.Draw(canvas, _nameText, Width / 2, Height - 66, alpha: Ease.Between(meal, StarClam.Opens + 0.4f, StarClam.Opens + 0.6f));
    }

    static void PaintSea(SKCanvas canvas, SKRect area)
    {
        // The sea reaches 2 past the top of the floor, so no gap can show between them.
        UnderSea.Paint(canvas, area with { Bottom = area.Bottom - Floor + 2 }, SeaMaps.Amber, 22, 26);
        var deep = SeaMaps.Amber.Light.Water[4].Mix(SeaMaps.Amber.Light.Water[3], 0.5f);
        Brush.Box(canvas, area with { Top = area.Bottom - Floor }, deep);
        // The ground sinks into the dark instead of ending in a line.
        var foot = area with { Top = area.Bottom - Floor - Dusk, Bottom = area.Bottom - Floor + 2 };
        // Fades from clear to the colour of the floor over the 120 above it, so the lower end
        // matches the box already drawn.
        using var dusk = Paper.Vertical(foot.Top, foot.Bottom, deep.WithAlpha(0), deep);
        using var paint = new SKPaint { Shader = dusk };
        canvas.DrawRect(foot, paint);
    }

    static void PaintFrame(SKCanvas canvas, SKRect area)
    {
        using var frame = Curve.Round(area, Radius);
        Paper.Edge(canvas, frame, Paper.Shade.Fade(0.5f), -3, -5, 5);
    }

    /// <summary>Between the sea and its frame.</summary>
    sealed class Show(ClamView view) : UiObject
    {
        protected override void Draw(SKCanvas canvas, float alpha) => view.DrawClam(canvas);
    }
}
