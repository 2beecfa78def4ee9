/*
 * Lays out catch banners and toasts at four places over the sea. Each call of Put stacks the given
 * drawings in one News object, which runs them on a clock of its own. That clock starts again
 * every four seconds, so the animations can be watched repeatedly in the browser.
 */
using Quellor.Art.Effects.Screen;
using Quellor.Art.Fish;
using Quellor.Art.Gear;
using Quellor.Art.Icons;
using Quellor.Art.Maps;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Gallery.Fishing;

/// <summary>What is said of a catch: its card, and below that the news, as they stand over the sea.</summary>
public sealed class NewsScene : GalleryScene
{
    public override double ShootAt => 2;

    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        var fish = FishCatalog.Named("Domino Butter");
        (Icon, string)[] rewards = [(CurrencyIcons.Gold, "+472"), (RewardIcons.Experience, "+640"), (PurseIcons.All[2].Icon, "+3"), (PurseIcons.All[3].Icon, "+16")];
        var catches = new Landing(fish, "Domino Butter", "0.84 kg") { New = "New!", Rewards = rewards };
        Put(0, 0, new LandingBanner(catches).Draw, new RareFishToast(fish, "Domino Butter", "Caught a rare one!").Draw);
        // The copy clears New and sets Record, while the next one keeps "New!" and the same
        // rewards.
        Put(-330, 400, new LandingBanner(catches with { Fish = fish.Elder, IsBoss = true, New = "", Record = "New record!" }).Draw, new LevelUpToast(24, "LEVEL", "UP").Draw);
        Put(560, 400, new LandingBanner(catches with { IsBoss = true, Fish = fish.Elder }).Draw);
        Put(560, 200, new LandingBanner(new Landing(null, "Time ran out", "More Attack lands it sooner")).Draw);

        // Larger y stands lower, hence the changed sign.
        void Put(float x, float y, params Action<SKCanvas, float>[] news) => root.AddChild(new News(news) { Anchor = Anchor.Fill, AnchoredPosition = new(x, -y) });
    }

    sealed class News(Action<SKCanvas, float>[] parts) : UiObject
    {
        readonly double _since = GameLoop.Current.Clock.Time;

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            // Seconds since creation, wrapped at 4: after 5.5 the drawings are at 1.5 again.
            var time = (float)(GameLoop.Current.Clock.Time - _since) % 4;
            // The shift adds up, so the third drawing would stand 352 lower.
            for (var i = 0; i < parts.Length; i++, canvas.Translate(0, 176)) parts[i](canvas, time);
        }
    }
}
