using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Constellations;

/// <summary>How many stars hold a kind of jewel, and what these give together.</summary>
public readonly record struct ConstellationInSlotModel(ConstellationJewelry Jewelry, int Amount, BigInteger AbilityAmount)
{
    public AbilityData AbilityData => new(Jewelry.OnSlotAbilityType, AbilityAmount, Jewelry.OnSlotAbilityRefType);
}

/// <summary>The same for all grades of a cut.</summary>
public sealed record ConstellationJewelryGroupCellModel(int GroupIndex, IReadOnlyList<ConstellationInSlotModel> InslotJewelryModels)
{
    public AbilityData AbilityData => InslotJewelryModels[0].AbilityData with { AbilityValue = InslotJewelryModels.Select(kind => kind.AbilityAmount).Sum() };
}
