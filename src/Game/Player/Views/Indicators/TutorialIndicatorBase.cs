using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Player.Views.Indicators;

/// <summary>A sign on a control that shows when the tutorial asks for it.</summary>
public abstract class TutorialIndicatorBase(float radius) : Component
{
    protected readonly UiObject indicatorObj = new IndicatorLight(radius) { Active = false };

    protected IDisposable? Disposable { get; set; }

    public bool IsShown => indicatorObj.Active;

    public abstract void Activate();

    public virtual void Deactivate() => Dispose();

    /// <summary>Stops listening and hides the sign. It can be activated again.</summary>
    public virtual void Dispose()
    {
        Disposable?.Dispose();
        indicatorObj.Active = false;
    }

    protected override void OnCreated() => Owner.AddChild(indicatorObj);

    protected override void OnDestroyed() => Disposable?.Dispose();
}
