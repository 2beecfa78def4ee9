using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Gallery;

/// <summary>
/// One control or view on show. Every class derived from this is found by itself: it stands in the browser, runs in the tests
/// without a display, and can be written as a picture.
/// </summary>
public abstract class GalleryScene
{
    /// <summary>Feature, a slash, and what is shown: "Ui/Buttons".</summary>
    public virtual string Name => $"{GetType().Namespace!.Split('.')[^1]}/{GetType().Name.Replace("Scene", "")}";

    /// <summary>Seconds after which the picture is taken.</summary>
    public virtual double ShootAt => 1;

    /// <summary>Shows how the game bears a fault: errors in the log are part of it.</summary>
    public virtual bool HoldsFaults => false;

    /// <summary>Puts the scene on the stage, below a root that fills the screen.</summary>
    public abstract void Build(UiObject root, GameLoop loop);
}
