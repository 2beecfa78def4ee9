using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Tests.Lobby.Developer;

public sealed class DeveloperCommandsTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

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
        Assert.Equal(Map.Manager.GetItemByIndex(1).StageAmount, _visit.Get<ProgressViewModel>().CurrentProgressData.Stage);
    }

    [Fact]
    public void The_next_day_and_a_fuller_fish_book_are_a_word_away()
    {
        var commands = _visit.Scene.Instantiate<DeveloperCommands>();
        commands.Execute("UnlockFish 12");
        commands.Execute("UnlockFish 30");
        Assert.Equal(30, _visit.Get<FishViewModel>().CaughtFishes.Count());

        Assert.True(_visit.Get<AttendanceViewModel>().GetAttendanceReward(0));
        commands.Execute("NextDay");
        Assert.True(_visit.Get<AttendanceViewModel>().GetAttendanceReward(1));
    }
}
