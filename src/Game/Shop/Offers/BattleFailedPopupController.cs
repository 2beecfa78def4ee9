/*
 * Shows the popup after a lost battle: a painted thief, a line of text and a row of buttons made
 * from Ways. A press closes the popup, waits until it is gone and then tries to open the chosen
 * content, or says in a toast why it is still locked. The picture and the buttons are painted by
 * code, so their places are worked out from the area they get.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Shop.Offers;

/// <summary>The fish has won. Three ways to be stronger next time; the one that costs nothing stands out.</summary>
public sealed class BattleFailedPopupController : BrinefoldPopupController
{
    /// <summary>
    /// The order here is the order in the row. One entry is of the Main kind, which also gives its
    /// words their light colour.
    /// </summary>
    static readonly (ContentType Content, Icon Icon, string Term, ButtonKind Kind)[] Ways =
    [
        (ContentType.Gacha, MenuIcons.Bottle, "NAME_BOTTLES", ButtonKind.Quiet), (ContentType.Shop, MenuIcons.Shop, "NAME_MARKET", ButtonKind.Quiet),
        (ContentType.Character, MenuIcons.Growth, "NAME_BATTLE_LOST_GROW", ButtonKind.Main),
    ];

    static readonly SKColor Shallow = Tint.Hex("#A8E6DC"), Deep = Tint.Hex("#2F86A0"), Water = Tint.Hex("#4FB0B4");

    /// <summary>
    /// Without it the popup can still be built; its buttons then only close it.
    /// </summary>
    [Inject(Optional = true)] readonly IContentAccess? _contents = null;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The height is the sum of its parts: picture 256, gap 18, text 40, gap 16, buttons
            // 236, which makes 566. Change one and the others have to follow.
            Title = LocalizeHelper.FromName("NAME_BATTLE_LOST"), Icon = SystemIcons.Lifebuoy, SheetWidth = PopupArt.Medium, ContentHeight = 566,
            Content =
            [
                new Picture(PaintThief) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 256) },
                new Label(LocalizeHelper.FromDescription("DESC_BATTLE_LOST"))
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -274), SizeDelta = new(0, 40),
                    Size = 27, Align = Alignment.MiddleCenter,
                },
                new Row
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 236),
                    Spacing = 18, Stretches = true,
                    Children = [.. Ways.Select(way => new WayOut(way.Icon, way.Term, way.Kind) { Grows = 1, Click = () => GoAsync(way.Content).Forget() })],
                },
            ],
        },
    ];

    async Task GoAsync(ContentType content)
    {
        OnClickClose();
        // The content must not open while this popup is still on the stack.
        await WaitForPopAsync();
        if (_contents is not null) await _contents.TryOpenContent(content, doNotAccessibleAction: () => NavigationHelper.PushToastMessage(_contents.GetLockMessage(content)));
    }

    static void PaintThief(SKCanvas canvas, SKRect area)
    {
        using var frame = Curve.Round(area, 22);
        canvas.Save();
        // Keeps waves, thief and rings within the rounded frame. Restore lifts this again before
        // the edge is drawn along the same outline.
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        Paper.Fill(canvas, frame, Shallow, Deep);
        for (var i = 0; i < 3; i++)
        {
            // Three sheets from back to front, with tops 74, 140 and 206 below the picture's edge;
            // each further one sinks the colour by another 0.12.
            var color = Water.Sink(i * 0.12f);
            using var sheet = WaveCurtain.Sheet(color, i);
            WaveCurtain.DrawSheet(canvas, sheet, color, area with { Top = area.Top + 74 + i * 66 }, 100 + i * 70);
        }
        MarketIcons.HatThief.At(canvas, area.MidX - 30, area.MidY + 26, 250);
        // Bubbles go left in steps of 24 while the factor of 1 or 2 makes them rise unevenly: 0,
        // 32, 32, 96, 64, 160. Radii repeat as 6, 9, 12.
        for (var i = 0; i < 6; i++) Brush.Ring(canvas, area.MidX - 190 - i * 24, area.MidY + 40 - i * 16 * (i % 2 + 1), 6 + i % 3 * 3, 6 + i % 3 * 3, 2.5f, Theme.Cloud.Fade(0.7f));
        canvas.Restore();
        Paper.Edge(canvas, frame, Paper.Shade.Fade(0.25f), -1, -3, 3);
    }

    sealed class WayOut : PaperButton
    {
        readonly Icon _picture;
        readonly string _term;

        public WayOut(Icon picture, string term, ButtonKind kind) => (_picture, _term, Kind) = (picture, term, kind);

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            base.Paint(canvas, area);
            // Picture and words move down by the same amount while pressed, so they stay together
            // on the paper.
            var down = Look == ButtonState.Pressed ? 4.5f : 0;
            _picture.At(canvas, area.MidX, area.MidY - 26 + down, 92);
            Words.Draw(
                canvas, LocalizeHelper.FromName(_term), new(area.Left + 10, area.Bottom - 58 + down, area.Right - 10, area.Bottom - 16 + down), 27,
                Kind == ButtonKind.Main ? Theme.Cloud : Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        }
    }
}
