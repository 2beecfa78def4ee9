/*
 * Draws new bonuses for the open, unlocked slots of the selected preset and takes the price. A
 * short purse returns false before anything is drawn or changed. Otherwise one set of drawn values
 * goes to both the view model and the repository, with the payment between them.
 */
using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Licence;

/// <summary>Draws the bonuses of all slots that aren't kept.</summary>
public sealed class LicenceResetUseCase(
    LicenceViewModel licence, ILicenceRepository repository, ICurrencyManageable purse, ITrackingManageable tracking) : IUseCase
{
    public bool Execute()
    {
        var (currency, amount) = licence.GetResetCost();
        Log.Debug("LicenceResetUseCase", $"Cost : {currency}, {amount}");
        if (!purse.EnoughCurrency(currency, amount)) return false;

        // ToArray makes the random draws happen once. A lazy query would draw again at each
        // reading, and the view model and the repository could end up with different bonuses.
        var values = licence.GetGradeSlots().Where(slot => slot is { Opened: true, Locked: false }).Select(slot =>
        {
            var (grade, ability, value) = LicenceAbility.Manager.GenerateRandomAbility(isDefaultGrade: false);
            return new LicenceGradeSlotResetDto.ResetValue(slot.LicenceGrade, ability, grade, value);
        }).ToArray();
        var dto = new LicenceGradeSlotResetDto(licence.SelectedPresetIndex, values);
        licence.ResetGradeSlots(dto);
        purse.VariateCurrency(currency, -amount);
        repository.ResetGradeSlots(dto);
        tracking.AddBehaviourValue(TrackingType.RefreshLicense, CustomIdentifierType.None, 1);
        return true;
    }
}
