/*
 * Shows the season pass, the savings pot and the cards. PassScene prepares a player of level 54
 * with one reward taken; the pot's and the cards' scenes build on it, but open a popup over the
 * lobby. Each Prepare calls its base first and then adds its own state.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Passes;
using Quellor.Wire;

namespace Quellor.Gallery.Shop;

public class PassScene : GrowthScene
{
    protected override ContentType Content => ContentType.SeasonPass;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // Each turn gives just the experience that is asked for, until the level is 54. An account
        // that is already there gets none.
        var account = game.Get<AccountViewModel>();
        while (account.AccountData.Level < 54) account.IncreaseExp(account.RequireExp);
        var passes = game.Get<SeasonPassViewModel>();
        // Taken after the levels are gained: the first step of the first pass, from the free side.
        passes.Receive(passes.Passes[0].Steps[0], isPremium: false);
    }
}

public sealed class PassChineseScene : PassScene
{
    protected override string Language => "zh";
}

public sealed class PassBoughtScene : PassScene
{
    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        ConfigHelper.SetUnlockStateGameSystem(GameSystem.SeasonPass1, true);
    }
}

/// <summary>The pig and the cards open from the status bar, so the lobby's market stands behind them.</summary>
public class PotScene : PassScene
{
    protected override bool IsOpen(ContentType content) => content != Content;

    /// <summary>
    /// What Prepare reports as saved; a subclass changes the amount without repeating the rest.
    /// </summary>
    protected virtual int Savings => 500;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        game.Get<SavingPotAndVIPController>().UpLoadSaveInfo(Savings);
    }

    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => NavigationHelper.PushPopupAsync(Popup.SavingPotPopup);
}

public sealed class PotFullScene : PotScene
{
    protected override string Language => "zh";
    protected override int Savings => 900;
}

public class CardsScene : PotScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // The card is handed over before the popup opens, so that the popup finds it active.
        game.Get<SavingPotAndVIPController>().Take(new Vipinfo { MonthCard = true, MonthOverTime = 12 });
        await NavigationHelper.PushPopupAsync(Popup.VIPInfoPopup);
    }
}

public sealed class CardsChineseScene : CardsScene
{
    protected override string Language => "zh";
}
