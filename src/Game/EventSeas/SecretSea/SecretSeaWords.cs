/*
 * Turns the state of a secret sea into localized text and icon entries for the screens. The public
 * methods look at the type of the view model: damage is written as a short number, fish as a count
 * with its word. Where both the monsters and the damage type have an arm, the monsters come first,
 * so a sea that matches both gets the monster's words. Nothing is stored here, and each call reads
 * the view model anew.
 */
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.EventSeas.SecretSea.MonstersOfSea;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>What the screens say of a secret sea.</summary>
static class SecretSeaWords
{
    /// <summary>The chosen stage or monster.</summary>
    public static string PlaceOf(SecretSeaViewModelBase sea) => sea switch
    {
        SecretSeaMonstersOfSeaViewModel monsters => LocalizeHelper.FromName(monsters.SelectedCellModel.Fish.NameIndex),
        SecretSeaDamageViewModelBase => LocalizeHelper.FromName("NAME_EVENT_RULER"),
        _ => LocalizeHelper.FromDescription("DESC_PHASE", sea.Chosen),
    };

    /// <summary>
    /// The first match wins, so a sea that can't be entered speaks of tickets whatever is chosen.
    /// With 5 stages and 3 of them opened, choosing 2 says that 3 is open, and choosing 3 tells
    /// what opens 4. The last stage is tested before these, or it would announce a stage 6.
    /// </summary>
    public static string NoteOn(SecretSeaViewModelBase sea) => sea switch
    {
        { CanEnter.CurrentValue: false } => LocalizeHelper.FromDescription("DESC_EVENT_NEW_TICKETS"),
        SecretSeaMonstersOfSeaViewModel => LocalizeHelper.FromDescription("DESC_MONSTER_OF", sea.Chosen, sea.Count),
        SecretSeaDamageViewModelBase => LocalizeHelper.FromDescription("DESC_EVENT_RULER_NOTE"),
        _ when sea.Chosen == sea.Count => LocalizeHelper.FromDescription("DESC_EVENT_LAST_STAGE"),
        _ when sea.Chosen < sea.OpenedCount => LocalizeHelper.FromDescription("DESC_EVENT_NEXT_IS_OPEN", sea.Chosen + 1),
        _ => LocalizeHelper.FromDescription("DESC_EVENT_NEXT_STAGE", Constants.SECRET_SEA_GOLDEN_FISHERY_NEXT_STAGE_OPEN_CONDITION, sea.Chosen + 1),
    };

    /// <summary>Of the best trip; nothing before the first.</summary>
    public static IReadOnlyList<(Icon Icon, string Amount, bool IsGreat)> BestOf(SecretSeaViewModelBase sea) => sea.BestScore.IsZero ? [] :
    [
        (sea is SecretSeaDamageViewModelBase ? StatIcons.Attack : SeaSigns.Fish, ScoreOf(sea, sea.BestScore), false),
        .. sea.BestRewards.Where(reward => reward.Amount > 0).Select(reward => Entry(reward.Type, reward.Amount.ToShortString())),
    ];

    /// <summary>
    /// The fishery and the contest read the table row of the chosen stage, while a damage sea shows
    /// the span from its least to its highest reward. A contest stage without a row gives an empty
    /// list; the fishery needs its row to exist.
    /// </summary>
    public static IReadOnlyList<(Icon Icon, string Amount, bool IsGreat)> GainsOf(SecretSeaViewModelBase sea) => sea switch
    {
        SecretSeaGoldenFisheryViewModel => GainsOf(sea, GoldenFisheryStage.Manager.GetItemByStage(sea.Chosen)!),
        SecretSeaFishingContestViewModel when FishingContestStage.Manager.GetItemByStage(sea.Chosen) is { } stage => [Gain(sea, stage.RewardCurrencyType, stage.RewardAmount)],
        SecretSeaDamageViewModelBase damage => [Entry(damage.RewardType, $"{damage.LeastReward.ToShortString()}–{damage.HighestReward.ToShortString()}")],
        _ => [],
    };

    /// <summary>"5 fish", or how much damage.</summary>
    public static string ScoreOf(SecretSeaViewModelBase sea, System.Numerics.BigInteger score) =>
        sea is SecretSeaDamageViewModelBase ? score.ToShortString() : LocalizeHelper.FromDescription("DESC_EVENT_FISH", (int)score);

    /// <summary>Better by what can be read: "353c" doesn't beat "353c".</summary>
    public static bool IsRecord(SecretSeaViewModelBase sea) => sea.Score > sea.ScoreToBeat && ScoreOf(sea, sea.Score) != ScoreOf(sea, sea.ScoreToBeat);

    static (Icon, string, bool)[] GainsOf(SecretSeaViewModelBase sea, GoldenFisheryStage stage) =>
    [
        Gain(sea, stage.NormalRewardCurrencyType, stage.NormalRewardAmount),
        Gain(sea, stage.BossRewardCurrencyType01, stage.BossRewardAmount01, isGreat: true),
        Gain(sea, stage.BossRewardCurrencyType02, stage.BossRewardAmount02, isGreat: true),
    ];

    /// <summary>
    /// The amount from the stage table goes through GainOf, which reckons with the angler's
    /// abilities, so the figure can differ from the table.
    /// </summary>
    static (Icon, string, bool) Gain(SecretSeaViewModelBase sea, CurrencyType type, int amount, bool isGreat = false) => Entry(type, sea.GainOf(type, amount).ToShortString(), isGreat);

    /// <summary>
    /// A currency without a sprite gets the fish sign, so that the entry still has an icon.
    /// </summary>
    static (Icon, string, bool) Entry(CurrencyType type, string amount, bool isGreat = false) => (ItemHelper.GetCurrencySprite(type) ?? SeaSigns.Fish, amount, isGreat);
}
