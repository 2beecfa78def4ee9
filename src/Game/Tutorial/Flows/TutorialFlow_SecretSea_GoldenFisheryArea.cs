/*
 * Runs the special-sea flow on harbour tab 0, and lists SecretSea as well, the content whose door
 * the base class points at.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial.Flows;

public sealed class TutorialFlow_SecretSea_GoldenFisheryArea(int achievementGid) : TutorialFlow_SecretSeaBase(achievementGid, CatMood.Musing, CatMood.Pointing, CatMood.Proud)
{
    protected override int TabIndex => 0;

    protected override IReadOnlyList<ContentType> OpenedSecretSeaContent => [ContentType.SecretSea, ContentType.SecretSeaGoldenFishery];
}
