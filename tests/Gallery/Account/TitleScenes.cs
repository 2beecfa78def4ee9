/*
 * Shows the title page in the states that signing in can lead to, each as a small scene.
 * TitleScene builds an account in a fresh folder, a container and a factory for views, then pushes
 * the page, calls Ask and finally pushes the popup, if there is one. Derived scenes choose the
 * question through Ask, the popup through Popup and PopupParameters, and the language, name and
 * time of the picture through properties. That order matters, since Ask needs a page that is
 * already shown and the popup has to lie on top of it.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.Account.Title;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Storage;
using Quellor.Game.Ui.Popups;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Gallery.Account;

/// <summary>The title as the sign-in shows it, with an account of its own and no server.</summary>
public abstract class TitleScene : GalleryScene
{
    /// <summary>
    /// The name under which the factory in Build finds the scene's own popup; ShowAsync pushes the
    /// same name.
    /// </summary>
    const string OwnPopup = "Popup";

    protected virtual string Language => "en";
    protected virtual string Nickname => "Marlow";
    public override double ShootAt => 2;

    public override void Build(UiObject root, GameLoop loop)
    {
        SceneShelf.Speak(Language);
        // The tables are static and shared by the scenes, so they are loaded just once in a
        // process.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        // A new folder for each build keeps preferences of an earlier scene or run from changing
        // what is shown.
        var preferences = new PrefsFacade(Path.Combine(Directory.CreateTempSubdirectory("gallery").FullName, "preferences.json"));
        var tokens = new AuthenticationTokenStorage(new EncryptedPrefs(preferences), TimeProvider.System);
        var account = new AuthenticationRepository(preferences, tokens) { Nickname = Nickname, VeskoId = "5d1f0c8ab26e4d7f9a30", AvatarIndex = 9003 };
        // Views made by the factory below are injected from these two bindings, so a popup that
        // needs another service needs another binding here.
        var container = new Container()
            .BindInstance<IAuthenticationRepository>(account)
            .BindInstance(new ServerClient(null!, account, tokens, null!, TimeProvider.System));
        var page = new TitlePageController();
        Screens.Add(loop, name =>
        {
            var view = name switch
            {
                nameof(Page.TitlePage) => page,
                OwnPopup => Popup()!,
                _ => StandIn.For(name),
            };
            container.Inject(view);
            return view;
        });
        // Build doesn't wait: the rest of the work goes on while the loop runs, which is why
        // ShootAt leaves it two seconds.
        ShowAsync(page, account).Forget();
    }

    /// <summary>What the page asks.</summary>
    protected abstract void Ask(TitlePageController page, AuthenticationRepository account);

    /// <summary>
    /// Null means that the scene has no popup. An override has to return a new controller on every
    /// call, since it is called once to see whether there is one and again by the factory.
    /// </summary>
    protected virtual ViewController? Popup() => null;

    protected virtual Parameters? PopupParameters() => null;

    async Task ShowAsync(TitlePageController page, AuthenticationRepository account)
    {
        // Waiting for the push makes sure that the page stands before it is asked anything.
        await NavigationHelper.PushPageAsync(Page.TitlePage);
        Ask(page, account);
        if (Popup() is not null) await NavigationHelper.PushPopupAsync(OwnPopup, PopupParameters());
    }
}

public class TitleFirstScene : TitleScene
{
    /// <summary>
    /// The question stays open until a player answers, so it isn't awaited; otherwise ShowAsync
    /// would never come to the popup.
    /// </summary>
    protected override void Ask(TitlePageController page, AuthenticationRepository account) => page.AskForAccountAsync(default).Forget();
}

public class TitleBackScene : TitleScene
{
    protected override void Ask(TitlePageController page, AuthenticationRepository account) => page.AskToSetSailAsync(47, default).Forget();
}

public sealed class TitleFirstChineseScene : TitleFirstScene { protected override string Language => "zh"; }

public sealed class TitleBackChineseScene : TitleBackScene
{
    protected override string Language => "zh";
    /// <summary>
    /// Eleven wide characters instead of six Latin letters, which tries how the page copes with a
    /// long name.
    /// </summary>
    protected override string Nickname => "小渔夫与大海的故事二三";
}

public sealed class TitleBusyScene : TitleScene
{
    public override double ShootAt => 8;
    protected override void Ask(TitlePageController page, AuthenticationRepository account) => page.ShowBusy("DESC_TITLE_LOGIN");
}

public sealed class TitleWaitScene : TitleScene
{
    public override double ShootAt => 10.2;
    protected override void Ask(TitlePageController page, AuthenticationRepository account) => page.AskToWaitAsync("DESC_TITLE_PERMISSION", default).Forget();
}

public sealed class TitleRefusedScene : TitleScene
{
    public override double ShootAt => 15.6;
    protected override void Ask(TitlePageController page, AuthenticationRepository account)
    {
        // The account is the same object that the views were injected with, so the type is set
        // before the question starts.
        account.SocialCredentialType = SocialCredentialType.TapTap;
        page.AskToRetryAsync(default).Forget();
    }
}

/// <summary>
/// Inherits the first question from TitleFirstScene, so the popup for the name lies over a page
/// that still asks for an account.
/// </summary>
public class TitleNameScene : TitleFirstScene
{
    protected override ViewController Popup() => new CommonInputPopupController();
    protected override Parameters PopupParameters() => TitleFlow.NicknameQuestion();
}

public sealed class TitleNameChineseScene : TitleNameScene { protected override string Language => "zh"; }

public sealed class TitleNeedsConsentScene : TitleScene
{
    protected override void Ask(TitlePageController page, AuthenticationRepository account)
    {
        // Not awaited, so the consent is asked for while the question about the account is still
        // open.
        page.AskForAccountAsync(default).Forget();
        page.AskForConsent();
    }
}

public sealed class TitleLanguageScene : TitleFirstScene
{
    protected override ViewController Popup() => new LanguagePopupController();
}

public class TitlePrivacyScene : TitleFirstScene
{
    protected override ViewController Popup() => new InfoNoticePopupController();
    protected override Parameters PopupParameters() => new() { ["type"] = "privacy" };
}

public sealed class TitleServiceChineseScene : TitleFirstScene
{
    protected override string Language => "zh";
    protected override ViewController Popup() => new InfoNoticePopupController();
    protected override Parameters PopupParameters() => new() { ["type"] = "service" };
}

/// <summary>
/// Builds on TitleBackScene, since this popup belongs over the page of an account that is already
/// there.
/// </summary>
public class TitleAccountScene : TitleBackScene
{
    protected override ViewController Popup() => new TitleLoginInfoPopupController();
}

public sealed class TitleLinkedAccountScene : TitleAccountScene
{
    protected override void Ask(TitlePageController page, AuthenticationRepository account)
    {
        account.SocialCredentialType = SocialCredentialType.TapTap;
        // The credential type has to be set first, because the base call starts the question at
        // once.
        base.Ask(page, account);
    }
}

public class TitleSyncScene : TitleScene
{
    protected override void Ask(TitlePageController page, AuthenticationRepository account) => page.ShowBusy("DESC_TITLE_SYNC");
    protected override ViewController Popup() => new LoginSyncDataPopupController();
    /// <summary>
    /// The local save has the higher number but the earlier time, so the popup shows two saves of
    /// which neither is plainly the better.
    /// </summary>
    protected override Parameters PopupParameters() => new()
    {
        [LoginSyncDataPopupController.LocalKey] = new SaveAtSignIn(47, new DateTime(2026, 3, 1, 18, 20, 0, DateTimeKind.Utc)),
        [LoginSyncDataPopupController.CopyKey] = new SaveAtSignIn(45, new DateTime(2026, 3, 4, 7, 5, 0, DateTimeKind.Utc)),
    };
}

public sealed class TitleSyncChineseScene : TitleSyncScene { protected override string Language => "zh"; }
