/*
 * Joins the star board, the text panel and the slot menu for one chosen figure and routes each
 * touch on a star. OnChangedTab sets the figure, and Refresh then redraws board and panel from the
 * view model. OnClick decides between unlocking a slot, choosing a jewel and opening the menu; the
 * popups are awaited, and only an Ok answer leads on to sound, sparks and a possible awakening.
 * The board reports that awakening through Woken, which brings control back to Refresh.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations.Enhancing;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>One figure: its stars, what they give, and all that can be done with them.</summary>
public sealed class ConstellationInfoArea : UiObject
{
    /// <summary>Room taken by the outfits at the left and by the words at the right.</summary>
    const float Left = 122, Right = 24 + ConstellationInfoPanel.PanelWidth, Lift = 28;

    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;

    [Inject] readonly IContentAccess _contents = null!;

    readonly NightSkyView _night;
    readonly ConstellationBoardSubView _constellationBoard;
    readonly ConstellationInfoPanel _panel;
    readonly ConstellationSlotMenu _additionalMenuArea;
    ConstellationModel _board = null!;
    /// <summary>
    /// Set by OnClick before the menu can open, so the menu's two buttons may read it as not null
    /// when pressed.
    /// </summary>
    ConstellationSlotModel? _touched;

    public ConstellationInfoArea(NightSkyView night)
    {
        (_night, Anchor) = (night, Anchor.Fill);
        Children =
        [
            _constellationBoard = new ConstellationBoardSubView(OnClick) { Anchor = Anchor.Center, AnchoredPosition = new((Left - Right) / 2, Lift) },
            _panel = new ConstellationInfoPanel
            {
                Anchor = Anchor.RightStrip, AnchoredPosition = new(-24, -48), SizeDelta = new(ConstellationInfoPanel.PanelWidth, -176),
            },
            _additionalMenuArea = new ConstellationSlotMenu(() => PushEnhancePopup(_touched!), () => EquipPopupAsync(_touched!).Forget()),
        ];
        _constellationBoard.Woken += Refresh;
    }

    public void OnChangedTab(ConstellationModel board)
    {
        _board = board;
        _additionalMenuArea.Close();
        _constellationBoard.Show(board, HasFreeJewels);
        Refresh();
    }

    public void Refresh()
    {
        if (_board is null) return;
        _constellationBoard.Refresh(HasFreeJewels);
        // IsAwake is read from the board, so the board is refreshed first and the panel agrees
        // with it.
        _panel.Show(_board, _constellationViewModel.GetConstellationInSlotJewelry(_board), _constellationBoard.IsAwake);
    }

    protected override void OnUpdate()
    {
        // Follows the board's own offset, the middle of the room between Left and Right: at a
        // width of 2000 that is (2000 + 122 - 528) / 2 = 797, which is 203 left of centre.
        _night.Light = new((Width + Left - Right) / 2, Height / 2 - Lift);
        _night.Glow = _constellationBoard.IsAwake ? 0.95f : 0.45f;
    }

    bool HasFreeJewels => _constellationViewModel.AllOfJewelryModel().Any(jewel => jewel.Replacable);

    void OnClick(ConstellationSlotModel slot)
    {
        // Read before the menu closes and _touched changes; afterwards a second touch on the same
        // star would look like a first and reopen the menu.
        var wasOpen = _additionalMenuArea.Active && _touched == slot;
        _touched = slot;
        _additionalMenuArea.Close();
        // A unique jewel below its top level gets the menu; an empty slot, another jewel or a
        // unique one at its top level goes straight to the choice of jewel.
        if (slot.State == ConstellationSlotState.Locked) PurchaseAsync(slot).Forget();
        else if (slot.JewelryModelBase is not ConstellationJewelryUniqueModel { IsMaxLevel: false }) EquipPopupAsync(slot).Forget();
        else if (!wasOpen) _additionalMenuArea.Open(ToMine(slot), Width - Right);
    }

    async Task PurchaseAsync(ConstellationSlotModel slot)
    {
        var parameters = NavigationHelper.SpawnParam(PurchaseItemPopup.PurchaseItemParamKey, new PurchaseItemPopup.UnlockToConstellationSlotParameter(
            LocalizeHelper.FromName("NAME_CONSTELLATION_SLOT_ACTIVATE_TITLE"), new CurrencyVo(slot.TableData.OpenCurrencyType, slot.TableData.OpenCurrencyAmount)));
        if (await NavigationHelper.WaitForPopPushPopupAsync(Popup.PurchaseItemPopup, parameters) is not { Result: DialogResult.Ok }) return;
        // The unlock can still be refused after an Ok; then nothing is played or redrawn here.
        if (!_constellationViewModel.UnlockSlotState(_board, slot)) return;
        AudioHelper.Play(Fx.EFFECT_STAR_OPEN);
        _constellationBoard.Spark(slot);
        Refresh();
    }

    async Task EquipPopupAsync(ConstellationSlotModel slot)
    {
        var parameters = NavigationHelper.SpawnParam(
            ConstellationJewelryPopupController.ConstellationJewelryPopupParamKey, new ConstellationJewelryPopupController.ConstellationJewelryPopupParamter(_board, slot));
        var answer = (await NavigationHelper.WaitForPopPushPopupAsync(Popup.ConstellationJewelryPopup, parameters)).Result;
        // Other1 leaves for the jewel draw and then ends at the next check, since it is not Ok.
        if (answer == DialogResult.Other1) _contents.OpenJewelDraw();
        if (answer != DialogResult.Ok) return;
        AudioHelper.Play(Fx.EFFECT_STAR_SET);
        _constellationBoard.Spark(slot);
        // The jewel is seen to settle before the figure stirs.
        await Frame.DelayUnscaled(0.45, Life);
        _constellationBoard.WakeIfComplete();
    }

    static void PushEnhancePopup(ConstellationSlotModel slot)
    {
        if (slot.JewelryModelBase is ConstellationJewelryUniqueModel jewelry) ConstellationJewelryEnhancePopupController.Push(jewelry);
    }

    SKPoint ToMine(ConstellationSlotModel slot) => FromScreen(_constellationBoard.ToScreenPoint(_constellationBoard.PointOf(slot)));
}
