using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>
/// Rewards on their way from where they were won to their counters. What was pressed for is seen on its way above everything; catches
/// fly below what is open over the lobby and its pages.
/// </summary>
public sealed class RewardFlights : UiObject
{
    const int Pieces = 6, Most = 12, BelowPopups = SortingOrders.Popup - 1;
    const double PressSeconds = 0.4, BannerSeconds = 0.8;

    readonly List<(RewardFlight Flight, double Start)> _flights = [];
    SKPoint _press;
    bool _showsCatches = true;
    double _pressedAt = double.NegativeInfinity;

    public RewardFlights() => (Anchor, SortingOrder) = (Anchor.Fill, BelowPopups);

    /// <summary>While something else covers the sea, its catches only count; those already flying land at once.</summary>
    public bool ShowsCatches
    {
        get => _showsCatches;
        set
        {
            _showsCatches = value;
            if (!value) _flights.Clear();
        }
    }

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    /// <summary>The rewards on the banner of a catch: what nobody has pressed for comes from there, once it can be read.</summary>
    static SKPoint Catch => new(1010, 247);

    /// <param name="to">On the screen.</param>
    /// <returns>Ends when the first piece arrives.</returns>
    public Task FlyAsync(Icon icon, SKPoint to)
    {
        // So many at once can't be told apart.
        if (_flights.Count >= Most) return Task.CompletedTask;
        NotePress(); // a click is answered before this object gets its frame
        var isPressed = Now - _pressedAt < PressSeconds;
        if (!isPressed && !ShowsCatches) return Task.CompletedTask;
        var wait = isPressed ? 0 : BannerSeconds;
        SortingOrder = isPressed ? SortingOrders.Transition - 1 : BelowPopups;
        _flights.Add((new RewardFlight(icon, isPressed ? FromScreen(_press) : Catch, FromScreen(to), Pieces), Now + wait));
        return Frame.DelayUnscaled(wait + RewardFlight.Arrival, Life).AsTask();
    }

    protected override void OnUpdate()
    {
        NotePress();
        for (var i = _flights.Count - 1; i >= 0; i--)
            if (Now - _flights[i].Start > _flights[i].Flight.Life) _flights.RemoveAt(i);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        for (var i = 0; i < _flights.Count; i++) _flights[i].Flight.Draw(canvas, (float)(Now - _flights[i].Start));
    }

    void NotePress()
    {
        var pointer = GameLoop.Current.Pointer;
        if (pointer.WentUp) (_press, _pressedAt) = (pointer.Position, Now);
    }
}
