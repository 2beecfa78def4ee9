/*
 * Holds the table rows of one chain and three changing numbers: the index into the rows, the
 * clearance level and the progress. From these it derives the goal in progress, what that goal
 * requires and whether it can be claimed. A claim calls TryMoveNext, which steps to the next row,
 * raises the level of a repeating goal or ends the chain. Nothing is saved here; the use cases
 * store the values after changing them.
 */
using System.Globalization;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using R3;

namespace Quellor.Game.Lobby.Missions;

/// <summary>A chain of goals and how far the player has come in it.</summary>
public sealed class AchievementProgressModel
{
    readonly CharacterViewModel _characterViewModel;

    public AchievementProgressModel(Achievement[] achievementTableData, double progress, int index, int clearanceLevel, CharacterViewModel characterViewModel)
    {
        _characterViewModel = characterViewModel;
        AchievementTableData = achievementTableData;
        ProgressValue = progress;
        ClearanceLevel = clearanceLevel;
        // The state is read while the index is still 0, so the first row decides: if it repeats,
        // the chain stays at index 0 whatever was saved.
        InProgressArrayIndex = NextAchievementProgressState == NextAchievementProgressState.NextRequireProgress ? 0 : index;
    }

    public Achievement[] AchievementTableData { get; }
    /// <summary>The number of goals once the chain is finished.</summary>
    public int InProgressArrayIndex { get; set; }
    /// <summary>How often a repeating goal was claimed.</summary>
    public int ClearanceLevel { get; set; }
    public double ProgressValue { get; set; }
    public Subject<Unit> AchievementDataUpdatedMsg { get; } = new();

    public int GroupIndex => AchievementTableData[0].GroupIndex;
    public AchievementType AchievementType => AchievementTableData[0].AchievementType;
    /// <summary>
    /// Held at the last row, because the index of a finished chain lies past it: with 3 rows and
    /// index 3 this is row 2.
    /// </summary>
    public Achievement InProgressAchievement => AchievementTableData[Math.Min(InProgressArrayIndex, AchievementTableData.Length - 1)];
    public Achievement LastAchievement => AchievementTableData[^1];
    public int InProgressAchievementIndex => InProgressAchievement.Index;
    public int InProgressAchievementGlobalIndex => InProgressAchievement.GlobalIndex;
    public double RequireProgressValue => RequirementOf(InProgressAchievement);
    public double LastRequireProgressValue => RequirementOf(LastAchievement);
    public bool CompleteSequence => !IsInProgress;
    public bool IsInProgress => InProgressArrayIndex < AchievementTableData.Length;
    public bool Completable => IsInProgress && RequireProgressValue <= ProgressValue;
    public string InProgressAcheievementTrackingKey => KeyOf(InProgressAchievement);

    /// <summary>
    /// A row with a follower leads on to the next one. Without a follower, an AddedNextCount of 0
    /// ends the chain, and another count repeats the row with a changed requirement.
    /// </summary>
    public NextAchievementProgressState NextAchievementProgressState => InProgressAchievement switch
    {
        { NextAchievementIndex: not -1 } => NextAchievementProgressState.NextAchievement,
        { AddedNextCount: 0 } => NextAchievementProgressState.Complete,
        _ => NextAchievementProgressState.NextRequireProgress,
    };

    public bool Follows(TrackingType trackingType, string customIdentifierType) =>
        InProgressAchievement.TrackingType == trackingType && InProgressAchievement.CustomIdentifierType == customIdentifierType;

    /// <summary>Takes the chain past the goal in progress. False when that was its last.</summary>
    public bool TryMoveNext()
    {
        if (CompleteSequence) return false;
        // Key, carried progress and state are all read before the switch, which changes the index
        // or the level they depend on.
        var key = InProgressAcheievementTrackingKey;
        // With 13 done of 10 required, a subtracting goal carries 3 over and another carries 13.
        var carried = InProgressAchievement.ProgressSubtract ? ProgressValue - RequireProgressValue : ProgressValue;
        var state = NextAchievementProgressState;
        switch (state)
        {
            case NextAchievementProgressState.NextRequireProgress:
                ClearanceLevel++;
                ProgressValue = carried;
                break;
            case NextAchievementProgressState.NextAchievement:
                InProgressArrayIndex++;
                // Progress is kept if the next goal counts the same thing, otherwise counting
                // starts again at 0.
                ProgressValue = InProgressAcheievementTrackingKey == key ? carried : 0;
                break;
            default:
                // On the last row this makes the index equal the row count, so IsInProgress turns
                // false while InProgressAchievement stays on that row.
                InProgressArrayIndex++;
                // A finished daily goal goes on showing how much was done.
                if (InProgressAchievement.AchievementType == AchievementType.Daily) return false;
                ProgressValue = 0;
                break;
        }
        FillWhenItCannotBeDone();
        return state != NextAchievementProgressState.Complete;
    }

    /// <summary>Nobody can raise an upgrade past its end: such a goal counts as reached.</summary>
    public void FillWhenItCannotBeDone()
    {
        if (CannotBeDone()) ProgressValue = Math.Truncate(NumberOf(InProgressAchievement));
    }

    /// <summary>
    /// The identifier is either All, which asks for every normal ability, or the index of an
    /// upgrade row. Text that is neither, or an index without a row, gives false, and the goal is
    /// then counted normally.
    /// </summary>
    public bool CannotBeDone()
    {
        if (InProgressAchievement.TrackingType != TrackingType.NormalAbilityUpgrade) return false;
        var identifier = InProgressAchievement.CustomIdentifierType;
        if (identifier == nameof(CustomIdentifierType.All)) return _characterViewModel.IsAllNormalAbilityMaxLevel();
        return int.TryParse(identifier, CultureInfo.InvariantCulture, out var index)
            && NormalAbilityUpgrade.Manager.FirstOrDefault(row => row.Index == index) is { } upgrade
            && _characterViewModel.IsNormalAbilityMaxLevel(upgrade.AbilityType);
    }

    static string KeyOf(Achievement row) => BehaviourTrackingManager.ToTrackingAndCustomIdentifierKey(row.TrackingType, row.CustomIdentifierType);

    static double NumberOf(Achievement row) => double.Parse(row.BaseRequireCount, CultureInfo.InvariantCulture);

    /// <summary>
    /// The level raises the requirement step by step: a base of 100 with 50 added asks for 200 at
    /// level 2.
    /// </summary>
    double RequirementOf(Achievement row) => NumberOf(row) + (double)row.AddedNextCount * ClearanceLevel;
}
