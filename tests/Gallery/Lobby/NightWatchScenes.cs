/*
 * Shows the power-saving view with made-up battery and earnings readings. Build sets the language,
 * replaces the readings, puts the view under a new navigation's system group and only then makes
 * it visible.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.NightWatch;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Lobby;

public class NightWatchScene : GalleryScene
{
    public override double ShootAt => 3;

    protected virtual string Language => "en";
    protected virtual (float, bool) Battery => (0.64f, true);

    public override void Build(UiObject root, GameLoop loop)
    {
        SceneShelf.Speak(Language);
        var watch = new SavePowerModeController();
        // Reads the virtual property at each call, so a derived scene changes the reading by
        // overriding Battery alone.
        watch.Signs.Battery = () => Battery;
        watch.Signs.Earned = static () => (1.86e6, 318);
        loop.Stage.Add(new SingleNavigation()).SystemViewGroup.AddChild(watch);
        NavigationHelper.VisibleSavePower(true);
    }
}

public sealed class NightWatchLowBatteryScene : NightWatchScene
{
    protected override string Language => "zh";
    protected override (float, bool) Battery => (0.12f, false);
}
