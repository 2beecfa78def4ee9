/*
 * Shows the dressed angler beside the player's head card, gear and stats, with three buttons that
 * lead to other content. Build lays all of it out in one large sheet: the stage fills the left 430
 * units and the rest starts at Left. Each button ends in GoAsync, which checks access, closes this
 * popup, waits until it is gone and only then opens the content on the wanted tab. While the popup
 * is open, account changes repaint the head card.
 */
using Quellor.Art.Icons;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Account.Profile;

/// <summary>The angler in full dress, with what makes them strong, and the ways to more of it.</summary>
public sealed class ProfilePopupController : BrinefoldPopupController
{
    /// <summary>
    /// Left comes to 456: the stage's 430 and a gap of 26. Everything in the right column is
    /// measured from it.
    /// </summary>
    const float StageWidth = 430, RoomHeight = 740, Left = StageWidth + 26, ButtonHeight = 72;
    /// <summary>
    /// Tab numbers handed to the equipment content; they have to match the order of its tabs.
    /// </summary>
    const int GearTab = 0, OutfitTab = 2;

    [Inject] readonly AnglerWardrobe _wardrobe = null!;
    [Inject] readonly MapInfoViewModel _mapInfoViewModel = null!;
    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly IContentAccess _contents = null!;

    /// <summary>
    /// The strip is 456 narrower than its parent and moved right by half of that, 228, so it covers
    /// just the space from Left to the right edge. It is a field because OnPush needs it for
    /// refreshing.
    /// </summary>
    readonly ProfileHead _head = new() { Anchor = Anchor.TopStrip, SizeDelta = new(-Left, 142), AnchoredPosition = new(Left / 2, 0) };

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build()
    {
        // The two buttons on the right share the width beyond Left, less the gap of 16 between
        // them.
        const float width = PopupArt.Large - PopupArt.Edge * 2, half = (width - Left - 16) / 2;
        return
        [
            new PopupSheet(this)
            {
                Title = LocalizeHelper.FromName("NAME_PROFILE"), Icon = SystemIcons.Person, SheetWidth = PopupArt.Large, ContentHeight = RoomHeight,
                Content =
                [
                    new Picture((canvas, area) => ProfileStage.Draw(canvas, area, _wardrobe.Kit, Postcards.Of(Map.Manager.GetItemByIndex(_mapInfoViewModel.CurrentMapIndex)))) { Area = new(0, 0, StageWidth, RoomHeight - ButtonHeight - 16) },
                    new PaperButton
                    {
                        Area = new(0, RoomHeight - ButtonHeight, StageWidth, RoomHeight), Text = LocalizeHelper.FromName("NAME_PROFILE_CLOTHES"), Icon = OutfitIcons.All[0].Icon,
                        Kind = ButtonKind.Calm, FontSize = 26, Click = () => GoAsync(ContentType.Equipment, OutfitTab).Forget(),
                    },
                    _head,
                    new ProfileGear { Area = new(Left, 156, width, 346) },
                    new ProfileStats { Area = new(Left, 360, width, RoomHeight - ButtonHeight - 14) },
                    Way(ContentType.Character, MenuIcons.Growth, 0, Left, half),
                    Way(ContentType.Equipment, MenuIcons.Gear, GearTab, Left + half + 16, half),
                ],
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The subscription is tied to this popup and ends when it is popped, so a closed profile
        // isn't refreshed.
        _accountViewModel.AccountInfoChangedMsg.TakeUntilPopped(this).Subscribe(_ => _head.Refresh());
    }

    /// <summary>
    /// The label comes from the content table, so the content type needs a row there; a missing one
    /// fails while the sheet is being built.
    /// </summary>
    PaperButton Way(ContentType content, Icon icon, int tab, float left, float width) => new()
    {
        Area = new(left, RoomHeight - ButtonHeight, left + width, RoomHeight), Text = LocalizeHelper.FromName(Content.Manager.GetItemByContentType(content)!.NameIndex),
        Icon = icon, Kind = ButtonKind.Quiet, FontSize = 26, Click = () => GoAsync(content, tab).Forget(),
    };

    /// <summary>The panels open beside the game, so this has to go first.</summary>
    async Task GoAsync(ContentType content, int tab)
    {
        // Locked content only brings up its lock message, and the profile stays open.
        if (!_contents.AccessibleContentsPage(content))
        {
            NavigationHelper.PushToastMessage(_contents.GetLockMessage(content));
            return;
        }
        // Checked before anything is closed: when the popup can't close now, the click does
        // nothing.
        if (!CanClose) return;
        OnClickClose();
        await WaitForPopAsync();
        await _contents.TryOpenContent(content, NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, tab));
    }
}
