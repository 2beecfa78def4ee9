/*
 * Checks quests, unlockable contents, daily tasks, rewards and push messages once their tables
 * have been read. Check does the whole work in one pass: it hands column expressions and
 * conditions to the shared Rules object, which notes a fault for each breach, so a broken rule
 * doesn't keep the next from running. The main quest is picked out first, because both its
 * numbering and the unlocking of contents rest on it.
 */
namespace ContentTool.Checks;

/// <summary>Quests, tasks, and the doors that they open.</summary>
static class MissionRules
{
    const int FirstGoal = 11200;

    /// <summary>What the game's lessons teach while the main quest stands at this goal; the goal must ask for the same.</summary>
    static readonly (int Goal, TrackingType Counts, string Of)[] Lessons =
    [
        (11200, TrackingType.CatchFishCount, "All"), (11201, TrackingType.NormalAbilityUpgrade, "1"), (11203, TrackingType.ReachStage, "None"), (11208, TrackingType.Gacha, "Equipment"), (11212, TrackingType.GetCharacterSkill, "All"),
        (11215, TrackingType.Gacha, "Equipment"), (11219, TrackingType.UseBaitBuff, "None"), (11220, TrackingType.UseBuff, "All"), (11225, TrackingType.DisplayOnAquarium, "None"), (11228, TrackingType.OpenUi, "16"),
        (11229, TrackingType.TryEntryTypeContent, "GoldenSeaArea"), (11233, TrackingType.OpenUi, "15"), (11236, TrackingType.TryEntryTypeContent, "WorldFishingContest"), (11237, TrackingType.NewLicense, "All"),
        (11238, TrackingType.ObtainAquariumReward, "None"), (11241, TrackingType.TryEntryTypeContent, "ConquerorOfSea"), (11242, TrackingType.ProskillUpgrade, "All"), (11247, TrackingType.Gacha, "Artifact"),
    ];

    static readonly TrackingType[] NeverCounted = [TrackingType.GachaArtifact, TrackingType.GetLicense, TrackingType.DecreaseCurrency];

    public static void Check(Rules rules)
    {
        // Rows keep the order of the file, and the loop below checks that very order; sorting here
        // would hide a misplaced goal.
        Achievement[] main = [.. rules.All<Achievement>().Where(a => a.AchievementType == AchievementType.Main)];
        for (var i = 0; i < main.Length; i++)
        {
            // The wanted number comes from the position: the third main goal must be 11202. If
            // that one is left out, 11203 is faulted in its place, and so are the goals that count
            // on after it.
            if (main[i].GlobalIndex != FirstGoal + i) rules.Fault(main[i], nameof(Achievement.GlobalIndex), $"{main[i].GlobalIndex} stands where {FirstGoal + i} should");
            if (main[i].GroupIndex != main[0].GroupIndex) rules.Fault(main[i], nameof(Achievement.GroupIndex), "the main quest is one group");
        }
        // Goal, type and identifier are compared as one tuple, so a goal with the right number but
        // another type is reported as having no row. The column is named by hand, since the
        // expression would yield its last part, CustomIdentifierType.
        rules.Covers((Achievement a) => (a.GlobalIndex, a.TrackingType, a.CustomIdentifierType), Lessons, nameof(Achievement.TrackingType));
        rules.Unique((Achievement a) => a.GlobalIndex);
        rules.Each((Achievement a) => a.TrackingType, a => !NeverCounted.Contains(a.TrackingType), "is never counted upwards");
        rules.Each((Achievement a) => a.CustomIdentifierType, a => a.CustomIdentifierType != "", "must say what counts; \"None\" for plain counters");
        // Text that doesn't parse, zero and negative amounts are faults. The invariant culture
        // reads "1.5" alike on each machine.
        rules.Each((Achievement a) => a.BaseRequireCount, a => double.TryParse(a.BaseRequireCount, System.Globalization.CultureInfo.InvariantCulture, out var count) && count > 0, "is no amount");
        // A fault arises when just one of the two is true: -1 before the end of a chain, or
        // another value at its end. The end is the last row in the file, not the highest number.
        foreach (var chain in rules.All<Achievement>().GroupBy(a => a.GroupIndex))
            foreach (var goal in chain)
                if (goal.NextAchievementIndex == -1 != (goal == chain.Last())) rules.Fault(goal, nameof(Achievement.NextAchievementIndex), "only the last goal of a chain holds -1");

        rules.Unique((Content c) => c.ContentType);
        rules.Covers((Content c) => c.ContentType, Enum.GetValues<ContentType>());
        // No goal follows the last one of the main quest, so no content may wait for it; 0 is
        // accepted as well.
        rules.Refers((Content c) => c.AchievementGlobalIndexForUnlock, main.SkipLast(1).Select(a => a.GlobalIndex).Append(0), "goal of the main quest that can be left behind");

        rules.CountsUp((DailyTask t) => t.Index, 1);
        if (rules.All<DailyTask>().Count() != 9) rules.Fault<DailyTask>(nameof(DailyTask.Index), "the game knows nine tasks");
        // If the tasks pay 100 points together, a daily aim of 100 passes and 101 doesn't, while a
        // weekly aim may reach 700.
        var day = rules.All<DailyTask>().Sum(t => t.Integral);
        rules.Each((DailyActiveReward r) => r.Aim, r => r.Aim <= day, $"points can't be earned: a day's tasks pay {day}");
        rules.Each((WeeklyActiveReward r) => r.Aim, r => r.Aim <= day * 7, $"points can't be earned: a week's tasks pay {day * 7}");
        if (rules.All<AttendanceReward>().Count() != 28) rules.Fault<AttendanceReward>(nameof(AttendanceReward.Index), "the calendar has 28 days");
        // Together with Unique below, this asks for exactly one row per type; only DayOfWeek may
        // also have none.
        rules.Covers((Push p) => p.PushType, Enum.GetValues<PushType>().Where(t => t != PushType.DayOfWeek));
        rules.Unique((Push p) => p.PushType);
    }
}
