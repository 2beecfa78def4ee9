/*
 * Runs the fishing game itself in the gallery, at a chosen map and wave, with its status bar and
 * catch news. PlayScene.Build wires up the simulated game and starts it. SeaPopupScene lets that
 * happen first and then pushes a popup over the running game. The small scenes at the end pick the
 * popup, its parameters and the moment of the picture.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Start;
using Quellor.Simulation;
using SeaTable = Quellor.Game.MasterData.Map;

namespace Quellor.Gallery.Fishing;

/// <summary>The real game with its status bar, played by itself.</summary>
public class PlayScene : GalleryScene
{
    public override double ShootAt => 10;

    protected SimulatedGame Game { get; private set; } = null!;

    public override void Build(UiObject root, GameLoop loop)
    {
        Game = new SimulatedGame(loop: loop);
        // Both switches are set here so that the picture doesn't hang on their previous values.
        ConfigHelper.ShowEffectToggleValue = ConfigHelper.ShowDamageFloatingToggleValue = true;
        FishingViews.Register();
        var view = new FishingView(Game.Stage, Game.Get<FishingShareData>());
        // The view is injected before it joins the stage, as is the catch news further down.
        Game.Scene.Inject(view);
        root.AddChild(view);
        var navigation = Screens.Add(loop, name => Screens.Make(name, Game.Scene));
        DeckLayers.AddStatusBar(Game.Scene, navigation);
        // The stage is chosen before StartFishing, so fishing begins at the wanted map and wave.
        Game.Get<ProgressViewModel>().GotoNormalModeSpecificStage(Map, 1, Wave);
        var news = new LandingFishInfoController();
        Game.Scene.Inject(news);
        root.AddChild(news);
        Game.StartFishing();
    }

    protected virtual int Map => 1;
    protected virtual int Wave => 1;
}

public sealed class BossScene : PlayScene
{
    /// <summary>The last one of the first stage, which is shorter than the others.</summary>
    protected override int Wave => 5;
}

public abstract class SeaPopupScene(Popup popup) : PlayScene
{
    protected override int Map => 3;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        // Build can't wait, so the popup follows in a task of its own, half a second later.
        ShowAsync().Forget();
    }

    async Task ShowAsync()
    {
        await Frame.Delay(0.5, default);
        NavigationHelper.PushPopup(popup, Parameters());
    }

    /// <summary>
    /// Null pushes the popup without parameters; scenes that need a certain map or mode override
    /// this.
    /// </summary>
    protected virtual Parameters? Parameters() => null;

    public override double ShootAt => 2.5;
}

public sealed class ChartScene() : SeaPopupScene(Popup.MapInfoPopup);

public sealed class NewSeaScene() : SeaPopupScene(Popup.MapOpenPopup)
{
    /// <summary>
    /// Half a second goes by before the push, so the picture catches the popup about one second in.
    /// </summary>
    public override double ShootAt => 1.5;
}

public sealed class WildSeaScene() : SeaPopupScene(Popup.MapOpenPopup_Hard)
{
    /// <summary>
    /// Takes the map one index past HardMaps, under the key "map".
    /// </summary>
    protected override Parameters Parameters() => new() { ["map"] = SeaTable.Manager.GetItemByIndex(SeaTable.HardMaps + 1) };
}

public sealed class WildChartScene() : SeaPopupScene(Popup.MapInfoPopup)
{
    protected override Parameters Parameters() => new() { [MapInfoPopupController.GameModeParamKey] = GameMode.Hard };
}

public sealed class FishOfSeaScene() : SeaPopupScene(Popup.UnlockMapFishPopup);
