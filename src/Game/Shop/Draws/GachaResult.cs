namespace Quellor.Game.Shop.Draws;

/// <summary>What a draw brought.</summary>
/// <param name="IsNew">The first of its kind.</param>
public readonly record struct GachaResult(int ItemGlobalIndex, double Amount, bool IsNew);
