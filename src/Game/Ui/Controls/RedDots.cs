using Quellor.Engine.Loop;

namespace Quellor.Game.Ui.Controls;

/// <summary>Why a red dot would like to be seen, the least important first.</summary>
public enum DotRank
{
    /// <summary>Something that could be done at any time.</summary>
    Invitation,
    /// <summary>Something waits behind a door.</summary>
    Door,
    /// <summary>A present that only wants to be taken.</summary>
    Present,
    /// <summary>The way on in the screen that the player has just opened.</summary>
    Here,
    /// <summary>A present in that screen.</summary>
    PresentHere,
}

/// <summary>
/// Keeps red dots few, so that each still says something: of all that would like to be seen, the three that matter most are.
/// Whoever is drawn asks in every frame, and is answered by what was asked in the one before.
/// </summary>
public static class RedDots
{
    public const int Most = 3;

    static (object? Asker, DotRank Rank)[] _shown = new (object?, DotRank)[Most], _asking = new (object?, DotRank)[Most];
    static (GameLoop? Loop, long Number) _frame;

    public static bool MayShow(object asker, DotRank rank)
    {
        var loop = GameLoop.Current;
        if (_frame != (loop, loop.Clock.Frame))
        {
            _frame = (loop, loop.Clock.Frame);
            (_shown, _asking) = (_asking, _shown);
            Array.Clear(_asking);
        }
        Ask(asker, rank);
        return Has(_shown, asker);
    }

    /// <summary>Among equals the first one drawn keeps its place.</summary>
    static void Ask(object asker, DotRank rank)
    {
        if (Has(_asking, asker)) return;
        var place = 0;
        while (place < Most && _asking[place].Asker is not null && _asking[place].Rank >= rank) place++;
        if (place == Most) return;
        for (var i = Most - 1; i > place; i--) _asking[i] = _asking[i - 1];
        _asking[place] = (asker, rank);
    }

    static bool Has((object? Asker, DotRank Rank)[] dots, object asker)
    {
        foreach (var dot in dots)
            if (dot.Asker == asker) return true;
        return false;
    }
}
