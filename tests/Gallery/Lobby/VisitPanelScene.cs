using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.App.Contents;
using Quellor.Game.App.Start;
using Quellor.Game.MasterData;

namespace Quellor.Gallery.Lobby;

/// <summary>The running game with the growth panel beside it.</summary>
public sealed class VisitPanelScene : GalleryScene
{
    public override double ShootAt => 10;

    public override void Build(UiObject root, GameLoop loop)
    {
        new VisitScene().Build(root, loop);
        OpenAsync().Forget();
    }

    static async Task OpenAsync()
    {
        await Frame.Delay(8);
        await GameSceneController.Instance.Container.Resolve<ViewContentManager>().TryOpenContent(ContentType.Character);
    }
}
