namespace Quellor.Game.Growth.Gear;

/// <summary>Gear of which there is more after fusing than before.</summary>
public readonly record struct FusedPiece(EquipmentModel Piece, double Count);
