namespace Quellor.Art.Market;

/// <summary>The bottles of one kind of draw: the colour of their glass, and what is drawn on the letters in them.</summary>
public sealed record BottleGlass(SKColor Color, Icon Sign)
{
    /// <summary>Rods, reels, lures, relics, jewels.</summary>
    public static readonly BottleGlass[] All =
    [
        new(Tint.Hex("#8FE0D2"), GearIcons.Rods[10]), new(Tint.Hex("#FFC98A"), GearIcons.Reels[10]), new(Tint.Hex("#F9A8B8"), GearIcons.Lures[4]),
        new(Tint.Hex("#B8E08A"), ArtifactIcons.Named("Sleepy Idol")), new(Tint.Hex("#B9A8F5"), JewelIcons.All[4][3]),
    ];
}
