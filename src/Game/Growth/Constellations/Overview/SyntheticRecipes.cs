/*
 * Shows two cards side by side, each with an icon, a description and a button: one for a random
 * result, one that keeps the cut at a price. The owner passes in the click actions and calls Show
 * whenever its selection or stock changes; this view decides nothing itself.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>Two things that the clam can make of the same jewels.</summary>
public sealed class SyntheticRecipes : UiObject
{
    const float Gap = 20, Edge = 14;

    readonly IconPicture _randomResultIcon = new(), _saveResultIcon = new();
    readonly PaperButton _randomSyntheticButton;
    readonly CurrencyButtonModule _saveTypeSyntheticButton;

    /// <summary>
    /// The buttons are stored in their fields while they are being passed to Recipe, so Show can
    /// reach them later.
    /// </summary>
    public SyntheticRecipes(Action random, Action save) => Children =
    [
        new Row
        {
            Anchor = Anchor.Fill, Spacing = Gap, Stretches = true,
            Children =
            [
                Recipe(_randomResultIcon, "DESC_JEWEL_FUSE_ANY", _randomSyntheticButton = new PaperButton
                {
                    FontSize = 28, Text = LocalizeHelper.FromName("NAME_JEWEL_FUSE_ANY"), Sound = null,
                    Click = random,
                }),
                Recipe(_saveResultIcon, "DESC_JEWEL_FUSE_SAME", _saveTypeSyntheticButton = new CurrencyButtonModule
                {
                    Text = LocalizeHelper.FromName("NAME_JEWEL_FUSE_SAME"), Sound = null,
                    Click = save,
                }),
            ],
        },
    ];

    /// <summary>
    /// Has to be called before the icons and the price mean anything. One hasJewels serves both
    /// buttons, as both recipes use the same jewels.
    /// </summary>
    public void Show(Icon random, Icon same, bool hasJewels, CurrencyVo price)
    {
        (_randomResultIcon.Icon, _saveResultIcon.Icon) = (random, same);
        // They only shine when they would work.
        _randomSyntheticButton.Kind = hasJewels ? ButtonKind.Main : ButtonKind.Quiet;
        // Quiet changes the look alone. A click still reaches the owner, which answers with the
        // reason for refusing.
        _saveTypeSyntheticButton.Kind = hasJewels ? ButtonKind.Buy : ButtonKind.Quiet;
        _saveTypeSyntheticButton.SetWholeInfo(price);
    }

    /// <summary>
    /// Places the given icon and button itself, overwriting any layout they came with. The label is
    /// 120 narrower and moved right by 40, so it starts at 100, which is 12 behind the icon (14 +
    /// 74), and ends 20 before the edge.
    /// </summary>
    static Picture Recipe(IconPicture icon, string description, PaperButton button)
    {
        (icon.Anchor, icon.SizeDelta, icon.AnchoredPosition) = (Anchor.TopLeft, new(74, 74), new(Edge, -Edge));
        (button.Anchor, button.SizeDelta, button.AnchoredPosition) = (Anchor.BottomStrip, new(-Edge * 2, 80), new(0, Edge));
        return new Picture((canvas, area) => Panel.Card(canvas, area))
        {
            Grows = 1, TakesTouches = true,
            Children =
            [
                icon,
                new Label(LocalizeHelper.FromDescription(description))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(-120, 74), AnchoredPosition = new(40, -Edge),
                    Size = 23, Wraps = true,
                },
                button,
            ],
        };
    }
}
