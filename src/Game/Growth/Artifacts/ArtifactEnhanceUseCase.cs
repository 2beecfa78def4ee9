/*
 * Spends one piece, rolls against the artifact's chance, raises the level if the roll wins, then
 * saves and reports to tracking. Neither the maximum level nor the amount is checked here, so the
 * caller has to ask ArtifactViewModel.CanEnhance first.
 */
using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Artifacts;

/// <summary>One attempt at the next level. The piece is gone either way.</summary>
public sealed class ArtifactEnhanceUseCase(ArtifactRepository repository, ITrackingManageable tracking) : IUseCase
{
    public bool Execute(ArtifactModel artifact)
    {
        artifact.VariateItemAmount(-ArtifactModel.ReqEnhanceCost);
        // Taken before the level rises, because the chance is computed from the level.
        var probability = artifact.GetEnhanceProbability;
        var success = ProbabilityHelper.Chance(probability);
        Log.Verbose("ArtifactLevelUp", $"Artifact Probability Check Probability: {probability}, Success: {success}");
        if (success) artifact.IncreaseLevel(1);
        // Saved after both changes and on failure too, or the eaten piece would come back on the
        // next load.
        repository.Update(new ArtifactDto(artifact.ItemIndex, artifact.Level, artifact.Amount));
        tracking.AddBehaviourValue(TrackingType.TryEnhanceArtifact, artifact, 1);
        tracking.AddBehaviourValue(success ? TrackingType.SuccessEnhanceArtifact : TrackingType.FailEnhanceArtifact, artifact, 1);
        tracking.AddBehaviourValue(TrackingType.UseCurrencyForGacha, CustomIdentifierType.Artifact, 1);
        return success;
    }
}
