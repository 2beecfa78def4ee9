namespace ContentTool.Tables;

/// <summary>What brings an angler back: tasks of the day, activity points, attendance, reminders, and prizes for ranks.</summary>
static class Missions
{
    /// <summary>The game feeds each task by its place in this list.</summary>
    static readonly (int Aim, int Points, string English, string Chinese)[] Tasks =
    [
        (1, 10, "Come aboard", "登船报到"), (10, 15, "Open 10 gear bottles", "开启10个装备瓶"), (1800, 15, "Stay at sea for half an hour", "出海半小时"),
        (1, 10, "Say something on the radio", "在电台里说句话"), (1, 15, "Open a relic bottle", "开启一个遗宝瓶"), (1, 15, "Visit a special sea", "造访一处特殊海域"),
        (20, 10, "Raise abilities 20 times", "提升能力20次"), (2, 15, "Watch 2 clips", "观看2段短片"), (300, 15, "Strike 300 times", "挥竿300次"),
    ];

    static readonly (int Points, CurrencyType Currency, int Amount)[] DayPrizes =
        [(20, CurrencyType.ArtifactGacha1Ticket, 10), (40, CurrencyType.FishMedal, 20), (60, CurrencyType.Mileage, 10), (80, CurrencyType.EnergyOfSea, 300), (95, CurrencyType.VeskoCoin, 80)];

    static readonly (int Points, CurrencyType Currency, int Amount)[] WeekPrizes =
        [(120, CurrencyType.VeskoCoin, 100), (240, CurrencyType.SyntheticSaveTypeTicket, 5), (360, CurrencyType.FishMedal, 100), (480, CurrencyType.GuideOfNightSky, 300), (600, CurrencyType.VeskoCoin, 300)];

    static readonly (CurrencyType Currency, int Amount)[] WeekOfAttendance =
    [
        (CurrencyType.EquipmentGacha10Ticket, 1), (CurrencyType.VeskoCoin, 100), (CurrencyType.EnergyOfSea, 500), (CurrencyType.ArtifactGacha10Ticket, 1),
        (CurrencyType.FishMedal, 50), (CurrencyType.SyntheticSaveTypeTicket, 3), (CurrencyType.EquipmentGacha50Ticket, 1),
    ];

    static readonly (PushType Type, int Id, string Title, string TitleChinese, string English, string Chinese)[] Reminders =
    [
        (PushType.OfflineReward, 10, "The hold is full", "船舱满了", "Your crew fished all day. Nobody knows where to sit.", "船员钓了一整天，已经没地方坐了。"),
        (PushType.AquariumReward, 11, "The aquarium has earned something", "水族馆有进账", "The fish are proud. Come and look surprised.", "鱼儿们很骄傲，快来装作惊喜。"),
        (PushType.LeagueEnd, 12, "The league ends soon", "排行榜即将结算", "One more big one, and the table looks different.", "再来一条大的，榜单就不一样了。"),
        (PushType.First7Days, 20, "The sea is asking for you", "大海在找你", "A present waits on deck. The cat sits on it.", "甲板上有份礼物，猫正坐在上面。"),
        (PushType.KrakenEvent, 13, "Something with arms", "有东西长着手臂", "The kraken is back and wants a word.", "海怪回来了，想和你聊聊。"),
        (PushType.NewAquariumReward, 14, "Tanks to empty", "该收水箱了", "Your tanks are full of good things.", "水箱里装满了好东西。"),
        (PushType.LeviathanEvent, 15, "Long time no sea", "好久不见海", "The leviathan has come all this way.", "海龙千里迢迢赶来了。"),
    ];

    /// <summary>Boards of the league: the ruler of the ocean, levels, and for each sea the heaviest fish of a week, a day and a month.</summary>
    static readonly int[] Boards = [1000, 2000, .. ((int[])[0, 2000, 10000, 12000, 20000, 22000]).SelectMany(first => Enumerable.Range(1, Seas.Home.Length).Select(sea => first + sea))];

    static readonly (int From, int To, int Coins)[] RankPrizes = [(1, 1, 20), (2, 3, 15), (4, 10, 10), (11, 100, 6), (101, 0, 3)];

    public static void Write(ContentBook book)
    {
        book.Add(Tasks.Select((task, i) => new DailyTask(Cells.None) { Index = i + 1, Aim = task.Aim, Integral = task.Points, Sort = i + 1, Desc = book.Text($"DESC_DAILY_TASK_{i + 1:0000}", task.English, task.Chinese) }));
        book.Add(DayPrizes.Select((p, i) => new DailyActiveReward(Cells.None) { Index = i + 1, Aim = p.Points, Icon = "", Rewards = $"{(int)p.Currency}+{p.Amount}" }));
        book.Add(WeekPrizes.Select((p, i) => new WeeklyActiveReward(Cells.None) { Index = i + 1, Aim = p.Points, Icon = "", Rewards = $"{(int)p.Currency}+{p.Amount}" }));
        book.Add(Enumerable.Range(0, 28).Select(day => new AttendanceReward(Cells.None) { Index = day + 1, RewardGlobalIndex = (int)WeekOfAttendance[day % 7].Currency, RewardAmount = WeekOfAttendance[day % 7].Amount * (1 + day / 7) }));

        book.Add(Reminders.Select((r, i) => new Push(Cells.None)
        {
            Index = i + 1, PushId = r.Id, PushType = r.Type, PushDayType = PushDayType.Everyday, PushTime = 18,
            TitleIndex = book.Text($"NAME_PUSH_{i + 1:0000}", r.Title, r.TitleChinese), DescIndex = book.Text($"DESC_PUSH_{i + 1:0000}", r.English, r.Chinese), PushIconName = "",
        }));

        foreach (var board in Boards)
            foreach (var (from, to, coins) in RankPrizes)
                book.Add(new LeagueReward(Cells.None) { Index = book.Next<LeagueReward>(), LeaderboardType = board, Rank = new(from, to), RewardGlobalIndex = (int)CurrencyType.VeskoCoin, RewardAmount = coins * Worth(board) });
    }

    /// <summary>Boards of a day pay once, of a week five times, of a month fifteen times as much; those of all seas most.</summary>
    static int Worth(int board) => board switch { 1000 or 2000 => 20, < 10000 => 5, < 20000 => 1, _ => 15 };
}
