using Quellor.Art.Gear;
using Quellor.Art.Outfits;
using Quellor.Engine.Injection;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>What the angler wears and holds now, as it is drawn.</summary>
public sealed class AnglerWardrobe
{
    [Inject(Optional = true)] readonly EquipmentViewModel? _equipment = null;
    [Inject(Optional = true)] readonly AvatarViewModel? _avatars = null;

    string? _avatar;
    AnglerKit _kit = AnglerKit.Of("D");

    /// <summary>The same one until something is changed.</summary>
    public AnglerKit Kit
    {
        get
        {
            var avatar = _avatars?.CurrentEquippedAvatar?.CurrentValue?.TableData.ObjectNameIndex;
            if (avatar != _avatar) _kit = _kit with { Outfit = Dress(_avatar = avatar) };
            var (rod, reel, lure) = (Grade(EquipmentType.Rod), Grade(EquipmentType.Reel), Grade(EquipmentType.Lure));
            if ((rod, reel, lure) != (_kit.Rod, _kit.Reel, _kit.Lure)) _kit = _kit with { Rod = rod, Reel = reel, Lure = lure };
            return _kit;
        }
    }

    /// <summary>Clothes without a picture leave the present ones on.</summary>
    Outfit Dress(string? avatar) => Outfit.Named(avatar) ?? _kit.Outfit;

    int Grade(EquipmentType type) => Math.Max(0, (int)(_equipment?.EquippedEquipments[type]?.EquipmentTableData.ItemGrade ?? ItemGradeType.D));
}
