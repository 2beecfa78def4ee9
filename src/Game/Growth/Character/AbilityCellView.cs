/*
 * Fills in the generic upgrade cell for stats paid in gold: price, permission, value and purchase
 * are all passed on to CharacterViewModel, so the cell keeps no rules of its own. Its button also
 * listens for the tutorial indicator that belongs to its ability.
 */
using System.Numerics;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Views.Indicators;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat raised with gold, with what the angler has of it.</summary>
public sealed class AbilityCellView : UpgradeCellView
{
    readonly NormalAbilityUpgradeModel _model;

    public AbilityCellView(NormalAbilityUpgradeModel model, CharacterViewModel character) : base(model, character, CurrencyType.Gold)
    {
        _model = model;
        EnhanceButton.Add(new TutorialIndicatorListener(20, TutorialHelper.ConvertToTutorialIndicatorType(model.AbilityType)));
    }

    protected override double Price => Character.RequirePriceForNormalUpgrade(_model);
    protected override bool CanBuy => Character.CanNormalAbilityLevelUp(_model);

    protected override BigInteger ValueAt(int level) => Character.GetNormalUpgradeValue(_model, level);

    /// <summary>
    /// With true, EnhanceAbilityMsg is published after a successful purchase.
    /// </summary>
    protected override void Buy() => Character.NormalAbilityLevelUp(_model, true);
}
