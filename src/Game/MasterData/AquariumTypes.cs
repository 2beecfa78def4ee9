namespace Quellor.Game.MasterData;

/// <summary>What an aquarium main object produces.</summary>
public enum AquariumProductType
{
    None, EnergyOfLife, Equipment, AvatarPiece,
}

/// <summary>Bonus kinds of aquarium sub-objects.</summary>
public enum AquariumAbilityType
{
    None, IncreaseObtainAmount, DecreaseProductDuration, AdditionalProb, AdditionalAmountByProb,
    IncreaseLimitAmount, AvatarPiece,
}
