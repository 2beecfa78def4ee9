/*
 * Opens the settings popup over a lobby, on its first view or on the account tab, with few or all
 * optional lines. Build writes the static settings before it makes the game and starts ShowAsync
 * last, so the popup opens with them in place. Derived scenes only switch the language and the two
 * flags.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Lobby;

public class SettingsScene : GalleryScene
{
    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        (AppHelper.SupportMail, AppHelper.StorePage) = HasEverything ? ("help@harbour.example", "https://harbour.example") : ("", "");
        // Static like the two values above, and assigned in both cases, so that a scene does not
        // inherit what an earlier one in the same process has set.
        ConfigHelper.SetCouponData(HasEverything ? "2026-01-01_2099-01-01_5000_100_SPRING-TIDE" : "");
        // The callback changes this game's own progress, so the map reached follows the same flag
        // as the optional lines.
        new LobbyGame(loop, Language, game => game.Get<ProgressViewModel>().ProgressBundle.highestMapIndex = HasEverything ? 4 : 1);
        ConfigHelper.ShowCdk = true;
        ShowAsync().Forget();
    }

    protected virtual bool ShowsAccount => false;

    protected virtual bool HasEverything => false;

    async Task ShowAsync()
    {
        var popup = await NavigationHelper.PushPopupAsync(Popup.SettingsPopup);
        // Tabs count from zero, so this turns on the second one; without ShowsAccount the popup
        // keeps the tab it opens with.
        if (ShowsAccount) popup!.GetInChildren<BrinefoldTabToggleContainer>()![1].isOn = true;
    }
}

public class SettingsAccountScene : SettingsScene
{
    protected override bool ShowsAccount => true;
}

/// <summary>With every line that a build may have.</summary>
public class SettingsAccountFullScene : SettingsAccountScene
{
    protected override bool HasEverything => true;
}

public sealed class SettingsAccountFullChineseScene : SettingsAccountFullScene
{
    protected override string Language => "zh";
}

public sealed class SettingsAccountChineseScene : SettingsAccountScene
{
    protected override string Language => "zh";
}

public sealed class SettingsChineseScene : SettingsScene
{
    protected override string Language => "zh";
}
