using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Account.SignIn;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Popups;
using Quellor.Wire;

namespace Quellor.Game.Account.Title;

/// <summary>
/// From the title's picture to the game. Whatever fails on the way, the player gets a message and a way on, and no save is touched
/// before they set sail.
/// </summary>
public sealed partial class TitleFlow : ReactiveAsyncFsm
{
    enum State { Start, SelectRegisterType, InputNickName, SyncData, OverwriteData, Register, Login, AgreePrivacy, PlayGame }

    // Use cases are made when they are needed: those that carry a token must be younger than the sign-in.
    [Inject] readonly Container _container = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;

    /// <summary>The social login that will get an account. It is stored only with that account: a guest's must stay a guest's.</summary>
    TapTapLoginInfo? _social;
    string _nickname = "";

    TitlePageController Page => (TitlePageController)Owner;

    /// <param name="registers">Lets the player choose an account, whatever is stored.</param>
    public void Begin(bool registers = false) => StartFsm((registers ? State.SelectRegisterType : State.Start).ToString());

    /// <param name="social">Who has just signed in: the name is for a new account of theirs.</param>
    public static Parameters NicknameQuestion(TapTapLoginInfo? social = null)
    {
        var parameters = NavigationHelper.SpawnParam();
        parameters["title"] = LocalizeHelper.FromName("NAME_NICKNAME");
        parameters[CommonInputPopupController.ExplainParamKey] = social is null ? LocalizeHelper.FromDescription("DESC_NICKNAME") : LocalizeHelper.FromDescription("DESC_NICKNAME_SOCIAL", social.Name);
        parameters["place_holder"] = LocalizeHelper.FromDescription("DESC_NICKNAME_HINT");
        parameters["rule"] = LocalizeHelper.FromDescription("DESC_NICKNAME_RULE", NicknameRule.Shortest, NicknameRule.Longest);
        parameters["max_length"] = NicknameRule.Longest;
        parameters[CommonInputPopupController.CancelTextParamKey] = LocalizeHelper.FromName("NAME_TITLE_BACK");
        parameters[CommonInputPopupController.OkTextParamKey] = LocalizeHelper.FromName("NAME_TITLE_BEGIN");
        parameters["check"] = new CommonInputPopupController.InputCheck(NicknameRule.Complaint);
        return parameters;
    }

    protected override void OnCreated()
    {
        SetFsmName(nameof(TitleFlow));
        Add(State.Start, StartAsync);
        Add(State.SelectRegisterType, SelectRegisterTypeAsync);
        Add(State.InputNickName, InputNickNameAsync);
        Add(State.Register, RegisterAsync);
        Add(State.Login, LoginAsync);
        Add(State.SyncData, SyncDataAsync);
        Add(State.OverwriteData, OverwriteDataAsync);
        Add(State.AgreePrivacy, AgreePrivacyAsync);
        Add(State.PlayGame, PlayGameAsync);
    }

    async Task<State> StartAsync(CancellationToken token)
    {
        Page.ShowBusy("DESC_TITLE_BUSY");
        BundleHelper.ForgetServerLevel();
        BundleHelper.DropBoundBundleData();
        // Not HasAuthKey: a guest whose tokens are damaged must still sign in, not sign up and lose the only key to the account.
        if (_account.VeskoId.Length == 0) return State.SelectRegisterType;

        _account.Checked = true; // without it there would be no account
        if (_account.IsGuest()) return State.Login;
        return await TapTapHelper.Instance.CheckLogin() is not null && await MayPlayAsync(token) ? State.Login : State.SelectRegisterType;
    }

    async Task<State> SelectRegisterTypeAsync(CancellationToken token)
    {
        while (true)
        {
            var answer = await Page.AskForAccountAsync(token);
            if (!_account.Checked)
            {
                Page.AskForConsent();
                continue;
            }

            _social = null;
            if (answer == TitleAnswer.Guest) return TakeBackGuest() ? State.Login : State.InputNickName;

            Page.ShowBusy("DESC_TITLE_BUSY");
            if (await TapTapHelper.Instance.Login() is not { } login || !await MayPlayAsync(token)) continue;
            Page.ShowBusy("DESC_TITLE_BUSY");
            switch (await _container.Resolve<ExistSocialAccountUseCase>().Execute(SocialCredentialType.TapTap, login.ObjectId))
            {
                case true:
                    (_account.SocialCredentialType, _account.SocialUserId, _account.SocialName) = (SocialCredentialType.TapTap, login.ObjectId, login.Name);
                    _account.Save();
                    return State.Login;
                case false:
                    _social = login;
                    return State.InputNickName;
                default:
                    await RetryOrQuitAsync("DESC_SERVER_LOST", token);
                    break;
            }
        }
    }

    /// <summary>The guest who was left on this device for a linked account, if any.</summary>
    bool TakeBackGuest()
    {
        if (_account.KeptGuest.Length == 0) return false;
        _account.VeskoId = _account.KeptGuest;
        (_account.SocialCredentialType, _account.SocialUserId, _account.SocialName) = (SocialCredentialType.None, "", "");
        _account.KeptGuest = "";
        _account.Save();
        return true;
    }

