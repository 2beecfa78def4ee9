namespace Quellor.Engine.Ui;

/// <summary>Takes every touch while something is under way. Players don't see it: to them what lies below is there already.</summary>
public sealed class TouchLock : UiObject
{
    public TouchLock() => (Anchor, TakesTouches, Active) = (Anchor.Fill, true, false);
}
