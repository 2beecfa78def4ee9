/*
 * Shows the wheel popup at rest, turning, after a turn and with its odds. WheelScene gives the
 * player coins for it, and PressAsync works its buttons as a player would; each subclass chooses
 * the button and the moment of its picture.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;

namespace Quellor.Gallery.Shop;

public class WheelScene : GrowthScene
{
    protected override ContentType Content => ContentType.Roulette;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.RouletteCoin, 120);
    }

    /// <summary>As if the player had pressed one of the buttons with a price.</summary>
    protected static async Task PressAsync(int button)
    {
        // The popup must be open before it is looked up by name. Inactive buttons are collected
        // too, so an index means the same button whether or not all are shown.
        await Frame.Delay(0.5);
        var buttons = new List<CurrencyButtonModule>();
        NavigationHelper.GetViewController<Game.Shop.Wheel.RoulettePopupController>("RoulettePopup")!.GetAllInChildren(buttons, includeInactive: true);
        buttons[button].Submit();
    }
}

public sealed class WheelChineseScene : WheelScene
{
    protected override string Language => "zh";
}

public class WheelTurnsScene : WheelScene
{
    public override double ShootAt => 3.2;

    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => PressAsync(0);
}

public sealed class WheelTurnedScene : WheelScene
{
    /// <summary>
    /// Much later than in WheelTurnsScene, so that the turn is over.
    /// </summary>
    public override double ShootAt => 8.5;

    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => PressAsync(1);
}

public sealed class WheelOddsScene : WheelScene
{
    public override double ShootAt => 2.4;

    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => NavigationHelper.PushPopupAsync(Popup.RouletteProbInfoPopup);
}
