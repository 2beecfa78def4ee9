namespace Quellor.LocalServer.Data;

/// <summary>What the server gives away or shows, by the indexes that the game's tables have for it.</summary>
static class GameItem
{
    public const int StarCoins = 5000, SeaEnergy = 5006, TicketForTenBottles = 5011, PaperBoats = 5017;

    /// <summary>Indexes of outfits follow each other.</summary>
    public const int FirstOutfit = 9000, Outfits = 12;
}
