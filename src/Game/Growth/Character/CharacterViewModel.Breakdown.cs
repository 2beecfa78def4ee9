/*
 * Splits the angler's stats by source and puts attack damage together from the parts. Base and
 * additional values are sums over two lists of allocators in the shared AbilityManager, and the
 * additional one also asks the gear, artifact and skill view models. AttackDamage then applies the
 * percentages in stages, with or without the bait buff's share.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Growth.Character;

/// <summary>Where the angler's strength comes from.</summary>
public sealed partial class CharacterViewModel
{
    /// <summary>
    /// These form the number that the percentages in AttackDamage work on. A source must stand in
    /// just one of the two lists, or it counts twice.
    /// </summary>
    static readonly AbilityAllocator[] BaseSources =
        [AbilityAllocator.MainCharacterBase, AbilityAllocator.MainCharacterNormalAbility, AbilityAllocator.Constellation];

    static readonly AbilityAllocator[] AdditionalSources =
    [
        AbilityAllocator.MainCharacterLicenseAbility, AbilityAllocator.MainCharacterOwnAvatarAbility, AbilityAllocator.MainCharacterEquipAvatarAbility,
        AbilityAllocator.MainCharacterEquipment1Hook, AbilityAllocator.MainCharacterEquipment1Reel, AbilityAllocator.MainCharacterEquipment1Rod,
        AbilityAllocator.MainCharacterProfessionalAbility, AbilityAllocator.ConstellationJewelry,
    ];

    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;

    public BigInteger GetBaseAbilityValue(AbilityType type, AbilityProcType procType) => Sum(BaseSources, type, procType);

    /// <summary>
    /// Gear, artifacts and passive skills are asked directly, since their owned values come from
    /// their own view models and not from an allocator in the list.
    /// </summary>
    public BigInteger GetAdditionalAbilityValue(AbilityType type, AbilityProcType procType) => Sum(AdditionalSources, type, procType)
        + _equipmentViewModel.GetAbilityValueInOwnedGear(type, procType)
        + _artifactViewModel.GetAbilityValueInOwnedArtifact(type, procType)
        + _characterSkillViewModel.GetAbilityValueByPassiveSkill(type, procType);

    public BigInteger GetCoinBuffAbilityValue(AbilityType type, AbilityProcType procType) =>
        GetAbilities().GetAbilityValueByAllocator(type, AbilityAllocator.MainCharacterCoinBuff, procType);

    public BigInteger GetCalculatedHealthAbility() => FormulaHelper.CalculateHealthValue(GetAbilities());

    public BigInteger GetAttackDamageBeforeApplyBaitBuff() => AttackDamage(0);

    /// <summary>
    /// Differs from the value before the buff only in the bait percentage passed in, so the two can
    /// be compared.
    /// </summary>
    public BigInteger GetAttackDamageAfterApplyBaitBuff() => AttackDamage(GetTotalAbilityValue(AbilityType.BaitAttackDamagePercent));

    BigInteger AttackDamage(BigInteger baitPercent)
    {
        var damage = GetBaseAbilityValue(AbilityType.AttackDamage, AbilityProcType.NumberPercent);
        // Bait joins the other additional percentages before they are applied: 50 and 20 go in as
        // a single 70. The coin buff and the final percentage follow as steps of their own, each
        // working on the result so far.
        damage = FormulaHelper.AddNumberAndPercentValue(damage, GetAdditionalAbilityValue(AbilityType.AttackDamage, AbilityProcType.PercentOnly) + baitPercent);
        damage = FormulaHelper.AddNumberAndPercentValue(damage, GetCoinBuffAbilityValue(AbilityType.CoinBuffAttackDamagePercent, AbilityProcType.PercentOnly));
        return FormulaHelper.AddNumberAndPercentValue(damage, GetTotalAbilityValue(AbilityType.FinallyAttackDamagePercent));
    }

    /// <summary>
    /// An empty list gives zero, which the sources without allocators rely on in ExplainSources.
    /// </summary>
    BigInteger Sum(AbilityAllocator[] sources, AbilityType type, AbilityProcType procType)
    {
        var sum = BigInteger.Zero;
        foreach (var source in sources) sum += GetAbilities().GetAbilityValueByAllocator(type, source, procType);
        return sum;
    }
}
