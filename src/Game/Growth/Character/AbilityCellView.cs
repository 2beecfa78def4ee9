using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat raised with gold, with what the angler has of it.</summary>
public sealed class AbilityCellView(NormalAbilityUpgradeModel model, CharacterViewModel character) : UpgradeCellView(model, character, CurrencyType.Gold)
{
    protected override double Price => Character.RequirePriceForNormalUpgrade(model);
    protected override bool CanBuy => Character.CanNormalAbilityLevelUp(model);

    protected override BigInteger ValueAt(int level) => Character.GetNormalUpgradeValue(model, level);

    protected override void Buy() => Character.NormalAbilityLevelUp(model, true);
}