    async Task<State> InputNickNameAsync(CancellationToken token)
    {
        if (await NavigationHelper.WaitForPopPushPopupAsync(Popup.CommonInputPopup, NicknameQuestion(_social)) is not CommonInputPopupController.Response answer)
            return State.SelectRegisterType;

        _nickname = answer.Value.Trim();
        TapDBHelper.TrackEvent(TapDBHelper.CreateTypeNameGameEvent(_nickname));
        return State.Register;
    }

    async Task<State> RegisterAsync(CancellationToken token)
    {
        while (true)
        {
            Page.ShowBusy("DESC_TITLE_REGISTER");
            var (code, failure) = await SignUpAsync();
            switch (code)
            {
                case ServiceStatusCode.Ok or ServiceStatusCode.AlreadyRegistered:
                    TapDBHelper.TrackEvent(TapDBHelper.CreateTypeNameGameEvent(_nickname));
                    return State.Login;
                case ServiceStatusCode.Unknown:
                    await RetryOrQuitAsync(Explain(failure), token);
                    break;
                default:
                    await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_NICKNAME_REFUSED"));
                    return State.InputNickName;
            }
        }
    }

    async Task<State> LoginAsync(CancellationToken token)
    {
        while (true)
        {
            Page.ShowBusy("DESC_TITLE_LOGIN");
            var (code, failure) = await SignInAsync();
            if (code == ServiceStatusCode.Ok)
            {
                if (_account.KeptGuest == _account.VeskoId) _account.KeptGuest = "";
                return State.SyncData;
            }
            if (failure == Grpc.Core.StatusCode.NotFound) return State.SelectRegisterType;
            if (failure is not null || code == ServiceStatusCode.Unknown) await RetryOrQuitAsync(Explain(failure), token);
            // Refused, and told why. It may pass, or another account may do better.
            else if (await Page.AskToRetryAsync(token) == TitleAnswer.Account && await ShowAccountAsync()) return State.Start;
        }
    }

    async Task<(ServiceStatusCode, Grpc.Core.StatusCode?)> SignUpAsync()
    {
        if (_social is { } social)
        {
            var linked = _container.Resolve<SignUpWithSocialUseCase>();
            return (await linked.Execute(_nickname, SocialCredentialType.TapTap, social.ObjectId, social.Name), linked.FailureStatus);
        }
        var guest = _container.Resolve<SignUpWithGuestUseCase>();
        return (await guest.Execute(_nickname), guest.FailureStatus);
    }

    /// <summary>Why the harbour lets nobody in.</summary>
    static string Explain(Grpc.Core.StatusCode? failure) => failure switch
    {
        Grpc.Core.StatusCode.FailedPrecondition => "DESC_SERVER_DISK",
        Grpc.Core.StatusCode.ResourceExhausted => "DESC_SERVER_FULL",
        _ => "DESC_SERVER_LOST",
    };

    async Task<(ServiceStatusCode, Grpc.Core.StatusCode?)> SignInAsync()
    {
        if (_account.IsGuest())
        {
            var guest = _container.Resolve<SignInWithGuestUseCase>();
            return (await guest.Execute(), guest.FailureStatus);
        }
        var social = _container.Resolve<SignInWithSocialUseCase>();
        return (await social.Execute(), social.FailureStatus);
    }

    /// <summary>Waits until the protection of minors lets the player in. False when they would rather go back.</summary>
    async Task<bool> MayPlayAsync(CancellationToken token)
    {
        if (TapTapHelper.Instance.CanStartGame) return true;
        var back = Page.AskToWaitAsync("DESC_TITLE_PERMISSION", token);
        await Frame.Until(() => TapTapHelper.Instance.CanStartGame || back.IsCompleted, token);
        return TapTapHelper.Instance.CanStartGame;
    }

    /// <summary>Returns when the player wants to try again.</summary>
    async Task RetryOrQuitAsync(string term, CancellationToken token)
    {
        if (!await Notice.AskToRetryAsync(LocalizeHelper.FromDescription(term))) Quit(token);
    }

    /// <summary>Ends the flow and the game.</summary>
    void Quit(CancellationToken token)
    {
        StopFsm();
        AppHelper.Quit();
        token.ThrowIfCancellationRequested();
    }

    /// <summary>A state that fails unexpectedly is begun again, if the player wants to.</summary>
    void Add(State state, Func<CancellationToken, Task<State>> body) => RegisterState(state.ToString(), async token =>
    {
        while (true)
        {
            try
            {
                var next = await body(token);
                if (!token.IsCancellationRequested) ChangeState(next.ToString());
                return;
            }
            catch (Exception error) when (error is not OperationCanceledException && !token.IsCancellationRequested)
            {
                Log.Error(nameof(TitleFlow), $"{state}: {error}");
            }
            await RetryOrQuitAsync("DESC_START_FAILED", token);
        }
    });
}
