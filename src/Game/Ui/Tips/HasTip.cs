using Quellor.Engine.Objects;

namespace Quellor.Game.Ui.Tips;

/// <summary>Explains its owner while the pointer rests on it. The owner must take touches.</summary>
/// <param name="write">Called when the tip is to appear; nothing when there is nothing to explain now.</param>
public sealed class HasTip(Func<Tip?> write) : Component
{
    public Tip? Write() => write();
}
