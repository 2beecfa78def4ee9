/*
 * Raises the licence to its next grade, for its price or for free. Execute checks the state, draws
 * one random ability, takes the price, and then gives the same result to the repository and the
 * view model, so the stored and the shown licence agree. When the state forbids it, a warning is
 * logged and false comes back with nothing changed.
 */
using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Licence;

/// <summary>Buys the next grade.</summary>
public sealed class LicencePromoteUseCase(
    LicenceViewModel licence, ILicenceRepository repository, ICurrencyManageable purse, ITrackingManageable tracking) : IUseCase
{
    public bool Execute(bool forFree)
    {
        var state = licence.GetNextGradeState();
        // What is free needs no full purse.
        if (state == LicenceNextGradeState.Max || !forFree && state != LicenceNextGradeState.Possible)
        {
            Log.Warning("LicencePromoteUseCase", $"资格证升级条件不符合. {state}");
            return false;
        }

        // Read once, before the licence moves on, so the price, both writes and the tracking speak
        // of the same grade.
        var next = licence.GetNextGradeDesc();
        var (abilityGrade, ability, value) = LicenceAbility.Manager.GenerateRandomAbility(isDefaultGrade: true);
        if (!forFree) purse.VariateCurrency(next.Currency, -next.Amount);
        repository.OpenGrade(new LicencePromoteDto(next.Grade, abilityGrade, ability, value));
        licence.OpenGrade(next.Grade, abilityGrade, ability, value);
        tracking.AddBehaviourValue(TrackingType.NewLicense, $"{(int)next.Grade}", 1);
        return true;
    }
}
