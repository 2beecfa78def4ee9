/*
 * Sets up a playable scene and sails to one of the secret seas without anybody pressing a button.
 * Build gives the angler attack, health and armour, then starts SetSailAsync, which waits two
 * seconds and hands the sea found by Mode to the voyage. Derived scenes choose another sea, an
 * attack to suit it, or another moment for the picture.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Fishing;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Gallery.EventSeas;

/// <summary>A trip to a secret sea, with an angler who is up to it. The first cast is at about 14 s; the minute ends at about 72 s.</summary>
public class FisheryTripScene : PlayScene
{
    public override double ShootAt => 42;

    protected virtual GameMode Mode => GameMode.GoldenFishery;
    protected virtual double Attack => 900;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        var abilities = Game.Get<ICharacterAbilityManager>().GetAbilities();
        // Attack is a double so that derived scenes can override it simply; the conversion to
        // BigInteger drops any fraction.
        abilities.SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.EnemyBase, new BigInteger(Attack), AbilityRefType.Number);
        abilities.SetStaticAbilityValue(AbilityType.Health, AbilityAllocator.EnemyBase, 90_000, AbilityRefType.Number);
        // Both kinds of fish damage are lowered alike, so the angler is protected whether a boss
        // or a normal fish strikes.
        foreach (var armour in (AbilityType[])[AbilityType.DecreaseBossFishDamagePercent, AbilityType.DecreaseNormalFishDamagePercent])
            abilities.SetStaticAbilityValue(armour, AbilityAllocator.EnemyBase, 8000, AbilityRefType.Number);
        // Not awaited, since Build must return for the loop to go on and let the delay pass.
        SetSailAsync().Forget();
    }

    async Task SetSailAsync()
    {
        await Frame.Delay(2);
        // Mode must name a sea that SecretSeas knows; the lookup can give null, and the
        // exclamation mark only quiets the compiler.
        await SecretSeaVoyage.SetSailAsync(Game.Scene, Game.Get<SecretSeas>().Of(Mode)!);
    }
}

/// <summary>The last seconds.</summary>
public sealed class ContestTripScene : FisheryTripScene
{
    public override double ShootAt => 66;
    protected override GameMode Mode => GameMode.FishingContest;
    protected override double Attack => 40;
}

public sealed class RulerTripScene : FisheryTripScene
{
    protected override GameMode Mode => GameMode.ConquerorOfSea;
    protected override double Attack => 60_000;
}

public sealed class MonstersTripScene : FisheryTripScene
{
    protected override GameMode Mode => GameMode.MonsterOfSea;
    protected override double Attack => 60_000;
}

/// <summary>The ticket is clipped on the curtain.</summary>
public sealed class SettingOutScene : FisheryTripScene
{
    /// <summary>
    /// Early enough to fall in the crossing, about two seconds after the voyage is started.
    /// </summary>
    public override double ShootAt => 3.9;
}
