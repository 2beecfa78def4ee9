/*
 * Shows one day of the calendar as a leaf with its reward, and a button while it can be taken. The
 * cell keeps only the index of its day and looks the reward up in the view model. Update copies
 * the state into _shown, on which the painting, the button and the tip depend; the constructor
 * calls it once, and the popup after each change. A click first has the view model mark the day as
 * received, then grants the item, saves and plays the effects.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Lobby.Attendances;

/// <summary>One leaf of the calendar. The cat stamps what has been taken.</summary>
sealed class AttendanceCellView : Painted
{
    const int Week = 7;
    const float StampSeconds = 0.15f;

    readonly AttendanceViewModel _attendanceViewModel;
    readonly GetItemUseCase _getItemUseCase;
    readonly PaperButton _receiveButton;
    readonly int _indexOf;
    RewardReceiveState _shown;

    public AttendanceCellView(AttendanceViewModel attendanceViewModel, GetItemUseCase getItemUseCase, int indexOf, SKRect place)
    {
        (_attendanceViewModel, _getItemUseCase, _indexOf, Area) = (attendanceViewModel, getItemUseCase, indexOf, place);
        (Bleed, TakesTouches) = (150, true);
        Add(new HasTip(Explain));
        Children =
        [
            _receiveButton = new PaperButton
            {
                Area = CalendarLeaf.Act(SKRect.Create(place.Width, place.Height)), Text = LocalizeHelper.FromName("NAME_ATTENDANCE_TAKE"), FontSize = 24, Sound = null,
                Click = ReceiveRewardButton_Click,
            },
        ];
        // Update sets the receive button, so it can run only after Children is built.
        Update();
    }

    Attendance Reward => _attendanceViewModel.AttendanceRewardDatas[_indexOf];

    public void Update()
    {
        // Show gets _shown by reference and brings it up to date, on which the next line relies.
        Show(ref _shown, Reward.ReceiveState);
        _receiveButton.Active = _shown == RewardReceiveState.AvailReceive;
    }

    /// <summary>
    /// The index counts from 0: index 6 is labelled as day 7 and, as 6 % 7 is 6, drawn as a great
    /// one, like 13 and 20. The cast to Claim goes by number, so both enums must keep their values
    /// in step.
    /// </summary>
    protected override void Paint(SKCanvas canvas, SKRect area) => CalendarLeaf.Draw(
        canvas, area, LocalizeHelper.FromDescription("DESC_ATTENDANCE_DAY", _indexOf + 1), ItemHelper.GetItemIconSprite(Reward.ItemGlobalIndex)!,
        Reward.AmountText, (Claim)_shown, great: _indexOf % Week == Week - 1, _indexOf);

    /// <summary>
    /// Only a leaf that is neither open nor taken has a tip; the one due next also says that it
    /// comes tomorrow.
    /// </summary>
    Tip? Explain() => _shown != RewardReceiveState.None ? null
        : ItemTips.Of(Reward, _attendanceViewModel.IsTomorrow(_indexOf) ? LocalizeHelper.FromDescription("DESC_ATTENDANCE_TOMORROW") : null);

    void ReceiveRewardButton_Click()
    {
        // The day is marked before anything is granted, so a second click on the same leaf ends
        // here.
        if (!_attendanceViewModel.GetAttendanceReward(_indexOf)) return;
        AnalyticsHelper.Log(AppEventType.Reward_Attendance);
        _getItemUseCase.Execute(Reward);
        // Saves only after the mark and the grant, so that both are in the same save.
        BundleHelper.SaveToLocal(true);
        AudioHelper.Play(Fx.EFFECT_LOGIN_CHECK);
        // The whole leaf comes down like a stamp.
        Scale = new(1.25f);
        // The leaf falls from 1.25 to its own size, gathering speed on the way.
        Tweens.Scale(this, 1, StampSeconds).With(Easing.InCubic).Unscaled();
        ReceivedNote.ShowAsync([Reward], Life).Forget();
    }
}
