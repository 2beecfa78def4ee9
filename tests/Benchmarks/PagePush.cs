using Quellor.Engine.Loop;
using Quellor.Gallery;
using Quellor.Game.Fishing;
using Quellor.Game.Navigation;
using Quellor.Game.Shop;
using Quellor.Game.Start;

namespace Quellor.Benchmarks;

/// <summary>What the frame in which a view opens costs more than those around it: for its first push, and for later ones.</summary>
static class PagePush
{
    const int Rounds = 12, Rest = 40;

    public static void Run()
    {
        Push("panel-push", "Growth/Upgrades");
        Push("page-push", "Growth/Draws");
        Push("chart-push", "Fishing/Chart");
    }

    static void Push(string what, string scene)
    {
        using var surface = Measure.Canvas();
        using var loop = new GameLoop();
        loop.Screen.Resize(Measure.Width, Measure.Height);
        UiViews.Prepare();
        ShopViews.Prepare();
        FishingViews.Prepare();
        SceneShelf.Open(scene, loop);
        double Frame() => Measure.Time(() =>
        {
            loop.Step(1 / 60.0);
            loop.Screen.Draw(surface.Canvas);
        });
        double Longest(int frames) => Enumerable.Range(0, frames).Max(_ => Frame());
        double Usual(int frames) => Measure.Percentile([.. Enumerable.Range(0, frames).Select(_ => Frame())], 0.5);

        // The scene itself opens the view after half a second.
        for (var i = 0; i < 20; i++) Frame();
        var first = Longest(60);
        var view = SingleNavigation.Instance!.GetTopViewName();
        Measure.Tell(what + "-first-ms", first - Usual(Rest));
        var again = new List<double>();
        for (var i = 0; i < Rounds; i++)
        {
            NavigationHelper.Pop().Forget();
            Usual(Rest);
            // Its tree is built right away, in the frame of the press.
            var press = Measure.Time(() =>
            {
                if (view.EndsWith("Page", StringComparison.Ordinal)) NavigationHelper.PushPageAsync(view).Forget();
                else NavigationHelper.PushPopup(view);
            });
            again.Add(press + Longest(3) - Usual(Rest));
        }
        Measure.Tell(what + "-again-ms", Measure.Percentile(again, 0.5));
    }
}
