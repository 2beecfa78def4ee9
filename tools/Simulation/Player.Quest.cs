/*
 * Pushes the main quest along. FollowQuest repeats lessons, rewards and one TryStep for the goal
 * in progress until a step can't be made, the quest is complete or the limit of steps is reached.
 * PriceOfGoal tells Upgrade what the goal costs, so that gold can be held back for it. OwnedGear
 * and GrowingGear are the lists of gear from which the quest, and partly the later upgrades,
 * choose.
 */
using System.Globalization;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Simulation;

/// <summary>What the goal in progress asks for is done first. Everything else that goals count happens by itself.</summary>
public sealed partial class Player
{
    void FollowQuest()
    {
        // One look may settle several goals, but nobody is faster than that.
        for (var steps = 0; steps < 20 && !Goals.GetMainAchievementProgressModel.CompleteSequence; steps++)
        {
            Diary.Do("lessons", FollowLessons);
            // Goals that are already met are settled first, so that the step below goes to one
            // that still needs something.
            TakeRewards();
            var isDone = false;
            Diary.Do("quest steps", () => isDone = TryStep(Goals.GetMainAchievementProgressModel.InProgressAchievement));
            // Nothing can be done for this goal now, so it waits for the next look. A true result
            // means only that something was tried, not that the goal is met; the limit of 20 ends
            // the loop for goals that need more.
            if (!isDone) return;
            TakeRewards();
        }
    }

    bool TryStep(Achievement goal)
    {
        var licence = _game.Get<LicenceViewModel>();
        // One action at most is made per call. A case whose condition fails falls to the default
        // and gives false, for instance when the cheapest piece can't be paid.
        switch (goal.TrackingType)
        {
            case TrackingType.NormalAbilityUpgrade when int.TryParse(goal.CustomIdentifierType, CultureInfo.InvariantCulture, out var index):
                var character = _game.Get<CharacterViewModel>();
                // The goal names a stat by its index. If that stat isn't among those that can rise
                // now, the step fails and no other stat is raised in its place.
                if (character.GetCanLevelUpAbilityCellViewData().Find(stat => stat.Index == index) is not { } wanted) return false;
                Raise(wanted);
                return true;
            case TrackingType.EnhanceEquipment when GrowingGear().MinBy(PriceOf) is { } piece && _game.Get<EquipmentViewModel>().CanEnhanceToCurrency(piece):
                Enhance(piece);
                return true;
            case TrackingType.TranscendenceEquipment:
                return LiftCheapestPiece();
            case TrackingType.UseBuff:
                _game.Get<BuffViewModel>().UseCoinBuff(0);
                return true;
            // Bait is used only when none is at work; otherwise the step gives false and the quest
            // waits.
            case TrackingType.UseBaitBuff when _game.Get<BuffViewModel>().BaitBuffModel.BuffState.Value == BuffState.Idle:
                _game.Get<BuffViewModel>().UseBaitBuff(true);
                return true;
            case TrackingType.NewLicense when licence.GetNextGradeState() == LicenceNextGradeState.Possible:
                Note("licence");
                return _game.Get<LicencePromoteUseCase>().Execute(false);
            case TrackingType.RefreshLicense:
                return _game.Get<LicenceResetUseCase>().Execute();
            case TrackingType.ObtainAquariumReward:
                _game.Get<AquariumGetRewardUseCase>().Execute(1);
                return true;
            // The goal holds the sea's tracking id as text. The trip goes to the highest open
            // stage, and Sail gives false unless the game is in its normal mode.
            case TrackingType.TryEntryTypeContent when _game.Get<SecretSeas>().All.FirstOrDefault(sea => $"{sea.TrackingId}" == goal.CustomIdentifierType) is { } sea:
                return Sail(sea, sea.OpenedCount);
            // Done on screens that nobody sees here.
            case TrackingType.OpenUi:
                _game.Get<ITrackingManageable>().AddBehaviourValue(goal.TrackingType, goal.CustomIdentifierType, 1);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Of the purchase that the goal asks for, when there is one.</summary>
    double? PriceOfGoal()
    {
        var goal = Goals.GetMainAchievementProgressModel;
        // A finished quest, or a goal that only has to be collected, needs no gold to be held
        // back.
        if (goal.CompleteSequence || goal.Completable) return null;
        // The cast to a nullable number makes Min give null instead of throwing when no gear can
        // grow. The stat row relies on First, so its index must belong to a stat in the list.
        return goal.InProgressAchievement switch
        {
            { TrackingType: TrackingType.EnhanceEquipment } => GrowingGear().Select(PriceOf).Cast<double?>().Min(),
            { TrackingType: TrackingType.NormalAbilityUpgrade } row when int.TryParse(row.CustomIdentifierType, CultureInfo.InvariantCulture, out var index) =>
                _game.Get<CharacterViewModel>().SetAbilityCellViewData().Where(stat => stat.Index == index).Select(_game.Get<CharacterViewModel>().RequirePriceForNormalUpgrade).First(),
            _ => null,
        };
    }

    /// <summary>What isn't worn any more is soon at its limit.</summary>
    bool LiftCheapestPiece()
    {
        var gear = _game.Get<EquipmentViewModel>();
        // A piece that is ready is lifted at once. Otherwise the cheapest growing piece gets one
        // level, and repeated quest steps bring it to its limit.
        if (OwnedGear().FirstOrDefault(gear.CanTranscendence) is { } ready)
        {
            gear.TranscendenceEquipment(ready);
            Note("lift");
            return true;
        }
        if (GrowingGear().MinBy(PriceOf) is not { } piece || !gear.CanEnhanceToCurrency(piece)) return false;
        Enhance(piece);
        return true;
    }

    /// <summary>
    /// Evaluated afresh whenever it is read. A loop that changes gear while it goes through the
    /// list should copy it first, as LiftTheRest does.
    /// </summary>
    IEnumerable<EquipmentModel> OwnedGear() =>
        Enum.GetValues<EquipmentType>().SelectMany(_game.Get<EquipmentViewModel>().GetEquipmentsByType).Where(piece => piece.IsOwned);

    /// <summary>Worn or not.</summary>
    IEnumerable<EquipmentModel> GrowingGear() => OwnedGear().Where(piece => piece.Level < piece.MaxLevel && EquipmentViewModel.IsEnhancedWithGold(piece));

    void WakeRelics()
    {
        var relics = _game.Get<ArtifactViewModel>();
        // An attempt may fail, and only successes are noted. The attempts go on until CanEnhance
        // says no, so it is that answer which ends the loop.
        foreach (var relic in relics.Artifacts.Values)
            while (relics.CanEnhance(relic))
                if (relics.EnhanceArtifact(relic)) Note("wake relic");
    }
}
