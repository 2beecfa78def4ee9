using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>A monster's board as it lies now.</summary>
public sealed class SaveUsBingo(ContentType monster, SaveUsBingoDao board)
{
    /// <summary>Tokens for one tile.</summary>
    public const int Price = 100;

    public IReadOnlyList<SaveUsBingoAreaDao> Tiles => board.AreaDaos;
    public int OpenTiles => board.AreaDaos.Count(tile => tile.OpenCounts > 0);
    public bool IsWhole => OpenTiles == Tiles.Count;
    public bool HasObtainAvatar => board.HasObtainAvatar;

    /// <summary>The outfit for all tiles.</summary>
    public CharacterAvatar? Avatar => CharacterAvatar.Manager.FirstOrDefault(row => row.ShortcutContentType == monster);
}
