/*
 * Holds the models of all artifacts and leads changes to them through model, save, tracking and
 * abilities. Initialize builds the models and registers the abilities of those that have a level.
 * Later VariateItem changes the number of pieces and EnhanceArtifact spends one on an attempt;
 * both end with StateHasChanged. The two dictionaries hold the same model objects under different
 * keys, so a change made through one is seen through the other.
 */
using System.Globalization;
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Artifacts;

/// <summary>All artifacts, found or not.</summary>
public sealed class ArtifactViewModel : ViewModelBase, IItemManageable
{
    [Inject] readonly ArtifactRepository _artifactRepository = null!;
    [Inject] readonly ArtifactEnhanceUseCase _artifactEnhanceUseCase = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;
    [Inject] readonly ITrackingManageable _tracking = null!;

    /// <summary>
    /// Items arrive with a global index, while Artifacts goes by the row's own index.
    /// </summary>
    Dictionary<int, ArtifactModel> _byGlobalIndex = [];

    /// <summary>By the key of the row, in the order of the table.</summary>
    public Dictionary<int, ArtifactModel> Artifacts { get; private set; } = [];

    public override void Initialize()
    {
        Artifacts = _artifactRepository.ReadAll().ToDictionary(
            saved => saved.TableData.Index, saved => new ArtifactModel(saved.TableData, saved.Level, saved.Amount));
        // ToDictionary throws on a repeated key, so global indices must be unique within the
        // table.
        _byGlobalIndex = Artifacts.Values.ToDictionary(artifact => artifact.GlobalIndex);
        foreach (var artifact in Artifacts.Values) TryUpdateArtifactOwnAbility(artifact);
    }

    public TableName GetTableName() => TableName.Artifact;

    /// <summary>
    /// Throws for a global index that is not an artifact's. The ability is left alone, since it
    /// depends on the level and not on the pieces.
    /// </summary>
    public void VariateItem(ItemBase item)
    {
        var artifact = _byGlobalIndex[item.ItemGlobalIndex];
        artifact.VariateItemAmount(item.ItemAmount);
        _artifactRepository.Update(new ArtifactDto(artifact.ItemIndex, artifact.Level, artifact.Amount));
        _tracking.AddBehaviourValue(TrackingType.GetArtifact, artifact.GlobalIndex.ToString(CultureInfo.InvariantCulture), item.ItemAmount);
        StateHasChanged(true);
    }

    public bool CanEnhance(ArtifactModel artifact) => !artifact.IsMaxLevel && EnoughArtifactMaterial(artifact.ItemIndex, ArtifactModel.ReqEnhanceCost);

    public bool EnoughArtifactMaterial(int index, int required) => Artifacts[index].Amount >= required;

    /// <summary>
    /// Call CanEnhance first, as nothing is checked here. The result tells whether the level rose;
    /// the piece is spent in both cases, so the state counts as changed even on failure.
    /// </summary>
    public bool EnhanceArtifact(ArtifactModel artifact)
    {
        var success = _artifactEnhanceUseCase.Execute(artifact);
        // Has to follow Execute, because the ability is computed from the level that Execute may
        // have raised.
        TryUpdateArtifactOwnAbility(artifact);
        StateHasChanged(true);
        return success;
    }

    /// <summary>
    /// False below level 1, where nothing is registered because the artifact gives no ability yet.
    /// </summary>
    public bool TryUpdateArtifactOwnAbility(ArtifactModel artifact)
    {
        if (artifact.Level < 1) return false;
        _characterAbilityManager.GetAbilities().SetStaticAbilityValue(KeyOf(artifact), artifact.GetOwnAbilitySet1);
        return true;
    }

    /// <summary>What all artifacts together give to a stat.</summary>
    public BigInteger GetAbilityValueInOwnedArtifact(AbilityType type, AbilityProcType procType) => Artifacts.Values.Where(artifact => artifact.IsOwned)
        .Select(artifact => _characterAbilityManager.GetAbilities().GetAbilityValueByAllocator(type, KeyOf(artifact), procType)).Sum();

    /// <summary>
    /// One key for each artifact, used both to store its ability and to read it back for the sum,
    /// so both sides must build it here.
    /// </summary>
    static string KeyOf(ArtifactModel artifact) => string.Format(ItemDefines.ArtifactOwnAbility1AllocatorFormat, artifact.ItemIndex);
}
