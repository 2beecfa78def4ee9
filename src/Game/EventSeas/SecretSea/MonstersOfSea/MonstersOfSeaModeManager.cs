/*
 * Runs a trip against the chosen monster. The base class counts the blows, saves the record and
 * owes the reward; this class says which fish comes, where it appears and how strong it is, all
 * from the view model's SelectedCellModel. The monster has to be chosen before the trip begins.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.SecretSea.MonstersOfSea;

/// <summary>A minute with one of the great monsters.</summary>
public sealed class MonstersOfSeaModeManager : SecretSeaDamageModeManagerBase
{
    [Inject] readonly SecretSeaMonstersOfSeaViewModel _monstersOfSeaVm = null!;

    public override GameMode Mode => GameMode.MonsterOfSea;
    protected override SecretSeaDamageViewModelBase DamageViewModel => _monstersOfSeaVm;

    protected override void Begin()
    {
        base.Begin();
        AnalyticsHelper.Log(AppEventType.Contents_MonstersOfSea_Enter);
    }

    protected override IngameFishData ChooseFish()
    {
        AudioHelper.Play(Fx.EFFECT_MEGALODON_ROAR);
        return FishGenerator.GenerateFishForFightingByGlobalIndex(_monstersOfSeaVm.SelectedCellModel.FishGlobalIndex);
    }

    public override async Task<GameFishController> CreateGameFishControllerAsync(IngameFishData fishData, Vector2 lurePoint)
    {
        var monster = await GameEnvironmentViewController.CreateGameFishController(fishData);
        // Across, it stands where big fish appear; its depth is the lure's.
        monster.WorldPosition = new(GameFishContainer.GetBigFishSpawnPoint().X, lurePoint.Y);
        return monster;
    }

    protected override FightingFishData CreateFishData(int fishIndex)
    {
        var row = _monstersOfSeaVm.SelectedCellModel.Row;
        // The bite grows with the angler's own health: at 5000 and an AttackPercentage of 3 it is
        // 5000 / 100 * 3 = 150, before GetFishAttackDamage.
        var bite = (double)(ShareData.CharacterData!.HealthSet.MaxHealth / 100) * row.AttackPercentage;
        // Attack damage and speed replace the given value, health is only converted, and the other
        // abilities pass unchanged.
        return CreateImmortal(row.Skills, (type, value) => type switch
        {
            AbilityType.AttackDamage => GetFishAttackDamage(bite, true),
            AbilityType.Health => GetFishHealth(value, true),
            AbilityType.AttackSpeed => row.AttackSpeed,
            _ => value,
        });
    }
}
