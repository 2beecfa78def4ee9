using System.Numerics;

namespace Quellor.Game.Fishing.Modes;

/// <summary>What somebody beside the fishing adds to every catch.</summary>
public interface ICatchBonus
{
    BigInteger EnergyOfLife { get; }
}
