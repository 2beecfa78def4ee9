/*
 * Builds the visitor's game, lets it run and then stages a defeat in it. LoseAsync waits seven
 * seconds, opens the character content, moves the progress, and announces the wave and the missed
 * fish through messages. The picture follows one second later. TimeOverScene differs only in the
 * flag sent with the miss.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Start;

namespace Quellor.Gallery.Fishing;

/// <summary>Who has lost several times in a row, one wave before the next boss, just as the cat begins to cheer.</summary>
public class DefeatScene : GalleryScene
{
    public override double ShootAt => 8;

    protected virtual bool IsTimeOver => false;

    public override void Build(UiObject root, GameLoop loop)
    {
        new VisitScene().Build(root, loop);
        LoseAsync().Forget();
    }

    async Task LoseAsync()
    {
        await Frame.Delay(7);
        var game = GameSceneController.Instance.Container;
        game.Resolve<ViewContentManager>().SetOpenState(ContentType.Character, true);
        var progress = game.Resolve<ProgressViewModel>();
        progress.GotoNormalModeSpecificStage(1, 9, 1);
        for (var i = 0; i < 3; i++) progress.ResetWaveFailure();
        progress.GotoNormalModeSpecificStage(1, 6, 5);
        // Sent after the progress has moved, so that listeners receive the new wave's data, and
        // before the miss, which then belongs to that wave.
        MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.All, progress.CurrentProgressData));
        // The with expression makes a copy, so the shared Missed message keeps its own flag.
        MessageBrokerHelper.Publish(CatchFishInfoMessage.Missed with { IsTimeOver = IsTimeOver });
        game.Resolve<BuffViewModel>().UseBaitBuff(false);
    }
}

public sealed class TimeOverScene : DefeatScene
{
    protected override bool IsTimeOver => true;
}
