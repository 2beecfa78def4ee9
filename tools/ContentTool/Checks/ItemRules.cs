/*
 * Checks the global numbers that name things across tables, then the columns that hand things out.
 * The first half ties each table to its own range of numbers; the second gathers the numbers that
 * may be given and holds each reward column against that list. The lists build on each other, from
 * currencies to gifts to gifts or none, so their order matters.
 */
namespace ContentTool.Checks;

/// <summary>Things: their numbers, and every place that gives or takes one.</summary>
static class ItemRules
{
    public static void Check(Rules rules)
    {
        rules.Unique((Equipment e) => e.GlobalIndex);
        rules.Unique((Artifact a) => a.GlobalIndex);
        rules.Unique((Fish f) => f.GlobalIndex);
        rules.Unique((CharacterSkill s) => s.GlobalIndex);
        rules.Unique((CharacterAvatar a) => a.GlobalIndex);
        rules.Unique((ConstellationJewelry j) => j.GlobalIndex);
        rules.Unique((Shop s) => s.GlobalIndex);

        // Type value 0 with grade value 3 must be 1003, and type value 1 with the same grade 2003.
        rules.Each((Equipment e) => e.GlobalIndex, e => e.GlobalIndex == 1000 * ((int)e.EquipmentType + 1) + (int)e.ItemGrade, "is not a thousand for each type and the grade");
        // Integer division drops the last three digits: 4999 gives 4 and passes, 5000 gives 5 and
        // is reported. The checks below work the same way.
        rules.Each((Artifact a) => a.GlobalIndex, a => a.GlobalIndex / 1000 == 4, "is outside 4000 to 4999");
        rules.Each((Currency c) => c.GlobalIndex, c => c.GlobalIndex == (int)c.CurrencyType, "is not its currency's number");
        rules.Each((Fish f) => f.GlobalIndex, f => f.GlobalIndex / 1000 == 6, "is outside 6000 to 6999");
        rules.Each((CharacterSkill s) => s.GlobalIndex, s => s.GlobalIndex / 1000 == 8, "is outside 8000 to 8999");
        rules.Each((CharacterAvatar a) => a.GlobalIndex, a => a.GlobalIndex / 1000 == 9, "is outside 9000 to 9999");
        rules.Each((ConstellationJewelry j) => j.GlobalIndex, j => j.GlobalIndex / 1000 == 21, "is outside 21000 to 21999");
        rules.Covers((Currency c) => c.CurrencyType, Enum.GetValues<CurrencyType>().Where(c => c != CurrencyType.None));

        // Conch and Pearl have no purse that a reward could go to.
        int[] currencies = [.. rules.All<Currency>().Select(c => c.GlobalIndex).Where(c => c is not ((int)CurrencyType.Conch or (int)CurrencyType.Pearl))];
        // Fish and skills have global numbers too but aren't in this list, so a reward that names
        // one is reported.
        int[] gifts =
        [
            .. currencies, .. rules.All<Equipment>().Select(e => e.GlobalIndex), .. rules.All<Artifact>().Select(a => a.GlobalIndex),
            .. rules.All<CharacterAvatar>().Select(a => a.GlobalIndex), .. rules.All<ConstellationJewelry>().Select(j => j.GlobalIndex),
        ];
        // Adds the one number that means no item. Only the gacha level and shop columns are
        // checked against this wider list.
        int[] giftsOrNone = [.. gifts, Constants.INVAILD_INDEX];
        const string Gift = "thing that can be given";
        rules.Refers((AttendanceReward r) => r.RewardGlobalIndex, gifts, Gift);
        rules.Refers((RouletteReward r) => r.RewardGlobalIndex, gifts, Gift);
        rules.Refers((LeagueReward r) => r.RewardGlobalIndex, gifts, Gift);
        rules.Refers((GachaItem r) => r.ItemGlobalIndex, gifts, Gift);
        rules.Refers((GachaLevel r) => r.RewardItemGlobalIndex, giftsOrNone, Gift);
        rules.Refers((SeasonPassReward r) => r.CommonPassRewardGlobalIndex, gifts, Gift);
        rules.Refers((SeasonPassReward r) => r.PremiumPassRewardGlobalIndex, gifts, Gift);
        rules.Refers((MorayBingo r) => r.RewardGlobalIndex, gifts, Gift);
        rules.ReferAll((Shop s) => s.ProductIndexes, giftsOrNone, Gift);
        // Kraken and daily rewards are held to the narrower list, so gear or an avatar is reported
        // here.
        rules.Refers((KrakenReward r) => r.ClearRewardGlobalIndex, currencies, "currency");
        rules.Refers((KrakenReward r) => r.DamageRewardGlobalIndex, currencies, "currency");
        rules.ReferAll((KrakenReward r) => r.FirstRewardGlobalIndexes, currencies, "currency");
        // Given takes the items out of the text and drops the amount: "1000|2000+3" gives 1000 and
        // 2000. Text without exactly one plus and a whole amount gives a single 0, which goes
        // through the same check. The column is named separately because the selector is a call.
        rules.ReferAll((DailyActiveReward r) => Given(r.Rewards), currencies, "currency", nameof(DailyActiveReward.Rewards));
        rules.ReferAll((WeeklyActiveReward r) => Given(r.Rewards), gifts, Gift, nameof(WeeklyActiveReward.Rewards));
    }

    /// <summary>"5000+100", or a choice as in "1000|2000+3".</summary>
    static IEnumerable<int> Given(string rewards) => rewards.Split('+') is [var items, var amount] && int.TryParse(amount, out _) ? items.Split('|').Select(i => int.TryParse(i, out var item) ? item : 0) : [0];
}
