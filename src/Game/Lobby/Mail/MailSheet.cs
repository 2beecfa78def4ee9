/*
 * Shows the letters of the chosen tab, with a count, a hint, a badge for each tab and a button
 * that opens them all. The view model owns the letters; the sheet keeps just the current group and
 * reads the rest anew in UpdateCellData. That method runs on a change of tab, on the view model's
 * state changes and after a retry. Single letters are opened by the cells, all of a group by
 * ReceiveAllAsync.
 */
using Quellor.Art.Core;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.Mail;

/// <summary>The letters of one group, behind both tabs.</summary>
public sealed class MailSheet : BrinefoldTabSheetWithRecyclingScroll<MailModel>
{
    const float Top = 74, FootHeight = 84, FootGap = 16;
    /// <summary>
    /// Shown beside the letter count, and the count from which the hint says that the box is full.
    /// </summary>
    const int Room = 100;

    [Inject] readonly MailViewModel _mailViewModel = null!;

    /// <summary>
    /// Ordered like the tabs: entry i belongs to the group i + 1, so the first is Common and the
    /// second Purchase.
    /// </summary>
    readonly PaperBadge[] _notices = [new() { Area = new(425, 1, 455, 31) }, new() { Area = new(752, 1, 782, 31) }];
    readonly Label _amountText = new()
    {
        Anchor = Anchor.BottomLeft, AnchoredPosition = new(0, 42), SizeDelta = new(700, 40),
        Size = 25, Weight = Weight.Heavy,
    };
    readonly Label _infoText = new()
    {
        Anchor = Anchor.BottomLeft, AnchoredPosition = new(0, 4), SizeDelta = new(700, 40),
        Size = 21, Weight = Weight.Semi, Color = Theme.InkSoft,
    };
    readonly EmptyBox _emptyBox;
    readonly SleepingCat _cat = new(40) { Anchor = Anchor.Top, Active = false };
    MailGroup _currentMailGroup;

    /// <summary>
    /// Made here because a field initializer can't refer to the instance whose RetryAsync the box
    /// calls.
    /// </summary>
    public MailSheet() => _emptyBox = new EmptyBox(() => RetryAsync().Forget());

    public PaperButton AllReceiveButton { get; } = new() { Anchor = Anchor.BottomRight, SizeDelta = new(340, FootHeight), FontSize = 30, Sound = null };

    protected override StatusBarOption StatusBarOption { get; } = new() { ShowCurrencyTypes = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    /// <summary>Shows what a letter, or all of them, brought.</summary>
    public static void ShowItems(ItemBase[] items) =>
        ConfirmPopupController.Open(new(ConfirmType.ReceiveItems, new ReceiveItemsParameter(ItemBase.SumUp(items))));

    public override void OnChangedTab(int index)
    {
        // Tabs count from 0 but groups from 1, as 0 is None: tab 1 gives Purchase. A new order of
        // tabs needs the enum and _notices to follow.
        _currentMailGroup = (MailGroup)(index + 1);
        JumpTo = 0;
        UpdateCellData();
    }

    protected override IEnumerable<MailModel> GetData() => _mailViewModel.GetMailDatas(_currentMailGroup);

    protected override IReadOnlyList<UiObject> Build()
    {
        AllReceiveButton.Text = LocalizeHelper.FromName("NAME_MAIL_RECEIVE_ALL");
        AllReceiveButton.Clicked += () => ReceiveAllAsync().Forget();
        // The list leaves 74 above and 84 + 16 = 100 below. It is thus 174 shorter than the sheet,
        // and its middle moves up by (100 - 74) / 2 = 13.
        return
        [
            .. _notices,
            new UiObject
            {
                Anchor = Anchor.Fill, SizeDelta = new(0, -Top - FootHeight - FootGap), AnchoredPosition = new(0, (FootHeight + FootGap - Top) / 2),
                Children =
                [
                    ScrollLoader = new RecyclingScrollLoader
                    {
                        Anchor = Anchor.Fill, Padding = new(0, 6, 20, 12), CellTemplate = RecyclingScrollerResources.Add<MailCellView>(), ActivateOnEmptyStateObj = _emptyBox,
                    },
                ],
            },
            _cat, _amountText, _infoText, AllReceiveButton,
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        // Opening letters and the daily look both reach the list this way; the subscription ends
        // when the sheet is popped.
        _mailViewModel.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ => UpdateCellData());
        base.OnPush(parameters);
    }

    void UpdateCellData()
    {
        var letters = _mailViewModel.GetMailDatas(_currentMailGroup);
        var isCommon = _currentMailGroup == MailGroup.Common;
        // Set before the list is updated, as the scroll loader may bring up the box when there are
        // no letters.
        _emptyBox.IsLost = _mailViewModel.IsStale;
        // What is left keeps its place under the pointer.
        if (RequireDeepChange || JumpTo > 0 || letters.Count == 0) ScrollLoader.UpdateCellData(letters, JumpTo);
        else ScrollLoader.ReloadFromSource();
        (RequireDeepChange, JumpTo) = (false, 0);
        ShowCat(letters.Count);
        // Count covers both groups, though it is only shown on the tab of common letters.
        _amountText.Text = isCommon ? LocalizeHelper.FromDescription("DESC_MAIL_POSSESSION_COUNT", _mailViewModel.Count, Room) : "";
        // Without the amount above it, the hint moves up to about the middle of the two lines.
        _infoText.AnchoredPosition = new(0, isCommon ? 4 : 22);
        // The first that applies wins: a failed look, a full box, then the tab's tip. With no
        // letters in the group, the empty box reports the failure instead.
        _infoText.Text = LocalizeHelper.FromDescription(
            _mailViewModel.IsStale && letters.Count > 0 ? "DESC_MAIL_LOST" : _mailViewModel.Count >= Room ? "DESC_MAIL_FULL" : isCommon ? "DESC_MAIL_TIP_0001" : "DESC_MAIL_TIP_0002");
        for (var i = 0; i < _notices.Length; i++) _notices[i].Active = _mailViewModel.GetMailDatas((MailGroup)(i + 1)).Count > 0;
        AllReceiveButton.Interactable = letters.Count > 0;
    }

    /// <summary>She sleeps below the letters while there is room.</summary>
    void ShowCat(int letters)
    {
        // With no letters the empty box has its own cat. Two letters leave less room, so she lies
        // lower and is drawn at 0.7.
        _cat.Active = letters is 1 or 2;
        _cat.AnchoredPosition = letters == 1 ? new(-20, -424) : new(-14, -482);
        _cat.Scale = new(letters == 1 ? 1 : 0.7f);
    }

    async Task ReceiveAllAsync()
    {
        // Locked while the server is asked, so that a second press doesn't send the request again.
        AllReceiveButton.Interactable = false;
        try
        {
            var items = await _mailViewModel.ReceiveAllMailAsync(_currentMailGroup);
            if (items.Length == 0) return;
            _mailViewModel.IsDirty = true;
            if (Pushed) ShowItems(items);
        }
        finally
        {
            // Looks at the group that is current now: the player may have changed tabs during the
            // wait.
            if (IsAlive) AllReceiveButton.Interactable = _mailViewModel.GetMailDatas(_currentMailGroup).Count > 0;
        }
    }

    async Task RetryAsync()
    {
        // The request raises no state change of its own, so the list is updated by hand.
        await _mailViewModel.RequestMailDatas(isAwaited: true);
        if (Pushed) UpdateCellData();
    }
}
