/*
 * Follows the shop's activities from the server's text to the reports sent back. The reading tests
 * hand a response made by Say to Activity.Read; the others take controllers from a Visit, where a
 * day passes by a call to Refresh and draws arrive as published messages. HarbourDays is the
 * server: it notes the progress it accepts and can be set away.
 */
using Grpc.Core;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Tests.Lobby;
using Quellor.Wire;

namespace Quellor.Game.Tests.Shop;

public sealed class ActivityTests
{
    [Fact]
    public void Counters_and_items_are_read_as_they_are_written()
    {
        // The second counter is what was reached and the third the progress. Items are parted by
        // semicolons and have their count behind the plus; a choice of several ids, as in
        // 201|202|203+1, gets the id 0.
        var activity = Activity.Read(Say("3;1;25;99", "101+5;201|202|203+1"))!;
        Assert.Equal((25, 1), (activity.Progress, activity.Reached));
        Assert.Equal([new ActivityItem(101, "5"), new ActivityItem(0, "1")], activity.Steps[0].Items);
    }

    /// <summary>
    /// In turn: a counter too few, a counter that is no number, an item without a count, and
    /// nothing at all. Each gives null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("3;1", "101+5")]
    [InlineData("3;1;many", "101+5")]
    [InlineData("3;1;25", "101")]
    [InlineData("", "")]
    public void What_makes_no_sense_is_no_activity(string detail, string rewards) => Assert.Null(Activity.Read(Say(detail, rewards)));

    [Fact]
    public void Notices_come_once_a_day_and_not_at_all_to_those_who_mind()
    {
        using var visit = new Visit();
        var notices = visit.Get<ActivityNoticeController>();
        var time = visit.Get<TimeManager>();
        time.Refresh(RefreshDurationType.Daily);
        notices.DataList.AddRange([new("a", ""), new("b", "")]);
        // The third call finds nothing left and adds an empty text, hence the space at the end of
        // "a b ".
        Assert.Equal("a b ", $"{notices.TakeUnseen()?.MainImgName} {notices.TakeUnseen()?.MainImgName} {notices.TakeUnseen()?.MainImgName}");

        time.Refresh(RefreshDurationType.Daily);
        Assert.Equal("a", notices.TakeUnseen()?.MainImgName);
        visit.Contents.AddDontShowPopupList(Popup.ActivityNoticePopup);
        // "b" is still unseen today, so the null comes from the player's wish and not from an
        // empty list. The wish lasts until the next daily refresh.
        Assert.Null(notices.TakeUnseen());
        time.Refresh(RefreshDurationType.Daily);
        Assert.NotNull(notices.TakeUnseen());
    }

    [Fact]
    public void Draws_that_the_server_missed_are_told_later_in_portions_that_it_takes()
    {
        using var visit = new Visit();
        var server = new HarbourDays { IsAway = true };
        // Bound before the controller is first asked for, so that the controller is built with
        // this server.
        visit.Scene.BindInstance<IActivitiService>(server);
        visit.Get<ActivityController>().UpdateActivityInfoAsync().Forget();
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(2500));
        Assert.Empty(server.Heard);

        server.IsAway = false;
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        // The 2500 missed draws and the 10 new ones make 2510, told in portions of at most 1000.
        // The second message is what sets off the telling of the first.
        Assert.Equal([1000, 1000, 510], server.Heard);
    }

    sealed class HarbourDays : IActivitiService
    {
        public bool IsAway { get; set; }
        public List<int> Heard { get; } = [];

        public Task<List<ActivitiesResponse>?> GetActiviti(string veskoId) => Task.FromResult<List<ActivitiesResponse>?>([Say("1;1;0", "101+5")]);

        public Task<ResponseBase> UpActivitiProgress(string veskoId, ActivitiesType type, int progress)
        {
            // Thrown before anything is noted, so Heard holds only progress that the server took.
            if (IsAway) throw new RpcException(new Status(StatusCode.Unavailable, ""));
            Heard.Add(progress);
            return Task.FromResult(ResponseBase.Ok());
        }

        public Task<List<JumpPicDto>?> GetJumpPic() => Task.FromResult<List<JumpPicDto>?>([]);
    }

    static ActivitiesResponse Say(string detail, string rewards) => new() { ActDetail = detail, StartTime = DateTime.UtcNow, StopTime = DateTime.UtcNow.AddDays(1), Rewards = [new() { Aim = 25, Rewards = rewards }] };
}
