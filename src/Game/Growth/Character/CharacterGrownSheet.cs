/*
 * Lists the gold upgrades and, during the tutorial, leads the player to the one being asked for.
 * Build lays the arrow module over the list, and OnPush then subscribes to the wanted indicator
 * until the sheet is popped. Each new value runs LeadTo, which finds the matching ability, shows
 * its cell and has the arrows track it.
 */
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Growth.Character;

/// <summary>What gold buys. While the tutorial asks for one of it, the list goes there.</summary>
public sealed class CharacterGrownSheet : UpgradeSheet
{
    /// <summary>
    /// Set in Build, so LeadTo can run only after that.
    /// </summary>
    AbilityUpgradeScrollerIndicatorModule _scrollerIndicator = null!;

    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowCurrencyTypes = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    protected override IReadOnlyList<UiObject> Build() => [.. base.Build(), _scrollerIndicator = new AbilityUpgradeScrollerIndicatorModule(List)];

    protected override IEnumerable<UpgradeCellView> MakeCells() =>
        CharacterViewModel.SetAbilityCellViewData().Select(model => new AbilityCellView(model, CharacterViewModel));

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        if (TutorialState.InTutorial) TutorialState.ActivatedIndicatorType.TakeUntilPopped(this).Subscribe(LeadTo);
    }

    void LeadTo(TutorialIndicatorType wanted)
    {
        // Clearing first means that None, or an indicator no ability matches, leaves no arrow from
        // the step before.
        _scrollerIndicator.Deactivate();
        if (wanted == TutorialIndicatorType.None) return;
        var ability = CharacterViewModel.SetAbilityCellViewData().FirstOrDefault(model => TutorialHelper.ConvertToTutorialIndicatorType(model.AbilityType) == wanted);
        if (ability is not null && ShowCell(ability.AbilityType) is { } cell) _scrollerIndicator.Activate(cell);
    }
}
