/*
 * Gallery scenes that open a monster's page with a history already played into it.
 * KrakenScene.Prepare runs after the base preparation, picks the monster whose type equals
 * Content, changes its currencies and plays two fights through Fight. Derived scenes swap Content,
 * Language or Tab, add steps after Prepare or Build, or override ShowAsync to put a popup over the
 * finished page. As Content is virtual, the lookup by type follows the derived scene.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.App.Settings;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;

namespace Quellor.Gallery.EventSeas;

/// <summary>The page of a great monster that has been fought before.</summary>
public class KrakenScene : GrowthScene
{
    public override double ShootAt => 4;

    protected override ContentType Content => ContentType.SaveUsKraken;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var monster = SaveUsStartup.MonstersOf(game.Scene).Single(monster => monster.ContentType == Content);
        var purse = game.Get<ICurrencyManageable>();
        purse.VariateCurrency(monster.Token, 1240);
        purse.VariateCurrency(monster.Ticket, -1);
        // One stage won, the next begun.
        Fight(monster, 1);
        // Leaves the stage that is current by now at 45 of 100 parts damaged, so the page has a
        // partly worn monster to show.
        Fight(monster, 0.45);
    }

    static void Fight(SaveUsBaseViewModel monster, double part)
    {
        // Read anew in each call, because the run finished before may have changed which stage is
        // current, and with it the maximum health that part is multiplied by.
        var stage = monster.GetCurrentStageModel();
        monster.ClearRecords();
        monster.SetHealth(new(stage.MaxHealth), stage.TotalDamage);
        monster.UpdateDamage(new(stage.MaxHealth * part));
        monster.FinishRun();
    }
}

public sealed class LeviathanScene : KrakenScene
{
    protected override ContentType Content => ContentType.SaveUsLeviathan;
    protected override string Language => "zh";
}

public sealed class HydraScene : KrakenScene
{
    protected override ContentType Content => ContentType.SaveUsHydra;
}

/// <summary>Some hatches are open.</summary>
public class BingoScene : KrakenScene
{
    protected override int Tab => 1;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        // The switch is static and outlives the scene, so it is set outright here instead of
        // relying on what an earlier scene left.
        ConfigHelper.ShowMorayBingoReward = false;
    }

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var open = game.Get<SaveUsBingoOpenUseCase>();
        // Runs after the base has recorded the fights and given the tokens. Content is looked up
        // again on each of the five rounds, so a derived scene opens hatches of its own monster.
        for (var i = 0; i < 5; i++) open.Execute(SaveUsStartup.MonstersOf(game.Scene).Single(monster => monster.ContentType == Content));
    }
}

/// <summary>What the closed hatches hold is shown.</summary>
public sealed class BingoChineseScene : BingoScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        // The base turns the switch off, so it has to run before the line that turns it on.
        base.Build(root, loop);
        ConfigHelper.ShowMorayBingoReward = true;
    }

    protected override ContentType Content => ContentType.SaveUsHydra;
    protected override string Language => "zh";
}

/// <summary>The monster has given in.</summary>
public class MonsterWonScene : KrakenScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // Gives the page half a second of frames before the popup is pushed over it.
        await Frame.Delay(0.5);
        var parameters = NavigationHelper.SpawnParam(SaveUsModeResultPopupController.MonsterParamKey, SaveUsStartup.MonstersOf(game.Scene).Single(monster => monster.ContentType == Content));
        NavigationHelper.PushPopup(Popup.SaveUsModeResultPopup, parameters);
    }
}

public sealed class MonsterSkipScene : KrakenScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.5);
        var monster = game.Get<SaveUsKrakenViewModel>();
        monster.ChooseStage(1);
        // As many as anybody may have saved up.
        game.Get<ICurrencyManageable>().VariateCurrency(monster.Ticket, 12_345_678);
        SaveUsSkipPopupController.Open(monster);
    }
}
