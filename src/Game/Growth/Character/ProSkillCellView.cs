using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat raised with the energy of the sea, with what the upgrade gives.</summary>
public sealed class ProSkillCellView(ProSkillUpgradeModel model, CharacterViewModel character) : UpgradeCellView(model, character, CurrencyType.EnergyOfSea)
{
    protected override double Price => Character.RequirePriceForProSkillUpgrade(model);
    protected override bool CanBuy => Character.CanProSkillLevelUp(model);

    protected override BigInteger ValueAt(int level) => model.GetValue(level);

    protected override void Buy() => Character.ProSkillLevelUp(model);
}
