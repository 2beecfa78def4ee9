using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>So much of a currency: a price, a reward.</summary>
public readonly record struct CurrencyVo(CurrencyType Type, BigInteger Amount);
