/*
 * Sells one level of an upgrade for the energy of the sea. Execute returns false before touching
 * the purse if the character may not rise by one level; otherwise it pays and lets Raise store the
 * result, a path GMExecute joins without paying.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Character;

/// <summary>Buys a level with the energy of the sea.</summary>
public sealed class ProSkillUpgradeUseCase(
    CharacterProSkillUpgradeRepository repository, ItemViewModel items, ITrackingManageable tracking) : IUseCase
{
    public bool Execute(CharacterData character, ProSkillUpgradeModel model, double price)
    {
        if (!character.CanProSkillLevelUp(model.AbilityType, 1)) return false;

        items.VariateCurrency(CurrencyType.EnergyOfSea, -price);
        Raise(model, model.Level + 1);
        return true;
    }

    /// <summary>For developers: everything at once, for free.</summary>
    public void GMExecute(CharacterData character, ProSkillUpgradeModel model) => Raise(model, model.MaxLevel);

    /// <summary>
    /// Takes the level to reach, not a step: Execute passes Level + 1 and GMExecute passes
    /// MaxLevel.
    /// </summary>
    void Raise(ProSkillUpgradeModel model, int level)
    {
        model.Level = level;
        // Positions in the save start at 0, so the upgrade with Index 3 is written at 2.
        repository.Update(model.Index - 1, level);
        tracking.AddBehaviourValue(TrackingType.ProskillUpgrade, $"{model.Index}", 1);
    }
}
