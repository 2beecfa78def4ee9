/*
 * Shows the popup that asks for confirmation, in two languages, and a lobby entered with an
 * offline reward waiting.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Popups;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Lobby;

public sealed class OfflineGiveUpScene : PopupScene
{
    protected override ViewController View() => new AskConfirmPopupController();
}

public sealed class OfflineGiveUpChineseScene : PopupScene
{
    protected override string Language => "zh";
    protected override ViewController View() => new AskConfirmPopupController();
}

public sealed class OfflineRewardScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop) => new LobbyGame(loop, before: game =>
    {
        game.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, 5, 1);
        // 8.4 hours in seconds, 30,240. The stage is set first, so the reward is stacked with
        // progress already at that stage.
        game.Get<OfflineRewardViewModel>().StackLogOffReward(8.4 * 3600);
    });
}
