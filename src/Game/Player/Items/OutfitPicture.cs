using Quellor.Art.Icons;
using Quellor.Art.Outfits;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Items;

/// <summary>What somebody shows to others: a face, and the clothes that go with it. They may wear what this version doesn't know.</summary>
public static class OutfitPicture
{
    const int First = 9000;

    /// <param name="avatar">Global index, or the place among the outfits.</param>
    public static Icon Of(int avatar) => Pictures.Find(Find(avatar).IconName)!;

    public static Outfit ClothesOf(int avatar) => Outfit.Named(Find(avatar).ObjectNameIndex) ?? Outfit.HarbourDay;

    static CharacterAvatar Find(int avatar)
    {
        if (avatar < First) avatar += First;
        return CharacterAvatar.Manager.FirstOrDefault(row => row.GlobalIndex == avatar) ?? CharacterAvatar.Manager.First();
    }
}
