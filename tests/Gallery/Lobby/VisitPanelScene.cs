using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Progress;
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
        var contents = GameSceneController.Instance.Container.Resolve<ViewContentManager>();
        contents.SetOpenState(Content, true);
        await contents.TryOpenContent(Content);
    }
}

/// <summary>The same while a boss is fought: both fighters' health is to be seen.</summary>
public sealed class VisitBossPanelScene : VisitPanelScene
{
    public override double ShootAt => 12;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        GameSceneController.Instance.Container.Resolve<ProgressViewModel>().GotoNormalModeSpecificStage(1, 1, 5);
        GameSceneController.Instance.Container.Resolve<AsyncMessageBroker>().PublishAsync(new ChangeProgressMessage(false)).Forget();
    }
}

/// <summary>A page of its own, from the running game.</summary>
public sealed class VisitPageScene : VisitPanelScene
{
    protected override ContentType Content => ContentType.Gacha;
}
