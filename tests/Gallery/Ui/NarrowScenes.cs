/*
 * Shows the same set of controls twice, side by side, with labels that are too long for their
 * fixed sizes. Build paints the background, then calls Controls once with true and once with
 * false. Controls makes new instances on each call, so the two columns share nothing but the
 * words. These come through the constructor, and the sealed scenes differ only in the pair they
 * hand over.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Ui;

/// <summary>Every control with more words than it has room for; on the right the same, switched off.</summary>
public abstract class NarrowScene(string words, string longWords) : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new Picture((canvas, area) => canvas.Clear(Theme.Cream)) { Anchor = Anchor.Fill, Bleed = 0 });
        root.AddChild(new Row { Anchor = Anchor.Fill, Padding = new(60, 40), Spacing = 80, Stretches = true, Children = [Controls(true), Controls(false)] });
    }

    /// <summary>
    /// usable goes into Interactable wherever a control is given one. PaperBar and PaperBadge are
    /// not given one, so they are set up alike in both columns.
    /// </summary>
    Column Controls(bool usable) => new()
    {
        Grows = 1, Spacing = 20,
        Children =
        [
            Line(new PaperButton { SizeDelta = new(250, 76), Text = longWords, Interactable = usable }, new PaperButton { SizeDelta = new(250, 76), Text = words, Kind = ButtonKind.Buy, Icon = CurrencyIcons.Gold, Interactable = usable },
                new PaperButton { SizeDelta = new(250, 76), Text = words, Kind = ButtonKind.Calm, Interactable = usable }),
            Line(new PaperPriceButton { SizeDelta = new(250, 92), Text = longWords, Price = "1,234,567,890", Icon = CurrencyIcons.Gold, Interactable = usable },
                new PaperPriceButton { SizeDelta = new(250, 92), Text = words, Price = "99.5K", Icon = CurrencyIcons.StarCoin, Affordable = false, Interactable = usable },
                new RoundButton { SizeDelta = new(76, 76), Icon = SystemIcons.Trophy, Interactable = usable }),
            Off(new BrinefoldTabToggleContainer(TabLook.Strip, words, longWords, words, words) { SizeDelta = new(800, 58) }, usable),
            Off(new BrinefoldTabToggleContainer(TabLook.Choice, words, words, longWords) { SizeDelta = new(800, 58) }, usable),
            Off(new BrinefoldTabToggleContainer((words, MenuIcons.Gear), (longWords, MenuIcons.Skills), (words, MenuIcons.Aquarium)) { SizeDelta = new(800, 66) }, usable),
            Line(new PaperSwitch { isOn = true, Interactable = usable }, new PaperSwitch { Interactable = usable }, new PaperCheckBox { SizeDelta = new(520, 60), Text = longWords, isOn = true, Interactable = usable }),
            Line(new PaperSlider { SizeDelta = new(380, 48), Value = 0.4f, Interactable = usable }, new PaperBar { SizeDelta = new(380, 30), Value = 0.6f, Text = longWords, Dark = true }),
            Line(new PaperField { SizeDelta = new(380, 64), Hint = longWords, Interactable = usable }, new PaperField { SizeDelta = new(380, 64), Text = longWords, Interactable = usable }),
            Line(new SubmitButton { SizeDelta = new(380, 76), Text = longWords, Interactable = usable }, new CloseButton { Interactable = usable }, new PaperBadge { Count = 128 }),
        ],
    };

    /// <summary>
    /// The tabs are switched one by one through the indexer. The same container is returned, so the
    /// call can stand inside the Children list.
    /// </summary>
    static BrinefoldTabToggleContainer Off(BrinefoldTabToggleContainer tabs, bool usable)
    {
        for (var i = 0; i < tabs.Count; i++) tabs[i].Interactable = usable;
        return tabs;
    }

    /// <summary>
    /// Three buttons of 250 with two gaps of 24 take 798 of the 840 units, and 92 is just the
    /// height of the price buttons. A wider or taller control needs other numbers here.
    /// </summary>
    static Row Line(params UiObject[] controls) => new() { Spacing = 24, ChildAlignment = Alignment.MiddleLeft, SizeDelta = new(840, 92), Children = controls };
}

public sealed class NarrowEnglishScene() : NarrowScene("Enhancement", "Unquestionably the best harbour on this side of the sea");

/// <summary>
/// The Chinese words hold no space, so a control that breaks lines only at spaces finds no place to
/// break them.
/// </summary>
public sealed class NarrowChineseScene() : NarrowScene("强化所有装备", "毫无疑问这是大海这一侧最好的一座港口了船长");
