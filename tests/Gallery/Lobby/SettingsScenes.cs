using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Lobby;

public class SettingsScene : GalleryScene
{
    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        new LobbyGame(loop, Language);
        ConfigHelper.ShowCdk = true;
        ShowAsync().Forget();
    }

    protected virtual bool ShowsAccount => false;

    async Task ShowAsync()
    {
        var popup = await NavigationHelper.PushPopupAsync(Popup.SettingsPopup);
        if (ShowsAccount) popup!.GetInChildren<BrinefoldTabToggleContainer>()![1].isOn = true;
    }
}

public class SettingsAccountScene : SettingsScene
{
    protected override bool ShowsAccount => true;
}

public sealed class SettingsAccountChineseScene : SettingsAccountScene
{
    protected override string Language => "zh";
}

public sealed class SettingsChineseScene : SettingsScene
{
    protected override string Language => "zh";
}
