namespace Quellor.Engine.Ui;

/// <summary>Takes every touch while something is under way. Players don't see it: to them what lies below is there already.</summary>
public sealed class TouchLock : UiObject
{
    /// <summary>It lasts a moment: a press meanwhile counts once it is gone.</summary>
    public bool KeepsPress { get; init; }

    public TouchLock() => (Anchor, TakesTouches, Active) = (Anchor.Fill, true, false);
}
