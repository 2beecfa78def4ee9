using Quellor.Game.MasterData;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Character;

/// <summary>What gold buys.</summary>
public sealed class CharacterGrownSheet : UpgradeSheet
{
    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowCurrencyTypes = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    protected override IEnumerable<UpgradeCellView> MakeCells() =>
        CharacterViewModel.SetAbilityCellViewData().Select(model => new AbilityCellView(model, CharacterViewModel));
}
