using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Navigation;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>
/// Rewards on their way from where they were won to their counters. What was pressed for is seen on its way above everything; catches
/// fly below what is open over the lobby and its pages.
/// </summary>
public sealed class RewardFlights : UiObject
{
    const int Pieces = 6, Most = 12, BelowPopups = SortingOrders.Popup - 1;
    const double PressSeconds = 0.4;
    /// <summary>From the last blow: the fish flies into the box, its card comes, and then it can be read.</summary>
    const double BannerSeconds = 2.1;

    readonly List<Reward> _flights = [];
    SKPoint _press;
    bool _showsCatches = true;
    double _pressedAt = double.NegativeInfinity, _caughtAt = double.NegativeInfinity;
    IDisposable? _catches;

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

    /// <summary>The rewards on the card of a catch: what nobody has pressed for comes from there.</summary>
    static SKPoint Catch => new(1010, 247);

    /// <param name="to">On the screen.</param>
    /// <returns>Ends when the first piece arrives.</returns>
    public Task FlyAsync(Icon icon, SKPoint to)
    {
        // So many at once can't be told apart.
        if (_flights.Count >= Most) return Task.CompletedTask;
        NotePress(); // a click is answered before this object gets its frame
        var isPressed = Now - _pressedAt < PressSeconds && Now > _caughtAt;
        if (!isPressed && !ShowsCatches) return Task.CompletedTask;
        var reward = new Reward(icon, FromScreen(to), Now);
        if (isPressed) reward.Leave(FromScreen(_press), wait: 0);
        else reward.Leave(Catch, BannerSeconds);
        reward.IsPressed = isPressed;
        _flights.Add(reward);
        ChooseHeight();
        return Frame.Until(() => Now >= reward.Start + RewardFlight.Arrival || !_flights.Contains(reward), Life).AsTask();
    }

    protected override void OnCreated() => _catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(_ => TellCatchFromPress());

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _catches?.Dispose();
    }

    protected override void OnUpdate()
    {
        NotePress();
        for (var i = _flights.Count - 1; i >= 0; i--)
            if (Now - _flights[i].Start > _flights[i].Flight.Life)
            {
                _flights.RemoveAt(i);
                ChooseHeight();
            }
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        for (var i = 0; i < _flights.Count; i++) _flights[i].Flight.Draw(canvas, (float)(Now - _flights[i].Start));
    }

    /// <summary>A catch is counted first and reported in the same moment. That somebody just pressed something has nothing to do with it.</summary>
    void TellCatchFromPress()
    {
        _caughtAt = Now;
        for (var i = _flights.Count - 1; i >= 0; i--)
        {
            if (!_flights[i].IsPressed || _flights[i].Counted < Now) continue;
            _flights[i].IsPressed = false;
            if (ShowsCatches) _flights[i].Leave(Catch, BannerSeconds);
            else _flights.RemoveAt(i);
        }
        ChooseHeight();
    }

    void ChooseHeight() => SortingOrder = _flights.Exists(static reward => reward.IsPressed) ? SortingOrders.Transition - 1 : BelowPopups;

    void NotePress()
    {
        var pointer = GameLoop.Current.Pointer;
        if (pointer.WentUp) (_press, _pressedAt) = (pointer.Position, Now);
    }

    sealed class Reward(Icon icon, SKPoint to, double counted)
    {
        public bool IsPressed { get; set; }
        public double Counted => counted;
        public double Start { get; private set; }
        public RewardFlight Flight { get; private set; } = null!;

        public void Leave(SKPoint from, double wait) => (Flight, Start) = (new RewardFlight(icon, from, to, Pieces), counted + wait);
    }
}
