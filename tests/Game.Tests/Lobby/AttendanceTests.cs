/*
 * Walks the attendance calendar through its 28 leaves by claiming rewards and sending daily
 * refreshes. The helper Open lists the leaves that can be claimed now, so each test reads as a row
 * of expected indexes. A refresh opens the next leaf only after the current one was claimed.
 */
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Tests.Lobby;

public sealed class AttendanceTests : IDisposable
{
    readonly Visit _visit = new();

    AttendanceViewModel Calendar => _visit.Get<AttendanceViewModel>();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void Each_day_opens_one_leaf_and_missed_days_cost_nothing()
    {
        Assert.Equal([0], Open);
        Assert.False(Calendar.GetAttendanceReward(1));
        Assert.True(Calendar.GetAttendanceReward(0));
        Assert.False(Calendar.GetAttendanceReward(0));
        Assert.False(_visit.Contents.GetNotificationState(ContentType.Attendance));
        _visit.ComeBack();
        Assert.Empty(Open);

        // Five refreshes pass with leaf 1 unclaimed, and still it alone is open: neither skipped
        // nor joined by leaf 2.
        for (var missed = 0; missed < 5; missed++) NextDay();
        Assert.Equal([1], Open);
        Assert.True(_visit.Contents.GetNotificationState(ContentType.Attendance));
        _visit.ComeBack();
        Assert.Equal([1], Open);
    }

    [Fact]
    public void After_the_last_leaf_the_calendar_begins_again()
    {
        for (var day = 0; day < 28; day++)
        {
            Assert.True(Calendar.GetAttendanceReward(day));
            // The last claim gets no refresh, because that would clear the full calendar before
            // the check below sees it.
            if (day < 27) NextDay();
        }
        Assert.All(Calendar.AttendanceRewardDatas, day => Assert.Equal(RewardReceiveState.Received, day.ReceiveState));
        NextDay();
        Assert.Equal([0], Open);
        // Leaf 0 is open again and the 27 others are back to None.
        Assert.Single(Calendar.AttendanceRewardDatas, day => day.ReceiveState != RewardReceiveState.None);
    }

    IEnumerable<int> Open => Enumerable.Range(0, Calendar.AttendanceRewardDatas.Count).Where(day => Calendar.AttendanceRewardDatas[day].ReceiveState == RewardReceiveState.AvailReceive);

    void NextDay() => Calendar.Refresh(RefreshDurationType.Daily);
}
