/*
 * Gives growth scenes a common course: build a lobby, open one content on one tab, then act on it.
 * Build hands Prepare to LobbyGame, sets which contents are open and starts OpenAsync without
 * waiting. A derived scene fills the player's state in Prepare and does its clicks in ShowAsync,
 * which runs after the content has been opened.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;

namespace Quellor.Gallery.Growth;

/// <summary>A panel of growth in a lobby that has got somewhere.</summary>
public abstract class GrowthScene : GalleryScene
{
    protected virtual string Language => "en";
    protected virtual double Wealth => 4.82e6;
    protected abstract ContentType Content { get; }
    protected virtual int Tab => 0;

    protected virtual bool IsOpen(ContentType content) => true;

    public override double ShootAt => 1.8;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language, Prepare);
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, IsOpen(content));
        OpenAsync(game, loop).Forget();
    }

    protected virtual void Prepare(LobbyGame game)
    {
        // An override that skips the base call starts without these sums, as the empty scenes do.
        foreach (var (currency, amount) in new[] { (CurrencyType.Gold, Wealth), (CurrencyType.VeskoCoin, 1240), (CurrencyType.EnergyOfSea, 2600) })
            game.Get<ItemViewModel>().VariateCurrency(currency, amount);
    }

    protected virtual Task ShowAsync(LobbyGame game, GameLoop loop) => Task.CompletedTask;

    async Task OpenAsync(LobbyGame game, GameLoop loop)
    {
        // Delays in ShowAsync come on top of this one, so ShootAt must leave room for both.
        await Frame.Delay(0.6);
        await game.Get<ViewContentManager>().TryOpenContent(Content, NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, Tab));
        await ShowAsync(game, loop);
    }
}
