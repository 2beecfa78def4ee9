/*
 * Runs developer commands as typed lines and checks their effect on the game's view models. A line
 * is a word with an optional number, and each test makes its own DeveloperCommands from the scene
 * of a visit. Some commands work through static switches in GMSettings, which outlive a visit, so
 * the tests check or restore them.
 */
using Quellor.Engine;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Tests.Lobby.Developer;

public sealed class DeveloperCommandsTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

    /// <summary>
    /// The fraction of 12.9 is dropped. A word in the wrong case, a missing number, a second space
    /// and NaN each leave both values at zero without throwing.
    /// </summary>
    [Theory]
    [InlineData("Exp 12.9", 12, 0)]
    [InlineData("Currency 7", 0, 7)]
    [InlineData("exp 12", 0, 0)]
    [InlineData("Exp", 0, 0)]
    [InlineData("Exp  12", 0, 0)]
    [InlineData("Currency NaN", 0, 0)]
    public void A_word_and_its_number_do_their_work_and_nothing_else_does(string line, double exp, double gold)
    {
        _visit.Scene.Instantiate<DeveloperCommands>().Execute(line);
        Assert.Equal((exp, gold), (_visit.Get<AccountViewModel>().AccountData.Exp, _visit.Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.Gold)));
    }

    [Fact]
    public void The_ship_can_sail_to_the_last_stage_of_a_sea()
    {
        _visit.Scene.Instantiate<DeveloperCommands>().Execute("MapToLastStage");
        // Without a number the ship goes to the last stage. A number that can't be read throws,
        // and the stage reached before must stay.
        Assert.ThrowsAny<FormatException>(() => _visit.Scene.Instantiate<DeveloperCommands>().Execute("MapToLastStage far"));
        Assert.Equal(Map.Manager.GetItemByIndex(1).StageAmount, _visit.Get<ProgressViewModel>().CurrentProgressData.Stage);
    }

    [Fact]
    public void The_next_day_and_a_fuller_fish_book_are_a_word_away()
    {
        var commands = _visit.Scene.Instantiate<DeveloperCommands>();
        commands.Execute("UnlockFish 12");
        commands.Execute("UnlockFish 30");
        // The number is a total and not an addition: 12 and then 30 make 30 fishes, not 42.
        Assert.Equal(30, _visit.Get<FishViewModel>().CaughtFishes.Count());

        // Leaf 0 has to be claimed first, since an unclaimed leaf keeps the next one shut.
        Assert.True(_visit.Get<AttendanceViewModel>().GetAttendanceReward(0));
        commands.Execute("NextDay");
        Assert.True(_visit.Get<AttendanceViewModel>().GetAttendanceReward(1));
    }

    [Fact]
    public void Lessons_can_be_left_out()
    {
        Assert.True(TutorialViewModel.InTutorial);
        _visit.Scene.Instantiate<DeveloperCommands>().Execute("SkipTutorial");
        Assert.Null(_visit.Get<TutorialViewModel>().Current);
        // SkipTutorial leaves this static switch on, and later tests would start without lessons.
        GMSettings.skipTutorial = false;
    }

    [Fact]
    public void Free_wares_cost_nothing_once()
    {
        // The ware must have a price in currency, or a purchase that costs nothing would prove
        // little.
        var ware = _visit.Get<ShopViewModel>().Products.First(product => product.TableData is { PurchaseType: PurchaseType.Currency, Price: > 0 });
        var bought = ware.PurchaseCount;
        _visit.Scene.Instantiate<DeveloperCommands>().Execute($"Shop {ware.TableData.Index}");
        // The purchase is counted, and the switch for free wares is off again, so the next one has
        // its price.
        Assert.Equal((bought + 1, false), (ware.PurchaseCount, GMSettings.gmShop));
    }

    [Fact]
    public void Tasks_of_the_day_can_be_done_by_word_and_a_wrong_number_changes_nothing()
    {
        var commands = _visit.Scene.Instantiate<DeveloperCommands>();
        var tasks = _visit.Get<DailyTaskController>().Tasks;
        var before = tasks.GetDailyTaskInfo(2)!.progress;
        commands.Execute("DailyTaskProgress 2 3");
        Assert.ThrowsAny<FormatException>(() => commands.Execute("DailyTaskProgress 2 many"));
        // Only the three steps of the valid command are added; the failed one left no trace.
        Assert.Equal(before + 3, tasks.GetDailyTaskInfo(2)!.progress);
        commands.Execute("ResetDailyTaskInfo 2");
        Assert.Equal(0, tasks.GetDailyTaskInfo(2)!.progress);
    }

    [Fact]
    public void The_log_window_keeps_the_newest_lines_and_can_hide_repetitions()
    {
        var lines = new LogLines();
        // The loop adds one line more than fits: 3, 3, 3, 3, 4, 5 and so on. The oldest falls out,
        // so the first line kept is still a 3, and collapsing leaves 3 and then 4.
        for (var i = 0; i <= LogLines.Most; i++) lines.Add(LogLevel.Warning, $"{Math.Max(i, 3)}");
        Assert.Equal((LogLines.Most, "3"), (lines.Read(collapses: false).Length, lines.Read(collapses: false)[0].Text));
        Assert.Equal(["3", "4"], lines.Read(collapses: true).Take(2).Select(line => line.Text));
    }
}
