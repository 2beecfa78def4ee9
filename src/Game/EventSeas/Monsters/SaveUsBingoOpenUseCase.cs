using Quellor.Game.App;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Turns a tile of a monster's board, one that is still closed as long as there are any. The last one brings the outfit.</summary>
public sealed class SaveUsBingoOpenUseCase(SaveUsRepository repository, ICurrencyManageable purse, GetItemUseCase getItem, AvatarViewModel avatars) : IUseCase
{
    /// <returns>The place of the tile, and the outfit if it is new to the player. None when there are too few tokens.</returns>
    public (int Tile, CharacterAvatar? NewAvatar)? Execute(SaveUsBaseViewModel monster)
    {
        if (!purse.EnoughCurrency(monster.Token, SaveUsBingo.Price)) return null;

        var group = monster.ContentType;
        var board = monster.ReadBingo();
        var places = Enumerable.Range(0, board.Tiles.Count).Where(i => board.IsWhole || board.Tiles[i].OpenCounts == 0).ToList();
        var place = Util.Choice(places);
        var tile = board.Tiles[place];
        purse.VariateCurrency(monster.Token, -SaveUsBingo.Price);
        repository.UpdateBingo(group, new(tile.TableData.TileIndex, tile.OpenCounts + 1));
        getItem.Execute(new ItemBase(tile.TableData.RewardGlobalIndex, tile.TableData.RewardGlobalAmount));
        var avatar = monster.ReadBingo() is { IsWhole: true, HasObtainAvatar: false } ? Dress(group, board.Avatar) : null;
        BundleHelper.SaveToLocal(true);
        monster.StateHasChanged(false);
        return (place, avatar);
    }

    CharacterAvatar? Dress(ContentType group, CharacterAvatar? avatar)
    {
        repository.UpdateObtainAvatar(group, true);
        if (avatar is null || avatars.HasUnlockedAvatar(avatar.GlobalIndex)) return null;
        getItem.Execute(new ItemBase(avatar.GlobalIndex, 1));
        return avatar;
    }
}
