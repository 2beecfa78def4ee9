/*
 * Shows popups of the account over a lobby, one scene for each popup and language. The base class
 * builds the lobby, names the linked social account and pushes the popup that the derived class
 * chose in its constructor call. A scene whose popup needs arguments overrides Parameters; the
 * others push it with null.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Account;
using Quellor.Game.Account.Linking;
using Quellor.Game.App;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Gallery.Account;

/// <summary>One of the account's popups over the lobby.</summary>
public abstract class AccountPopupScene(Popup popup, string language = "en") : GalleryScene
{
    public override double ShootAt => 2;

    public override void Build(UiObject root, GameLoop loop)
    {
        // The lobby must exist before the popup is pushed, and its repository gets the social name
        // first, so that the popup finds it when it opens.
        var game = new LobbyGame(loop, language);
        ((AuthenticationRepository)game.Get<IAuthenticationRepository>()).SocialName = "marlow";
        NavigationHelper.PushPopup(popup, Parameters());
    }

    /// <summary>
    /// Build calls this just before the push, so an override may also set up state that the popup
    /// is to read.
    /// </summary>
    protected virtual Parameters? Parameters() => null;
}

public sealed class ProfileScene() : AccountPopupScene(Popup.ProfilePopup);

public sealed class ProfileChineseScene() : AccountPopupScene(Popup.ProfilePopup, "zh");

public sealed class RenameScene() : AccountPopupScene(Popup.ChangeNickNamePopup);

public sealed class LinkScene() : AccountPopupScene(Popup.LoginSelectConnection);

public sealed class LinkedScene() : AccountPopupScene(Popup.LoginConnectedInfo);

public sealed class LinkedChineseScene() : AccountPopupScene(Popup.LoginConnectedInfo, "zh");

public sealed class GiftCodeScene() : AccountPopupScene(Popup.CommonSettingPopup);

public sealed class AccountDeleteScene() : AccountPopupScene(Popup.AccountDeletePopup);

public class ContactScene(string language) : AccountPopupScene(Popup.CommonSettingPopup, language)
{
    /// <summary>
    /// Gives the English scene a constructor without arguments, while the Chinese one below passes
    /// its own language.
    /// </summary>
    public ContactScene() : this("en") { }

    protected override Parameters Parameters()
    {
        // The address is static state, set while the arguments are made and therefore before the
        // popup opens. It stays set after the scene.
        AppHelper.SupportMail = "help@harbour.example";
        return NavigationHelper.SpawnParam("type", CommonSettingType.Support);
    }
}

public sealed class ContactChineseScene() : ContactScene("zh");

public sealed class LinkChoiceScene() : AccountPopupScene(Popup.LoginDuplicateConnectInfo)
{
    protected override Parameters Parameters() => NavigationHelper.SpawnParam(LoginDuplicateConnectInfo.OtherKey, new AccountResponse { Nickname = "Snowy Marlow", AvatarIndex = 9005 });
}

public sealed class CertificationScene() : AccountPopupScene(Popup.CertificationPopup);
