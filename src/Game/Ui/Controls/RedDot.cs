using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>What a red dot stands for; the first kinds go before the later ones.</summary>
public enum DotKind
{
    /// <summary>Behind a menu that the player has just unfolded.</summary>
    Unfolded,
    Present,
    Growth,
    Place,
    Helper,
}

/// <summary>
/// A red dot at the edges of the game. Many would say nothing, so only the three that matter most are seen; the next one comes up
/// when the player has looked after one of them.
/// </summary>
public sealed class RedDot(DotKind kind) : Component
{
    const int Most = 3;

    /// <summary>Those that are asked for and not hidden, the most important first.</summary>
    static readonly List<RedDot> Waiting = [];

    bool _isWanted;

    DotKind Kind => kind;

    public bool IsSeen { get; private set; }

    /// <summary>There is something to look at.</summary>
    public bool IsWanted
    {
        get => _isWanted;
        set
        {
            if (_isWanted == value) return;
            _isWanted = value;
            if (IsActiveAndEnabled) Queue(value);
        }
    }

    protected override void OnEnabled() => Queue(_isWanted);

    protected override void OnDisabled() => Queue(false);

    void Queue(bool waits)
    {
        if (Waiting.Contains(this) == waits) return;
        if (waits)
        {
            var place = Waiting.FindIndex(other => other.Kind > kind);
            Waiting.Insert(place < 0 ? Waiting.Count : place, this);
        }
        else
        {
            Waiting.Remove(this);
            See(false);
        }
        for (var i = 0; i < Waiting.Count; i++) Waiting[i].See(i < Most);
    }

    void See(bool isSeen)
    {
        if (IsSeen == isSeen) return;
        IsSeen = isSeen;
        if (Owner is Painted painted) painted.Refresh();
    }
}
