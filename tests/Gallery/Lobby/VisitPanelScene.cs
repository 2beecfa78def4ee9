using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Start;

namespace Quellor.Gallery.Lobby;

/// <summary>The running game with the growth panel beside it.</summary>
public class VisitPanelScene : GalleryScene
{
    protected virtual ContentType Content => ContentType.Character;

    public override double ShootAt => 10;

    public override void Build(UiObject root, GameLoop loop)
    {
        new VisitScene().Build(root, loop);
        OpenAsync().Forget();
    }

    async Task OpenAsync()
    {
        await Frame.Delay(8);
        await GameSceneController.Instance.Container.Resolve<ViewContentManager>().TryOpenContent(Content);
    }
}

/// <summary>A page of its own, from the running game.</summary>
public sealed class VisitPageScene : VisitPanelScene
{
    protected override ContentType Content => ContentType.Gacha;
}
