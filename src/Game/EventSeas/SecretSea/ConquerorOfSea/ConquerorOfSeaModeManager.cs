/*
 * Runs the trip against a fish that cannot be caught, where the damage dealt is the score. Begin
 * logs the entry, ChooseFish roars and generates a boss, and CreateFishData gives it its attacks
 * and strength. When the trip finishes, the view model's total damage goes to the league, if there
 * is one.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;

/// <summary>The ruler can't be caught; it can only be impressed.</summary>
public sealed class ConquerorOfSeaModeManager : SecretSeaDamageModeManagerBase
{
    const int Roar = 8031, LeagueBoard = 1000;

    [Inject] readonly SecretSeaConquerorOfSeaViewModel _conquerorOfSeaVm = null!;

    /// <summary>
    /// Stays null when no league is bound, and the report is then skipped.
    /// </summary>
    [Inject(Optional = true)] readonly ILeagueReport? _league = null;

    public override GameMode Mode => GameMode.ConquerorOfSea;
    protected override SecretSeaDamageViewModelBase DamageViewModel => _conquerorOfSeaVm;

    protected override void Begin()
    {
        base.Begin();
        AnalyticsHelper.Log(AppEventType.Contents_RulerOfTheSea_Enter);
    }

    protected override IngameFishData ChooseFish()
    {
        AudioHelper.Play(Fx.EFFECT_MEGALODON_ROAR);
        return FishGenerator.Generate(MapIndex, isBossFish: true);
    }

    /// <summary>Here, not with the result: whoever closes the window has dealt the damage too.</summary>
    protected override void OnFinish()
    {
        base.OnFinish();
        // Forget lets the trip end without waiting for the report.
        _league?.ReportAsync((double)_conquerorOfSeaVm.CumulativeDamage, -1, LeagueBoard).Forget();
    }

    protected override FightingFishData CreateFishData(int fishIndex)
    {
        // The bite is measured by the player's own health, not by the fish's table value: with
        // 5000 health one percent is 50, and a percentage of 20 would make it 1000 before
        // GetFishAttackDamage. Health and the other abilities still start from the table value.
        var bite = (double)(ShareData.CharacterData!.HealthSet.MaxHealth / 100) * Constants.SECRET_SEA_CONQUEROR_OF_SEA_ATTACK_PERCENTAGE;
        return CreateImmortal([GetFishBasicAttackGlobalIndex(fishIndex), Roar], (type, value) => type switch
        {
            AbilityType.AttackDamage => GetFishAttackDamage(bite, true),
            AbilityType.Health => GetFishHealth(value, true),
            _ => value,
        });
    }
}
