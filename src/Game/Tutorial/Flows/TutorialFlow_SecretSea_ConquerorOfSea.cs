/*
 * Runs the special-sea flow on harbour tab 2, with its own moods, and switches the indicator off
 * after the trip where the base class would point at a button.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial.Flows;

public sealed class TutorialFlow_SecretSea_ConquerorOfSea(int achievementGid) : TutorialFlow_SecretSeaBase(achievementGid, CatMood.Startled, CatMood.Musing, CatMood.Cheering)
{
    protected override int TabIndex => 2;

    protected override IReadOnlyList<ContentType> OpenedSecretSeaContent => [ContentType.SecretSeaConquerorOfSea];

    /// <summary>Its monster has no next stage to point at.</summary>
    protected override void FindNextButton() => DisableIndicator();
}
