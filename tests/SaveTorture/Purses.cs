using Quellor.Game.Storage;

namespace Quellor.SaveTorture;

/// <summary>Coins only ever move from one purse to another, so any mixture of two saves shows in their sum.</summary>
public abstract class Purse : VersionedBundle
{
    public const int StartingCoins = 1000;

    public int coins = StartingCoins;
    public string padding = "";
}

public sealed class RodBundle : Purse;

public sealed class ReelBundle : Purse;

public sealed class LureBundle : Purse;

public sealed class LineBundle : Purse;

public sealed class HookBundle : Purse;

public sealed class NetBundle : Purse;

public sealed class DeckBundle : Purse;

public sealed class MastBundle : Purse;

/// <summary>Counts the saves, so that a lost one shows too.</summary>
public sealed class LedgerBundle : VersionedBundle
{
    public long saves;
}
