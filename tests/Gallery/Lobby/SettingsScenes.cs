using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Lobby;

public class SettingsScene : GalleryScene
{
    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        new LobbyGame(loop, Language);
        NavigationHelper.PushPopup(Popup.SettingsPopup);
    }
}

public sealed class SettingsChineseScene : SettingsScene
{
    protected override string Language => "zh";
}
