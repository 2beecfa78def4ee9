/*
 * Fills the four secret seas with finished trips and shows their shared page, one tab or popup per
 * scene. FisheryScene.Prepare adds a fishing stage, then records catches for the golden fishery
 * and the contest and damage for the other two seas, and refreshes them all at the end. Derived
 * scenes reuse these records and change the tab, the language or what ShowAsync opens.
 * TripResultScene takes the popup to push as its constructor argument.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.Harbour;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.EventSeas;

/// <summary>The harbour of somebody who has been to all four seas.</summary>
public class FisheryScene : GrowthScene
{
    public override double ShootAt => 2.5;

    protected override ContentType Content => ContentType.SecretSea;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // A ship, for whoever presses "Set sail".
        var stage = new FishingStage();
        // The stage is bound to the scene's container before it is injected, and joins the running
        // loop's stage only after both.
        stage.BindTo(game.Scene);
        game.Scene.Inject(stage);
        GameLoop.Current.Stage.Add(stage);
        var golden = game.Get<SecretSeaGoldenFisheryViewModel>();
        golden.ProgressData = new(4, 4, 1, 1);
        // Progress is set first and the stage chosen from it next; the old record is cleared
        // before the loop, so the totals hold these eight catches alone.
        golden.GotoSecretSeaModeSpecificStage(4, 1, 1);
        golden.ClearRecord();
        // Every third catch is the better one, here i = 2 and 5. Energy comes to 6 × 30 + 2 × 90 =
        // 360 and stones to 2 × 25 = 50, and the same test is passed to the catch count.
        for (var i = 0; i < 8; i++)
        {
            golden.Caught.Add(FishOf(EventWaters.MapOf(GameMode.GoldenFishery).Index, i));
            golden.UpdateReward(CurrencyType.EnergyOfSea, i % 3 == 2 ? 90 : 30);
            if (i % 3 == 2) golden.UpdateReward(CurrencyType.TranscendenceStone, 25);
            golden.UpdateNumberOfCatch(i % 3 == 2);
        }
        golden.SaveRecord();
        var contest = game.Get<SecretSeaFishingContestViewModel>();
        contest.ClearRecord();
        // Four catches at 3 medals each make 12 for the record saved below.
        for (var i = 0; i < 4; i++)
        {
            contest.Caught.Add(FishOf(1, i));
            contest.UpdateReward(CurrencyType.FishMedal, 3);
            contest.UpdateNumberOfCatch();
        }
        contest.SaveRecord();
        // These two seas count damage instead of fish, so both can be handled through their common
        // base, each with 48,200,000.
        foreach (var sea in (SecretSeaDamageViewModelBase[])[game.Get<SecretSeaConquerorOfSeaViewModel>(), game.Get<SecretSeaMonstersOfSeaViewModel>()])
        {
            sea.ClearRecords();
            sea.UpdateCumulativeDamage(new BigInteger(48.2e6));
            sea.SaveRecord();
        }
        // Comes last, once all records are saved, so that what the page observes is brought up to
        // date with them.
        foreach (var sea in game.Get<SecretSeas>().All) sea.RefreshReactive();
    }

    static Fish FishOf(int map, int number)
    {
        var fish = Fish.Manager.Where(fish => fish.AppearanceMap == map && fish.FishType != FishType.Common).ToArray();
        // Steps by three through the fish that are not common, and wraps round: with 7 of them,
        // numbers 0 to 3 give places 0, 3, 6 and 2. The map must have at least one such fish, as
        // the length is the divisor.
        return fish[number * 3 % fish.Length];
    }
}

public sealed class ContestScene : FisheryScene
{
    protected override int Tab => 1;
    protected override string Language => "zh";
}

public sealed class RulerScene : FisheryScene
{
    protected override int Tab => 2;
}

public sealed class MonstersScene : FisheryScene
{
    protected override int Tab => 3;
}

public sealed class SkipTripsScene : FisheryScene
{
    /// <summary>
    /// Needs the golden fishery's record from Prepare, as the popup is opened for that same view
    /// model.
    /// </summary>
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.5);
        SecretSeaSkipPopupController.Open(game.Get<SecretSeaGoldenFisheryViewModel>());
    }
}

/// <summary>
/// The popup gets no parameters, unlike the monster's result, so what it shows has to come from the
/// state that Prepare left behind.
/// </summary>
public abstract class TripResultScene(Popup popup) : FisheryScene
{
    public override double ShootAt => 4;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.5);
        NavigationHelper.PushPopup(popup);
    }
}

public sealed class FisheryResultScene() : TripResultScene(Popup.SecretSeaGoldenFisheryResultPopup);

public sealed class ContestResultScene() : TripResultScene(Popup.SecretSeaFishingContestResultPopup)
{
    protected override string Language => "zh";
}

public sealed class RulerResultScene() : TripResultScene(Popup.SecretSeaConquerorOfSeaResultPopup);

public sealed class MonstersResultScene() : TripResultScene(Popup.SecretSeaMonstersOfSeaResultPopup);
