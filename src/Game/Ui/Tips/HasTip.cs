using Quellor.Engine.Objects;

namespace Quellor.Game.Ui.Tips;

/// <summary>Explains its owner while the pointer rests on it. The owner must take touches.</summary>
/// <param name="write">Called when the tip is to appear; nothing when there is nothing to explain now.</param>
/// <param name="beside">Stands to the right instead of above or below, where the tip would cover what it speaks of.</param>
public sealed class HasTip(Func<Tip?> write, bool beside = false) : Component
{
    public bool IsBeside => beside;

    public Tip? Write() => write();
}
