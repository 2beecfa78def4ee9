using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;

namespace Quellor.Gallery.Lobby;

public sealed class LobbyScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop) => new LobbyGame(loop);
}

public sealed class LobbyRichChineseScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop) => new LobbyGame(loop, "zh", game =>
    {
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 4.82e12);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.VeskoCoin, 1240);
        game.Get<AccountViewModel>().IncreaseExp(25000);
    });
}
