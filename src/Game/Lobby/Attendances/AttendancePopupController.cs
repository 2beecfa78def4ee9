/*
 * Builds the attendance popup: a sheet with a cell for each reward, seven to a row, and the cat
 * above them. The cells read the view model and take the rewards themselves. From OnPush until it
 * is popped, the popup listens to the view model and updates each cell after a change, and on a
 * new day the status bar too. Closing it saves.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Attendances;

/// <summary>Four weeks of presents. The cat guards them in its sleep.</summary>
public sealed class AttendancePopupController : BrinefoldPopupController
{
    const int Columns = 7;
    const float LeafHeight = 155.5f, ContentWidth = PopupArt.Large - PopupArt.Edge * 2;

    [Inject] readonly AttendanceViewModel _attendanceViewModel = null!;
    [Inject] readonly GetItemUseCase _getItemUseCase = null!;

    /// <summary>
    /// Empty until Build has run.
    /// </summary>
    AttendanceCellView[] _attendanceCells = [];

    /// <summary>Room for today's present, so that one sees it arrive.</summary>
    protected override StatusBarOption StatusBarOption
    {
        get
        {
            var days = _attendanceViewModel.AttendanceRewardDatas;
            // Takes the day that can be taken now, else the last one taken, else the first. The
            // reward table must not be empty, or days[0] throws.
            var today = days.Find(day => day.ReceiveState == RewardReceiveState.AvailReceive) ?? days.FindLast(day => day.ReceiveState == RewardReceiveState.Received) ?? days[0];
            // The index of the item is read as a currency. IsDefined drops it when there is no
            // such currency, and Distinct keeps VeskoCoin from being listed twice when it is
            // itself the present.
            return StatusBarOption.PurseOverPopup([.. new[] { (CurrencyType)today.ItemGlobalIndex, CurrencyType.VeskoCoin }.Where(Enum.IsDefined).Distinct()]);
        }
    }

    protected override IReadOnlyList<UiObject> Build()
    {
        // Only the width is needed, as Cell is given the height of a leaf.
        var room = SKRect.Create(ContentWidth, 0);
        _attendanceCells =
        [
            .. _attendanceViewModel.AttendanceRewardDatas.Select((_, day) => new AttendanceCellView(_attendanceViewModel, _getItemUseCase, day, room.Cell(day, Columns, LeafHeight))),
        ];
        return
        [
            new PopupSheet(this)
            {
                // The negative top and bottom of the cat's area place it above the content.
                Title = LocalizeHelper.FromName("NAME_CONTENT_0018"), Icon = SystemIcons.Calendar, SheetWidth = PopupArt.Large, ContentHeight = 658,
                Content = [.. _attendanceCells, new CalendarCat { Area = new(784, -225, 1024, -115) }],
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _attendanceViewModel.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(isNewDay =>
        {
            // A new day may bring another currency. After a present is taken the getter finds the
            // same day as the last received, so the bar can stay.
            if (isNewDay) ApplyStatusBarOption();
            foreach (var cell in _attendanceCells) cell.Update();
        });
    }

    protected override void OnPop()
    {
        base.OnPop();
        BundleHelper.SaveToLocal(true);
    }
}
