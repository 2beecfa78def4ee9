/*
 * Makes the artifact draw's buttons as a new GachaButtonController on each call.
 */
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Shop.Draws;

public sealed class ArtifactDrawButtons : IDrawButtons
{
    public UiObject Make() => new GachaButtonController(GachaType.Artifact);
}
