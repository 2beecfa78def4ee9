using Quellor.Engine.Injection;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;

namespace Quellor.Game.Growth.Character;

/// <summary>Where the angler's strength comes from.</summary>
public sealed partial class CharacterViewModel
{
    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;
    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
}
