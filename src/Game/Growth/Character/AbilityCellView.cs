using System.Numerics;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat raised with gold, with what the angler has of it.</summary>
public sealed class AbilityCellView(NormalAbilityUpgradeModel model, CharacterViewModel character) : UpgradeCellView(model, character, CurrencyType.Gold)
{
    protected override double Price => Character.RequirePriceForNormalUpgrade(model);
    protected override bool CanBuy => Character.CanNormalAbilityLevelUp(model);

    protected override BigInteger ValueAt(int level) => model.GetValue(level) + Character.GetAbilities().GetAbilityValueByAllocator(
        model.AbilityType, AbilityAllocator.MainCharacterBase, model.AbilityTableData.AbilityProcType);

    protected override void Buy()
    {
        Character.NormalAbilityLevelUp(model, true);
        MessageBrokerHelper.Publish(new DailyTaskEnhanceAttrMsg(1));
    }
}
