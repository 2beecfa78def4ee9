/*
 * Shows what Label can do with markup, several scripts, alignment, lack of room, outlines and
 * fading. Build sets three columns side by side: running text with a link, then short lines and
 * boxed texts that do not fit, then outlined and faded words on a plate. Sheet makes the first two
 * columns and Box the narrow places. A click on the link is written into the last line of the
 * first column.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Ui;

public sealed class LabelsScene : GalleryScene
{
    /// <summary>
    /// Holds both ways to write a colour, two sprites, and a colour nested in a link. The link's id
    /// is "map", so a click on it shows "Clicked: map".
    /// </summary>
    const string Story = "The <#EB6A4E>Amber Reach</color> is calm today. Cast off, hook a <color=#2F7E82>silver herring</color> and bring home <sprite=1> 1,200 and <sprite=0> 35. <link=map><color=#2F7E82>Open the chart</color></link>";

    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new Picture((canvas, area) => canvas.Clear(Theme.Cream)) { Anchor = Anchor.Fill, Bleed = 0 });
        Label clicked = new("No link clicked yet") { Color = Theme.InkSoft };
        // Needs a variable because the event is subscribed to outside the initializer.
        var linked = new Label(Story) { Wraps = true };
        linked.LinkClicked += id => clicked.Text = $"Clicked: {id}";
        root.AddChild(new Row
        {
            Anchor = Anchor.Fill, Padding = new(60), Spacing = 40, Stretches = true,
            Children =
            [
                Sheet(new Label("Title 40") { Size = 40, Weight = Weight.Heavy }, linked,
                    new Label("昨天很平静。抛下鱼线，钓上一条<color=#EB6A4E>银鲱鱼</color>，带回<sprite=1>1,200。海面上的风很温柔。") { Wraps = true },
                    new Label("오늘은 바다가 잔잔합니다. <color=#2F7E82>은빛 청어</color>를 낚아 보세요.") { Wraps = true }, clicked),
                Sheet(new Label("Left") { Align = Alignment.MiddleLeft }, new Label("Middle") { Align = Alignment.MiddleCenter }, new Label("Right") { Align = Alignment.MiddleRight },
                    Box(new Label("A line too long for its place, so it shrinks") { Anchor = Anchor.Fill, SizeDelta = new(-36, -8), Size = 30 }),
                    Box(new Label("A line that is far too long for its place even with the smallest letters, so it ends early") { Anchor = Anchor.Fill, SizeDelta = new(-36, -8), Size = 30 }),
                    Box(new Label("Several lines in a place that is too low for all of them: the letters get smaller first, and what is left over then is cut off at the end of the last line, wherever that may be") { Anchor = Anchor.Fill, SizeDelta = new(-36, -8), Size = 30, Wraps = true }),
                    new Label("1 < 2 and <b>unknown tags</b> stay")),
                new UiObject
                {
                    Grows = 1,
                    Children =
                    [
                        new Picture((canvas, area) => Panel.Plate(canvas, area, 30)) { Anchor = Anchor.Fill },
                        new Label("1,284") { Anchor = Anchor.Top, AnchoredPosition = new(0, -80), Size = 60, Weight = Weight.Heavy, Align = Alignment.MiddleCenter, Color = Theme.Honey, Outline = Theme.Coral.Sink(0.5f), OutlineWidth = 4 },
                        new Label("Over the sea 海上") { Anchor = Anchor.Center, Size = 34, Align = Alignment.MiddleCenter, Color = Theme.Cloud, Outline = Theme.Night },
                        new Label("Half faded") { Anchor = Anchor.Bottom, AnchoredPosition = new(0, 80), Alpha = 0.5f, Align = Alignment.MiddleCenter, Color = Theme.Cloud },
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// Grows is 1 here as it is on the third column, so the three have equal claims to the width.
    /// </summary>
    static Column Sheet(params UiObject[] lines) => new() { Grows = 1, Spacing = 18, Stretches = true, Children = lines };

    /// <summary>
    /// The width of 0 is left to the stretching column. The label comes after the tray so that it
    /// is drawn over it. Callers shrink the label by 36 and 8, which leaves it 82 of the 90 in
    /// height.
    /// </summary>
    static UiObject Box(Label label) => new()
    {
        SizeDelta = new(0, 90),
        Children = [new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill }, label],
    };
}
