using Quellor.Art.Icons;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>The face that somebody shows to others.</summary>
public static class OutfitPicture
{
    const int First = 9000;

    /// <param name="avatar">Global index, or the place among the outfits. Somebody may wear what this version doesn't know.</param>
    public static Icon Of(int avatar)
    {
        if (avatar < First) avatar += First;
        var row = CharacterAvatar.Manager.FirstOrDefault(row => row.GlobalIndex == avatar) ?? CharacterAvatar.Manager.First();
        return Pictures.Find(row.IconName)!;
    }
}
