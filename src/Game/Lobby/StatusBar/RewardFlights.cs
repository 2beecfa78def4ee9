using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>Rewards on their way from where they were won to their counters, over everything else.</summary>
public sealed class RewardFlights : UiObject
{
    const int Pieces = 6, Most = 12;
    const double PressSeconds = 0.4;

    readonly List<(RewardFlight Flight, double Start)> _flights = [];
    SKPoint _press;
    double _pressedAt = double.NegativeInfinity;

    public RewardFlights() => (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Transition - 1);

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    /// <summary>Where a catch is shown: rewards that nobody has pressed for come from there.</summary>
    static SKPoint Catch => new(802, 236);

    /// <param name="to">On the screen.</param>
    /// <returns>Ends when the first piece arrives.</returns>
    public Task FlyAsync(Icon icon, SKPoint to)
    {
        // So many at once can't be told apart.
        if (_flights.Count >= Most) return Task.CompletedTask;
        NotePress(); // a click is answered before this object gets its frame
        var from = Now - _pressedAt < PressSeconds ? FromScreen(_press) : Catch;
        _flights.Add((new RewardFlight(icon, from, FromScreen(to), Pieces), Now));
        return Frame.DelayUnscaled(RewardFlight.Arrival, Life).AsTask();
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
