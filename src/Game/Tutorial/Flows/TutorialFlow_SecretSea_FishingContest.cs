/*
 * Runs the special-sea flow on harbour tab 1 with its own moods, and takes every step unchanged
 * from the base class.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial.Flows;

public sealed class TutorialFlow_SecretSea_FishingContest(int achievementGid) : TutorialFlow_SecretSeaBase(achievementGid, CatMood.Explaining, CatMood.Greeting, CatMood.Cheering)
{
    protected override int TabIndex => 1;

    protected override IReadOnlyList<ContentType> OpenedSecretSeaContent => [ContentType.SecretSeaFishingContest];
}
