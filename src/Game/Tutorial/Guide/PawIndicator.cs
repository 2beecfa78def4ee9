using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.Tutorial.Guide;

/// <summary>The cat's paw on what should be pressed next. It is in nobody's way.</summary>
public sealed class PawIndicator : UiObject
{
    const double SecondsBetweenLooks = 0.12;
    /// <summary>After a press elsewhere the paw keeps out of the way for a while, and after some of them for good.</summary>
    const double RestSeconds = 8;
    const int Patience = 4;
    const float Seconds = 0.2f;

    readonly PawPointer _paw = new();
    FreeMark? _free;
    Func<Selectable?>? _find;
    double _nextLook, _pointsSince, _restsUntil;
    int _presses;

    public PawIndicator()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Guide);
        Add(new FollowsLanguage(ForgetFree));
    }

    /// <summary>Where the paw taps now.</summary>
    public Selectable? Target { get; private set; }

    /// <summary>A sign beside the paw says that the next press costs nothing.</summary>
    public bool IsFree { get; set; }

    /// <summary>Nothing else can be pressed: the paw doesn't go away.</summary>
    public bool Insists { get; set; }

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    /// <param name="find">Looked for again and again: views come and go.</param>
    public void Point(Func<Selectable?>? find)
    {
        (_find, _nextLook, _restsUntil, _presses, IsFree) = (find, 0, 0, 0, false);
        if (find is null) Target = null;
    }

    protected override void OnUpdate()
    {
        var now = Now;
        if (!Insists && Target is { } target && GameLoop.Current.Pointer is { WentDown: true } pointer && !target.Contains(pointer.Position))
        {
            (_presses, _restsUntil, _nextLook) = (_presses + 1, now + RestSeconds, 0);
        }
        if (now < _nextLook) return;
        _nextLook = now + SecondsBetweenLooks;
        var found = _presses < Patience && now >= _restsUntil && _find?.Invoke() is { IsUsable: true, VisibleAlpha: > 0.5f } control ? control : null;
        if (found == Target) return;
        (Target, _pointsSince) = (found, now);
    }

    protected override void OnDestroyed()
    {
        _paw.Dispose();
        ForgetFree();
        base.OnDestroyed();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (Target is not { ActiveInHierarchy: true } target) return;
        var (place, since) = (this.PlaceOf(target), (float)(Now - _pointsSince));
        if (IsFree) (_free ??= new(LocalizeHelper.FromName("NAME_TUTORIAL_FOR_FREE"))).Draw(canvas, place.Right - 40, place.Top - 68, since);
        var (x, y, turn) = WayTo(place);
        _paw.Draw(canvas, x, y, since, turn, MathF.Min(44, 24 + place.Height / 6), Ease.Between(since, 0, Seconds));
    }

    /// <summary>It comes from where there is room: along the dock rather than over the fish, and from outside to the rows of a panel.</summary>
    (float X, float Y, float Turn) WayTo(SKRect place)
    {
        if (place.MidY > Height - 260) return (place.MidX, place.Top + 4, 122);
        if (place.Right > Width - 120) return (place.Right - MathF.Min(46, place.Width / 2), place.MidY, -90);
        return (place.MidX - (IsFree ? 40 : 0), place.Bottom - 8, -28);
    }

    void ForgetFree()
    {
        _free?.Dispose();
        _free = null;
    }
}
