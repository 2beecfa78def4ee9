/*
 * Puts the common controls on one titled panel, so that their looks and reactions can be tried
 * together. Build makes one tree: a background, the panel, a close button and a column of rows
 * made by Line. Most handlers report through Tell, which writes into the label at the foot of the
 * column. The slider is different, as it drives the progress bar beside it.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Ui;

public sealed class ControlsScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new Picture((canvas, area) => canvas.Clear(Tint.Hex("#B4DAD2"))) { Anchor = Anchor.Fill, Bleed = 0 });
        // Created ahead of the tree because Tell captures it and the controls' handlers call Tell.
        // It joins the column as its last child.
        var told = new Label("Press, slide, write: this line tells what happened.") { Color = Theme.InkSoft };
        void Tell(string what) => told.Text = what;
        // Kept in a variable so that the slider's handler can reach it. It shows its own starting
        // value of 0.6 until the slider is moved.
        var bar = new PaperBar { SizeDelta = new(380, 30), Value = 0.6f, Text = "6 / 10", Dark = true };
        var stars = new RatingBarController { SizeDelta = new(220, 44) };
        // The rating is set by a call, not in the initializer, so the stars need a variable before
        // they can take their place in the row.
        stars.SetValue(4);
        // The panel picture comes first among the children, so the close button and the column lie
        // over it. The large second number in the column's padding keeps the rows clear of the
        // title. The controls made with Interactable = false have no handler, while the price
        // button that is not affordable has one, with a message of its own.
        root.AddChild(new UiObject
        {
            Anchor = Anchor.Center, SizeDelta = new(1500, 960),
            Children =
            [
                new Picture((canvas, area) => Panel.Titled(canvas, area, "Controls", close: false)) { Anchor = Anchor.Fill, Bleed = 60 },
                new CloseButton { Anchor = Anchor.TopRight, AnchoredPosition = new(-14, -10), Click = () => Tell("Close") },
                new Column
                {
                    Anchor = Anchor.Fill, Padding = new(48, 130, 48, 40), Spacing = 22, Stretches = true,
                    Children =
                    [
                        Line(
                            new PaperButton { SizeDelta = new(240, 76), Text = "Main", Click = () => Tell("Main") },
                            new PaperButton { SizeDelta = new(240, 76), Text = "Buy", Kind = ButtonKind.Buy, Icon = CurrencyIcons.Gold, Click = () => Tell("Buy") },
                            new PaperButton { SizeDelta = new(240, 76), Text = "Calm", Kind = ButtonKind.Calm, Click = () => Tell("Calm") },
                            new PaperButton { SizeDelta = new(240, 76), Text = "Quiet", Kind = ButtonKind.Quiet, Click = () => Tell("Quiet") },
                            new PaperButton { SizeDelta = new(240, 76), Text = "Disabled", Interactable = false }),
                        Line(
                            new PaperPriceButton { SizeDelta = new(240, 92), Text = "Upgrade", Price = "1,250", Icon = CurrencyIcons.Gold, Click = () => Tell("Upgrade") },
                            new PaperPriceButton { SizeDelta = new(240, 92), Text = "Upgrade", Price = "99.5K", Icon = CurrencyIcons.StarCoin, Affordable = false, Click = () => Tell("Not enough star coins") },
                            new RoundButton { SizeDelta = new(76, 76), Icon = SystemIcons.Sound, Click = () => Tell("Sound") },
                            new RoundButton { SizeDelta = new(76, 76), Icon = SystemIcons.Trophy, Click = () => Tell("Trophy") },
                            new UiObject
                            {
                                SizeDelta = new(76, 76),
                                Children =
                                [
                                    new RoundButton { Anchor = Anchor.Fill, Icon = SystemIcons.News, Click = () => Tell("News") },
                                    new PaperBadge { Anchor = Anchor.TopRight, Count = 7 },
                                ],
                            }),
                        Line(
                            new BrinefoldTabToggleContainer(TabLook.Strip, "Gear", "Relics", "Outfits") { SizeDelta = new(560, 58), Changed = i => Tell($"Tab {i}") },
                            new BrinefoldTabToggleContainer(TabLook.Choice, "30", "60", "120") { SizeDelta = new(330, 58), Changed = i => Tell($"Choice {i}") }),
                        Line(new BrinefoldTabToggleContainer(("Rod", GearIcon(0)), ("Reel", GearIcon(1)), ("Lure", GearIcon(2))) { SizeDelta = new(720, 66), Changed = i => Tell($"Picture {i}") }),
                        Line(
                            new PaperSwitch { isOn = true, onValueChanged = on => Tell($"Switch {on}") },
                            new PaperSwitch { onValueChanged = on => Tell($"Switch {on}") },
                            new PaperSwitch { Interactable = false },
                            new PaperCheckBox { SizeDelta = new(520, 60), Text = "I have read *the rules* of the harbour", onValueChanged = on => Tell($"Box {on}") }),
                        Line(
                            new PaperSlider { SizeDelta = new(380, 48), Value = 0.4f, ValueChanged = to =>
                            {
                                // The bar gets the exact value and only its text is rounded: at
                                // 0.46 it is filled to 46 percent and reads "5 / 10".
                                bar.Value = to;
                                // The slider's 0 to 1 is told in tenths, in the same form as the
                                // bar's starting text.
                                bar.Text = $"{to * 10:0} / 10";
                            } },
                            bar, new PaperBar { SizeDelta = new(320, 26), Value = 0.4f, Color = Theme.Honey }, stars),
                        Line(
                            new PaperField { SizeDelta = new(480, 64), Hint = "Name of your ship", MaxLength = 16, TextChanged = text => Tell($"Writing: {text}") },
                            new PaperField { SizeDelta = new(480, 64), Text = "海风 Nordwind", IsWrong = true }),
                        told,
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// The index goes straight into the list of ability icons, without a check of its range. The
    /// tabs use 0 to 2, so the list needs at least three entries.
    /// </summary>
    static Icon GearIcon(int index) => AbilityIcons.All[index].Icon;

    /// <summary>
    /// The width of 0 leaves it to the stretching column to set the row's width, and 92 is the
    /// height of the tallest controls, the price buttons. Controls keep their own widths, so a row
    /// must fit by itself: the one with the slider takes 380 + 380 + 320 + 220 and three gaps of
    /// 24, which is 1372 of the 1404 inside the padding.
    /// </summary>
    static Row Line(params UiObject[] controls) => new() { Spacing = 24, ChildAlignment = Alignment.MiddleLeft, SizeDelta = new(0, 92), Children = controls };
}
