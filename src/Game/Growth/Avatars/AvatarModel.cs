/*
 * Joins a row of the outfit table with the player's state for it and makes the texts that screens
 * show. Setting the state neither saves it nor grants an ability; the use cases do both.
 * GetSourceDesc has three answers: the bingo for rows that don't point to the shop, a price when
 * the first shop product containing the outfit costs Vesko coins, and a general text otherwise.
 */
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Growth.Avatars;

/// <summary>An outfit of the angler.</summary>
public sealed class AvatarModel(CharacterAvatar row, AvatarState avatarState) : IGetSprite, IGetName
{
    public CharacterAvatar TableData => row;
    public AvatarState AvatarState { get; set; } = avatarState;

    public int Index => row.Index;
    public int GlobalIndex => row.GlobalIndex;
    /// <summary>
    /// Any state but None counts, so the outfit being worn is owned as well.
    /// </summary>
    public bool IsOwned => AvatarState != AvatarState.None;

    /// <summary>All that it does, for those who don't own it yet.</summary>
    public string GetEffectsDesc => LocalizeHelper.FromDescription("DESC_AVATAR_EFFECTS", GetEquipDesc, GetOwnDesc);

    public Icon? GetSprite => Pictures.Find(row.IconName);
    public string GetName => LocalizeHelper.FromName(row.NameIndex);
    public string GetOwnDesc => Describe(row.OwnAbilityType, row.OwnAbilityAmount, row.OwnAbilityRefType);
    public string GetEquipDesc => Describe(row.EquipAbilityType, row.EquipAbilityAmount, row.EquipAbilityRefType);

    /// <summary>How one comes by it.</summary>
    public string GetSourceDesc => row.ShortcutContentType != ContentType.Shop ? LocalizeHelper.FromDescription("DESC_AVATAR_SOURCE_BINGO")
        : MasterData.Shop.Manager.GetItems().FirstOrDefault(product => product.ProductIndexes.Contains(row.GlobalIndex)) is { CurrencyTypeForPurchase: CurrencyType.VeskoCoin } offer
        ? LocalizeHelper.FromDescription("DESC_AVATAR_SOURCE_PRICE", offer.Price.ToPriceString())
        : LocalizeHelper.FromDescription("DESC_AVATAR_SOURCE");

    /// <summary>
    /// Shared by the texts for owning and wearing. A row may lack either ability, and then a
    /// sentence says so in place of a value.
    /// </summary>
    static string Describe(AbilityType type, int amount, AbilityRefType refType) => type == AbilityType.None
        ? LocalizeHelper.FromDescription("DESC_THERE_IS_NO_ABILITY")
        : TableExtension.GetAbility(type).ToAbilityString(new AbilityData(type, amount, refType));
}
