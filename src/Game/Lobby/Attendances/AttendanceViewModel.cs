/*
 * Works out the state of each calendar day from two saved indices: the last day received and the
 * day that may be taken. Initialize fetches the saved bundle and the rewards, and must come before
 * the rest. The daily Refresh sets the second index and GetAttendanceReward the first; both then
 * call ReadStates, which turns the indices into states and sets the notification, and tell the
 * watchers.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Game.Lobby.Attendances;

/// <summary>The calendar: a present a day. Who misses days finds the next leaf waiting, and after the last one it begins again.</summary>
public sealed class AttendanceViewModel : ViewModelBase, IRefreshable
{
    [Inject] readonly IContentAccess _viewContentManager = null!;

    ContentsBundle _contentsBundle = null!;

    public List<Attendance> AttendanceRewardDatas { get; private set; } = [];

    /// <summary>
    /// One day at most can be in this state, as there is one rewardable index.
    /// </summary>
    public bool ExistAnyAttendanceReward => AttendanceRewardDatas.Exists(day => day.ReceiveState == RewardReceiveState.AvailReceive);

    /// <summary>Whether the next day opens this leaf.</summary>
    public bool IsTomorrow(int index) => !ExistAnyAttendanceReward && index == _contentsBundle.attendanceReceivedRewardIndex + 1;

    public override void Initialize()
    {
        _contentsBundle = ManagedBundleSystem.Default.GetBundle<ContentsBundle>()!;
        // A row's position in the table is its day, and the saved indices count by it, so moving
        // rows changes which presents count as taken.
        AttendanceRewardDatas = [.. AttendanceReward.Manager.Select(row => new Attendance(row.RewardGlobalIndex, row.RewardAmount))];
    }

    public override void InitializeFinally() => ReadStates();

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        // -1 means that none is received. With 28 rewards, a received index of 27 goes back to -1
        // and the first leaf opens again.
        if (_contentsBundle.attendanceReceivedRewardIndex >= AttendanceRewardDatas.Count - 1) _contentsBundle.attendanceReceivedRewardIndex = -1;
        // Counts from the last day received, not from the date: after index 4 the next is 5, and
        // it is still 5 when a day passes without taking it.
        _contentsBundle.attendanceRewardableIndex = _contentsBundle.attendanceReceivedRewardIndex + 1;
        ReadStates();
        // True stands for a new day and false, below, for a present taken; the popup tells them
        // apart.
        StateHasChanged(true);
    }

    /// <summary>Takes the day's present; the caller grants it. False when it can't be taken.</summary>
    public bool GetAttendanceReward(int index)
    {
        // After a success the state is Received, so a repeated call returns false. An index
        // outside the list throws.
        if (AttendanceRewardDatas[index].ReceiveState != RewardReceiveState.AvailReceive) return false;
        _contentsBundle.attendanceReceivedRewardIndex = index;
        ReadStates();
        StateHasChanged(false);
        return true;
    }

    void ReadStates()
    {
        // Received is tested first: once day 5 is taken both indices are 5, and it must no longer
        // count as available.
        for (var day = 0; day < AttendanceRewardDatas.Count; day++)
            AttendanceRewardDatas[day].ReceiveState = day <= _contentsBundle.attendanceReceivedRewardIndex ? RewardReceiveState.Received
                : day == _contentsBundle.attendanceRewardableIndex ? RewardReceiveState.AvailReceive
                : RewardReceiveState.None;
        _viewContentManager.SetNotificationState(ContentType.Attendance, ExistAnyAttendanceReward);
    }
}
