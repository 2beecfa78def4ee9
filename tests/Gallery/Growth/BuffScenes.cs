/*
 * Shows the lobby with buffs running, and the popup that belongs to them. BuffsScene opens the two
 * contents and then starts the buffs on the view model. BuffPopupScene builds the same lobby and
 * pushes the popup afterwards.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Growth;

/// <summary>The cat cheers and two coin buffs run.</summary>
public class BuffsScene : GalleryScene
{
    public override double ShootAt => 10;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop);
        foreach (var content in new[] { ContentType.BaitBuff, ContentType.CoinBuff }) game.Get<ViewContentManager>().SetOpenState(content, true);
        var buffs = game.Get<BuffViewModel>();
        buffs.UseBaitBuff(true);
        buffs.UseCoinBuff(0);
        // Coin buff 1 is left out, so one between two running ones stays idle.
        buffs.UseCoinBuff(2);
    }
}

public sealed class BuffPopupScene : BuffsScene
{
    public override double ShootAt => 2;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        OpenAsync().Forget();
    }

    static async Task OpenAsync()
    {
        // One second for the lobby to come up, which leaves about another before the picture.
        await Frame.Delay(1);
        NavigationHelper.PushPopup(Popup.BuffPopup);
    }
}
