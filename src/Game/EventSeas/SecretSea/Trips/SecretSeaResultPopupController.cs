/*
 * Sums up a finished trip: a sheet with the picture, a seal for a special success, the score
 * counted up, the best before it and the rewards. All of it is read from the view model that
 * belongs to the mode, so the popup must be built before BeginTrip clears the catch and the opened
 * stage for another trip. The sealed popups at the end only supply the mode.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>After a trip to a secret sea.</summary>
public abstract class SecretSeaResultPopupController(GameMode mode) : TripResultPopupController
{
    [Inject] readonly SecretSeas _seas = null!;

    SecretSeaViewModelBase Sea => _seas.Of(mode)!;

    protected override IReadOnlyList<UiObject> Build()
    {
        var look = SecretSeaLook.Of(Sea);
        var sheet = Sheet(LocalizeHelper.FromName($"NAME_EVENT_{look.Term}_DONE"), look.Sign, new ResultPicture(Sea));
        // One seal at most: a trip that opened a stage and also set a record shows only the stage.
        if (Sea.OpenedStage > 0) return [sheet, new ResultSeal(LocalizeHelper.FromDescription("DESC_EVENT_STAGE_OPEN", Sea.OpenedStage))];
        return SecretSeaWords.IsRecord(Sea) ? [sheet, new ResultSeal(LocalizeHelper.FromName("NAME_EVENT_RECORD"), Theme.Coral)] : [sheet];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        AudioHelper.Play(Fx.EFFECT_SEA_COUNT);
        // The count runs in doubles, and turning each step into a BigInteger cuts the fraction
        // off, so 3.7 fish read as 3.
        CountTo((double)Sea.Score, amount => SecretSeaWords.ScoreOf(Sea, new BigInteger(amount)));
    }

    /// <summary>
    /// Compares with the score kept at the start of the trip, since BestScore may include this trip
    /// by now. Zero means that there was nothing to beat and shows as a dash.
    /// </summary>
    protected override (string ScoreTitle, string OtherTitle, string Other) ReadFacts() => (
        LocalizeHelper.FromName("NAME_EVENT_THIS_TRIP"),
        LocalizeHelper.FromName("NAME_EVENT_BEST_BEFORE"), Sea.ScoreToBeat.IsZero ? "–" : SecretSeaWords.ScoreOf(Sea, Sea.ScoreToBeat));

    protected override IReadOnlyList<UiObject> ShowRewards(SKRect room)
    {
        var rewards = TrayRewards.Of(Sea.Rewards.Select(reward => new ItemBase((int)reward.Type, (double)reward.Amount)), SecretSeaLook.Grounds);
        // Remark tests for an empty catch before it looks at the mode, so no fish gives the same
        // words in each sea that counts them. A damage sea keeps its own words even at zero.
        var line = LocalizeHelper.FromDescription(Remark);
        // With rewards, the tray gives up the lowest 40 units and the remark takes the last 34,
        // which leaves 6 between them. Without rewards, the remark has the whole room.
        return rewards.Count == 0
            ? [new RewardTrayView(room, rewards), Line(line, room)]
            : [new RewardTrayView(room with { Bottom = room.Bottom - 40 }, rewards), Line(line, room with { Top = room.Bottom - 34 }, 23, Weight.Semi)];
    }

    /// <summary>Whoever caught nothing is told so kindly.</summary>
    string Remark => mode switch
    {
        _ when Sea.Score.IsZero && Sea is not SecretSeaDamageViewModelBase => "DESC_EVENT_CONTEST_NONE",
        GameMode.GoldenFishery => "DESC_EVENT_FISHERY_DONE",
        GameMode.FishingContest => "DESC_EVENT_CONTEST_DONE",
        GameMode.ConquerorOfSea => "DESC_EVENT_RULER_DONE",
        _ => "DESC_EVENT_MONSTERS_DONE",
    };
}

public sealed class SecretSeaGoldenFisheryResultPopupController() : SecretSeaResultPopupController(GameMode.GoldenFishery);

public sealed class SecretSeaFishingContestResultPopupController() : SecretSeaResultPopupController(GameMode.FishingContest);

public sealed class SecretSeaConquerorOfSeaResultPopupController() : SecretSeaResultPopupController(GameMode.ConquerorOfSea);

public sealed class SecretSeaMonstersOfSeaResultPopupController() : SecretSeaResultPopupController(GameMode.MonsterOfSea);
