/*
 * Turns a stat into lines of text, one for each source and kind of value that isn't zero.
 * ExplainSources walks the Sources table in order, adds up each entry's allocators with Sum, and
 * adds what the gear, artifact and skill view models report for their entries.
 */
using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat's parts in the player's words: who asks why a number is what it is reads them in a tip.</summary>
public sealed partial class CharacterViewModel
{
    /// <summary>
    /// The order here is the order of the lines. The names are both text keys and the cases in
    /// PartOf, so change them in both places; relics and skills have no allocators because PartOf
    /// asks their view models.
    /// </summary>
    static readonly (string Name, AbilityAllocator[] Parts)[] Sources =
    [
        ("NAME_SOURCE_START", [AbilityAllocator.MainCharacterBase]),
        ("NAME_GROWTH_NORMAL", [AbilityAllocator.MainCharacterNormalAbility]),
        ("NAME_GROWTH_LICENCE", [AbilityAllocator.MainCharacterLicenseAbility]),
        ("NAME_GROWTH_PRO", [AbilityAllocator.MainCharacterProfessionalAbility]),
        ("NAME_TACKLE", [
            AbilityAllocator.MainCharacterEquipment1Rod, AbilityAllocator.MainCharacterEquipment1Reel, AbilityAllocator.MainCharacterEquipment1Hook,
            AbilityAllocator.MainCharacterEquipment2Rod, AbilityAllocator.MainCharacterEquipment2Reel, AbilityAllocator.MainCharacterEquipment2Hook,
        ]),
        ("NAME_RELICS", []),
        ("NAME_OUTFITS", [AbilityAllocator.MainCharacterOwnAvatarAbility, AbilityAllocator.MainCharacterEquipAvatarAbility]),
        ("NAME_STARS", [AbilityAllocator.Constellation, AbilityAllocator.ConstellationJewelry]),
        ("NAME_SKILLS", []),
        ("NAME_BUFFS", [AbilityAllocator.MainCharacterCoinBuff]),
    ];

    /// <summary>"Basics *43*, Tackle *+20%*": a line for each source that gives something.</summary>
    public string ExplainSources(AbilityType type)
    {
        var lines = new List<string>();
        foreach (var (name, parts) in Sources)
        {
            // Numbers and percentages are fetched apart because they can't be added: a source with
            // 43 and 20% gets two lines, one with only 43 gets one.
            var (number, percent) = (PartOf(AbilityProcType.NumberOnly), PartOf(AbilityProcType.PercentOnly));
            if (!number.IsZero) lines.Add($"{LocalizeHelper.FromName(name)} *{number.ToAbilityString(type)}*");
            if (!percent.IsZero) lines.Add($"{LocalizeHelper.FromName(name)} *+{AbilityExtension.ToPercentFullString(percent)}*");

            // Allocators first, then the extra share for the three names that have one; the rest
            // add 0.
            BigInteger PartOf(AbilityProcType kind) => Sum(parts, type, kind) + name switch
            {
                "NAME_TACKLE" => _equipmentViewModel.GetAbilityValueInOwnedGear(type, kind),
                "NAME_RELICS" => _artifactViewModel.GetAbilityValueInOwnedArtifact(type, kind),
                "NAME_SKILLS" => _characterSkillViewModel.GetAbilityValueByPassiveSkill(type, kind),
                _ => 0,
            };
        }
        // A stat that nothing feeds still gets a sentence, so the tip isn't empty.
        return lines.Count > 0 ? string.Join('\n', lines) : LocalizeHelper.FromDescription("DESC_SOURCE_NONE");
    }
}
