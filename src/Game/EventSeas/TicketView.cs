using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>The ticket that is clipped on the curtain of waves, on the way into an event's sea.</summary>
sealed class TicketView : UiObject
{
    readonly TicketTear _ticket;
    readonly double _from = GameLoop.Current.Clock.UnscaledTime + WaveCurtain.Rise;
    bool _isHeard;

    TicketView(TicketTear ticket) => (_ticket, Anchor, BlocksTouches) = (ticket, Anchor.Fill, false);

    float Age => (float)(GameLoop.Current.Clock.UnscaledTime - _from);

    /// <param name="line">Below the name: the stage, or the monster.</param>
    public static void Show(Sprite picture, Icon sign, SKColor color, string name, string line) =>
        SingleNavigation.Instance?.SecretSeaTransition.AddChild(new TicketView(new TicketTear(picture, sign, color, name, line)));

    protected override void OnUpdate()
    {
        ShowNotes(Math.Clamp(-Age / WaveCurtain.Rise, 0, 1));
        if (Age >= 0 && !_isHeard)
        {
            _isHeard = true;
            AudioHelper.Play(Fx.EFFECT_SEA_TICKET);
        }
        if (Age > TicketTear.Life) Destroy();
    }

    protected override void Draw(SKCanvas canvas, float alpha) => _ticket.Draw(canvas, Bounds, Age);

    protected override void OnDestroyed()
    {
        ShowNotes(1);
        _ticket.Dispose();
    }

    /// <summary>Those that still stand there would lie over the ticket.</summary>
    static void ShowNotes(float alpha)
    {
        if (ToastMessagePopupController.Instance is { } notes) notes.Alpha = alpha;
    }
}
