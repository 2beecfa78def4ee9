/*
 * Shows what the jar on board holds and pays it out. Build takes gold and minutes once, and Paint
 * draws them. Both answers end in Collect, the doubled one by way of AdsManager, and Collect runs
 * AquariumGetRewardUseCase and closes the popup. The sum on the sheet is for show only, because
 * the use case reads the jar again when it pays.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>The jar is emptied. Whoever has no clips to watch can double the gold just so, once for every full jar.</summary>
public sealed class AquariumGoldRewardCollectPopupController : BrinefoldPopupController
{
    const int Doubled = 2;
    /// <summary>
    /// In seconds, the time that an empty jar needs to fill.
    /// </summary>
    const double DoublingRests = AquariumViewModel.MostMinutes * Constants.AQUARIUM_GOLD_REWARD_STACKED_SECONDS;

    [Inject] readonly AquariumViewModel _aquarium = null!;
    [Inject] readonly AquariumGetRewardUseCase _getReward = null!;
    [Inject] readonly AdsManager _ads = null!;

    double _gold;
    int _minutes;

    public PaperButton collectButton { get; private set; } = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    /// <summary>
    /// With this system unlocked both the sum shown and the payment are doubled, and the button for
    /// doubling stays inactive. A jar with 500 shows 1000, and collecting pays 1000.
    /// </summary>
    static bool IsAlwaysDoubled => ConfigHelper.UnlockedGameSystem[GameSystem.RemoveAds];

    protected override IReadOnlyList<UiObject> Build()
    {
        (_gold, _minutes) = (_aquarium.GetGoldReward() * (IsAlwaysDoubled ? Doubled : 1), _aquarium.StackedCount);
        return
        [
            new PopupSheet(this)
            {
                Title = LocalizeHelper.FromName("NAME_AQUARIUM_GOLD"), Icon = ItemHelper.GetCurrencySprite(CurrencyType.Gold), SheetWidth = PopupArt.Small, ContentHeight = 408,
                Content = [new Picture(Paint) { Anchor = Anchor.Fill }],
                Answers =
                [
                    new PaperButton
                    {
                        Text = LocalizeHelper.FromName("NAME_AQUARIUM_DOUBLE"), Kind = ButtonKind.Buy, Icon = MediationHelper.HasClips ? SystemIcons.Clip : null,
                        Active = _gold > 0 && !IsAlwaysDoubled && _ads.GetRemainCoolTime(AdsType.rv_reward_aquarium_goldX2) <= 0, Click = Double,
                    },
                    collectButton = new PaperButton
                    {
                        Text = LocalizeHelper.FromName("NAME_COLLECT"), Sound = Fx.EFFECT_AQUARIUM_COLLECT,
                        Click = () => Collect(IsAlwaysDoubled ? Doubled : 1),
                    },
                ],
            },
        ];
    }

    /// <summary>
    /// The jar stays untouched until AdsManager calls back; only then does Collect empty it.
    /// </summary>
    void Double() => _ads.Show(AdsType.rv_reward_aquarium_goldX2, DoublingRests, () => Collect(Doubled));

    /// <summary>Once, however often it is asked for.</summary>
    void Collect(int multiplier)
    {
        // Has to stand before Execute: a second run would find the jar empty and still count one
        // more reward in the tracking.
        if (!CanClose) return;
        _getReward.Execute(multiplier);
        SetResult(DialogResult.Ok);
        OnClickClose();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        // Each TakeTop cuts its strip off the top of the area, so the order of these calls is the
        // layout.
        var picture = area.TakeTop(286, 20);
        using (var pane = Curve.Round(picture, 22))
        {
            using (var water = Paper.Vertical(picture.Top, picture.Bottom, TankWorld.Cabin.Depths[0], TankWorld.Cabin.Depths[1], TankWorld.Cabin.Depths[2])) Paper.Fill(canvas, pane, water);
            // Clip, shift and scale hold only until Restore; the edge is drawn after it, in the
            // coordinates of the sheet.
            canvas.Save();
            canvas.ClipPath(pane, SKClipOperation.Intersect, true);
            Brush.Glow(canvas, picture.MidX, picture.MidY, 420, Theme.Cloud.Fade(0.8f));
            // 14 rays at 25.7 degrees make a full turn, long and short by turns.
            for (var i = 0; i < 14; i++) Brush.Ray(canvas, Shine.Ray, picture.MidX, picture.MidY + 20, 520, i % 2 == 0 ? 520 : 300, i * 25.7f + 8, Theme.Honey.Lift(0.4f).Fade(0.2f));
            canvas.Translate(picture.MidX, picture.Bottom - 26);
            canvas.Scale(106);
            // Size 0 is kept for the empty jar. A single minute is lifted to at least 1, and a
            // full jar, where the division gives Sizes, is brought down to the last one, Sizes -
            // 1. It multiplies first because the division drops fractions.
            GoldPile.Paint(new Sketch(canvas), _minutes == 0 ? 0 : Math.Clamp(_minutes * GoldPile.Sizes / AquariumViewModel.MostMinutes, 1, GoldPile.Sizes - 1));
            canvas.Restore();
            Paper.Edge(canvas, pane, Paper.Shade.Fade(0.35f), -2, -4, 4);
        }
        // An empty jar gets words in place of the sum and the bar.
        if (_minutes == 0)
        {
            Words.Block(canvas, LocalizeHelper.FromDescription("DESC_AQUARIUM_EMPTY_JAR"), area with { Top = area.Top + 24 }, 28, Theme.InkSoft, align: SKTextAlign.Center);
            return;
        }
        var sum = area.TakeTop(56, 6);
        Lettering.Draw(canvas, ItemHelper.ToCurrencyString(CurrencyType.Gold, _gold), sum.MidX, sum.MidY, 54, Theme.Ink, Weight.Figures, SKTextAlign.Center);
        // Without the cast the whole-number division would leave the bar at 0 until the jar is
        // full.
        Bar.Draw(canvas, area.TakeTop(32), (float)_minutes / AquariumViewModel.MostMinutes, _aquarium.IsJarFull ? Theme.Leaf : Theme.Honey,
            text: LocalizeHelper.FromDescription("DESC_AQUARIUM_FILLED", GoldStrip.TimeOf(_minutes), GoldStrip.TimeOf(AquariumViewModel.MostMinutes)), dark: false);
    }
}
