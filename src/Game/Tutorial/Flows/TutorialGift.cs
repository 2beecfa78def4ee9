using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Views;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>A button's next press is free and does something else than usual. Afterwards, or when nobody takes it, the button is as before.</summary>
/// <param name="find">Screens make their buttons anew.</param>
/// <param name="words">What the button says of it, where its usual words would promise something else.</param>
sealed class TutorialGift(Func<Selectable?> find, Action give, Func<string?>? words) : UiObject
{
    Selectable? _button;
    CurrencyButtonModule? _outshone;
    IReadOnlyList<Action> _usual = [];
    (string Words, string Price) _shown;

    static string Free => LocalizeHelper.FromName("NAME_TUTORIAL_FOR_FREE");

    protected override void OnUpdate()
    {
        var button = find();
        if (button == _button) return;
        HandBack();
        if (button is null) return;
        (_button, _usual) = (button, button.ClickListeners.Clear());
        if (button is CurrencyButtonModule price) (_shown, _outshone) = ((price.Text, price.Price), NeighbourThatOutshines(price));
        SwapLooks();
        button.Clicked += () =>
        {
            HandBack();
            Destroy();
            give();
        };
    }

    /// <summary>Its screen may write the price anew at any time; nobody should see that.</summary>
    protected override void OnLateUpdate()
    {
        if (_button is not CurrencyButtonModule { IsAlive: true } button || button.Price == Free) return;
        _shown = (button.Text, button.Price);
        (button.Price, button.Affordable) = (Free, true);
        if (words?.Invoke() is { } text) button.Text = text;
    }

    protected override void OnDestroyed()
    {
        HandBack();
        base.OnDestroyed();
    }

    void HandBack()
    {
        if (_button is not { } button) return;
        button.ClickListeners.Restore(_usual);
        SwapLooks();
        if (button is CurrencyButtonModule price && price.Price == Free) (price.Text, price.Price) = _shown;
        (_button, _outshone) = (null, null);
    }

    /// <summary>A gift shall be the most inviting button of its row.</summary>
    static CurrencyButtonModule? NeighbourThatOutshines(CurrencyButtonModule gift) => gift.Kind == ButtonKind.Quiet
        ? gift.Parent?.Children.OfType<CurrencyButtonModule>().FirstOrDefault(static button => button.Kind == ButtonKind.Main)
        : null;

    void SwapLooks()
    {
        if (_button is CurrencyButtonModule button && _outshone is { } neighbour) (button.Kind, neighbour.Kind) = (neighbour.Kind, button.Kind);
    }
}
