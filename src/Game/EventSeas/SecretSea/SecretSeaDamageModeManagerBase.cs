using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>A minute of pulling at something that won't give in. It pays at the end, by the damage.</summary>
public abstract class SecretSeaDamageModeManagerBase : SecretSeaModeManagerBase
{
    IDisposable? _blows;

    /// <summary>The fish of the first sea keep it company.</summary>
    public override int FishAppearanceMapIndex => 1;

    protected abstract SecretSeaDamageViewModelBase DamageViewModel { get; }

    protected sealed override SecretSeaViewModelBase ViewModel => DamageViewModel;

    protected override void Begin()
    {
        DamageViewModel.ClearRecords();
        AudioHelper.Play(Bgm.BGM_MAP_1003);
        _blows = MessageBrokerHelper.Receive<FightingResultMessage>()
            .Where(this, static (blow, trip) => !trip.IsOver && blow.Target == UnitType.Fish && blow.FinalDamage > 0)
            .Subscribe(blow =>
            {
                DamageViewModel.UpdateCumulativeDamage(blow.FinalDamage);
                // Like what is owed for it, it outlives a power cut.
                DamageViewModel.SaveRecord();
                Owe();
            });
    }

    public override void Dispose()
    {
        base.Dispose();
        _blows?.Dispose();
    }

    protected FightingFishData CreateImmortal(IEnumerable<int> skills, Func<AbilityType, double, double> valueOf)
    {
        var abilities = CreateFishAbilities(valueOf);
        var fish = CreateFishData(FishType.UniqueBoss, abilities, abilities[AbilityType.Health], skills);
        fish.StateManager.Add(UnitStateType.Immortality, TimeLimit, 0);
        return fish;
    }

    /// <summary>All is paid at the end, should it be caught after all.</summary>
    protected sealed override void PayCatch()
    {
    }

    protected override void OnFinish()
    {
        // Whoever never got to strike has the ticket back instead.
        if (End != EventEnd.Broken || DamageViewModel.CumulativeDamage > 0) Owe();
    }

    void Owe() => Run.Owe((int)DamageViewModel.currentReward.Type, (double)DamageViewModel.currentReward.Amount);
}
