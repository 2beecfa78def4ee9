/*
 * Sells one level of an upgrade for gold. Execute asks the character whether one more level is
 * allowed, takes the price its caller worked out, and hands over to Raise, which GMExecute also
 * uses to jump to the highest level unpaid.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Character;

/// <summary>Buys a level with gold.</summary>
public sealed class NormalAbilityUpgradeUseCase(
    CharacterNormalUpgradeRepository repository, ItemViewModel items, ITrackingManageable tracking) : IUseCase
{
    public bool Execute(CharacterData character, NormalAbilityUpgradeModel model, double price)
    {
        if (!character.CanNormalUpgradeLevelUp(model.AbilityType, 1)) return false;

        items.VariateCurrency(CurrencyType.Gold, -price);
        Raise(model, model.Level + 1);
        return true;
    }

    /// <summary>For developers: everything at once, for free.</summary>
    public void GMExecute(CharacterData character, NormalAbilityUpgradeModel model) => Raise(model, model.MaxLevel);

    /// <summary>
    /// Sets the level in memory and in the save together, so both must change here; the tracking
    /// count grows by 1 per call, however many levels were jumped.
    /// </summary>
    void Raise(NormalAbilityUpgradeModel model, int level)
    {
        model.Level = level;
        // The save counts from 0 and the model from 1, so Index 1 is written at position 0.
        repository.Update(model.Index - 1, level);
        tracking.AddBehaviourValue(TrackingType.NormalAbilityUpgrade, $"{model.Index}", 1);
    }
}
