namespace Quellor.Engine.Motion;

/// <param name="Seconds">Length of one round.</param>
/// <param name="Loops">Goes round until another state is played; else it ends in <paramref name="Next"/> or on its last pose.</param>
/// <param name="Next">The state that follows by itself.</param>
public sealed record AnimationClip(string Name, double Seconds, bool Loops = false, string? Next = null)
{
    /// <summary>What the clip calls out, and when, in the order of time.</summary>
    public IReadOnlyList<(double At, string Key)> Events { get; init; } = [];
}
