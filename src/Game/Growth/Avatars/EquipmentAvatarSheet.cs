/*
 * Lists the outfits in a grid below a card that shows the chosen one on the angler, with its
 * effects and a button to wear it or to go where it is found. OnPush fills the grid with cells;
 * the chosen cell then supplies Avatar, from which RefreshDetails, PaintDetails and the two click
 * handlers read what they need. Wearing goes through the avatar view model and the way to the
 * source through the content manager.
 */
using Quellor.Art.Core;
using Quellor.Art.Gear;
using Quellor.Art.Outfits;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Avatars;

/// <summary>The angler's clothes, seen on the angler with the gear in use.</summary>
public sealed class EquipmentAvatarSheet : PickSheet
{
    /// <summary>
    /// The grid starts where the card ends, at Top + 282; the buttons end at Top + 264 and so leave
    /// 18 inside the card.
    /// </summary>
    const float CardHeight = 282;

    [Inject] readonly AvatarViewModel _avatarViewModel = null!;
    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly IContentAccess _viewContentManager = null!;

    Picture _details = null!;
    PaperButton _equipButton = null!, _shortcutButton = null!;

    protected override App.ViewModelBase Model => _avatarViewModel;

    /// <summary>
    /// Needs a chosen cell: with Chosen null this throws, so code that can run earlier has to check
    /// first, as PaintDetails does.
    /// </summary>
    AvatarModel Avatar => ((AvatarCellView)Chosen!).Avatar;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _details = new Picture(PaintDetails) { Area = new(0, Top, 632, Top + CardHeight) },
        _equipButton = new PaperButton
        {
            Area = new(226, Top + 190, 616, Top + 264),
            Kind = ButtonKind.Main, FontSize = 30, Sound = Fx.EFFECT_AVATAR_CHANGE,
            Click = EquipButton_Click,
        },
        _shortcutButton = new PaperButton
        {
            Area = new(226, Top + 190, 616, Top + 264),
            Kind = ButtonKind.Calm, Text = LocalizeHelper.FromName("NAME_WHERE_TO_GET"),
            Click = ShortcutButton_Click,
        },
        MakeGrid(Top + CardHeight, 6, new(93, 151)),
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Fill(_avatarViewModel.AvatarCellModels().Select(avatar => new AvatarCellView(avatar)), cell => ((AvatarCellView)cell).Avatar.AvatarState == AvatarState.Equipped);
    }

    protected override void RefreshDetails()
    {
        _details.Refresh();
        // Both buttons lie on the same spot, so their Active conditions must exclude each other:
        // this one needs an owned outfit, the other an outfit not owned.
        _equipButton.Active = Avatar.IsOwned;
        _equipButton.Interactable = Avatar.AvatarState == AvatarState.Unlocked;
        _equipButton.Text = LocalizeHelper.FromName(Avatar.AvatarState == AvatarState.Equipped ? "NAME_WORN" : "NAME_WEAR");
        // An outfit that is not owned and whose source has no view gets neither button;
        // PaintDetails still writes where it comes from.
        _shortcutButton.Active = !Avatar.IsOwned && _viewContentManager.HasView(Avatar.TableData.ShortcutContentType);
    }

    void EquipButton_Click() => _avatarViewModel.EquipAvatarAsync(Avatar.Index).Forget();

    void ShortcutButton_Click() => _viewContentManager.TryOpenContent(
        Avatar.TableData.ShortcutContentType, NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, Avatar.TableData.ShortcutTabIndex), willBeCloseAtSamePopupOpened: true).Forget();

    void PaintDetails(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area);
        // Without a choice the card stays empty, as Avatar below could not be read.
        if (Chosen is null) return;
        var room = area.Inset(14);
        var outfit = Outfit.Named(Avatar.TableData.ObjectNameIndex)!;
        // An empty rod slot counts as grade D, so that the angler can still be drawn.
        var grade = _equipmentViewModel.EquippedEquipments[EquipmentType.Rod]?.EquipmentTableData.ItemGrade ?? ItemGradeType.D;
        // Each Take call cuts its strip off room, so the order of these calls is the layout:
        // figure on the left, then name and lines downwards.
        OutfitCell.Standing(canvas, room.TakeLeft(194, 18), AnglerKit.Of(StringDefines.ToItemGradeString(grade), outfit));
        Words.Draw(canvas, Avatar.GetName, room.TakeTop(42, 4), 28, Theme.Ink, Weight.Heavy);
        Line("NAME_WHEN_WORN", Avatar.GetEquipDesc);
        Line("NAME_ALWAYS", Avatar.GetOwnDesc);
        if (!Avatar.IsOwned) Words.Block(canvas, Avatar.GetSourceDesc, room.TakeTop(64), 21, Theme.Coral.Sink(0.15f));

        void Line(string when, string description)
        {
            var line = room.TakeTop(34, 2);
            Words.Draw(canvas, LocalizeHelper.FromName(when), line.TakeLeft(108), 21, Theme.InkSoft, Weight.Semi);
            Words.Draw(canvas, description, line, 23, Theme.Ink);
        }
    }
}
