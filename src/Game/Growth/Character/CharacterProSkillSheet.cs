/*
 * Supplies the shared upgrade sheet with a cell for each professional skill and puts energy of the
 * sea first among the currencies in the status bar.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Character;

/// <summary>What the energy of the sea buys.</summary>
public sealed class CharacterProSkillSheet : UpgradeSheet
{
    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowCurrencyTypes = [CurrencyType.EnergyOfSea, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    protected override IEnumerable<UpgradeCellView> MakeCells() =>
        CharacterViewModel.SetProfessionalSkillCellViewData().Select(model => new ProSkillCellView(model, CharacterViewModel));
}
