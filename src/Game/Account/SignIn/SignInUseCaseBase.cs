/*
 * Holds the course that sign-ins share; a derived class supplies only the server call. SignInAsync
 * makes the call, repeats it after a real-name registration if the server demands one, and then
 * either stores account and tokens or explains the refusal. Store writes the account first,
 * because FollowUpAsync reads its id for the calls that come after. The result is reported to
 * analytics and returned.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Account.Title;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Services.Reminders;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <summary>Signs the account on this device in. A refusal changes nothing here: it may be the server's passing fault.</summary>
public abstract class SignInUseCaseBase(
    IAccountService service, IAppService app, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    /// <summary>
    /// Lets a derived class build its call with the same client that this class uses.
    /// </summary>
    protected IAccountService Service => service;

    /// <summary>Unknown when the server couldn't be asked; <see cref="ServerServiceUseCaseBase.FailureStatus"/> then says why.</summary>
    protected async Task<ServiceStatusCode> SignInAsync(Func<IAuthenticationRepository, Task<SignInResponse>> call)
    {
        var response = await AskAsync(() => call(account));
        // Repeats as long as the server demands registration and the player completes it; giving
        // up, another status or no answer ends the loop. The id comes from the answer, or from the
        // stored account when the answer has none.
        while (response?.StatusCode == ServiceStatusCode.NotShiMing && await CertificationPopupController.AskAsync(response.VeskoId ?? account.VeskoId))
            response = await AskAsync(() => call(account));
        if (response is null) return ServiceStatusCode.Unknown;

        var code = response.StatusCode;
        // Ok alone isn't enough: the id must not be empty and both tokens must be there, or
        // nothing is stored.
        if (code == ServiceStatusCode.Ok && response is { VeskoId.Length: > 0, AccessToken: { } access, RefreshToken: { } refresh })
        {
            Store(response);
            tokens.Update(access, refresh, response.RefreshTokenExpiryTime);
            tokens.Save();
            await FollowUpAsync();
        }
        else
        {
            await ExplainRefusalAsync(code, response.Nickname, response.VeskoId, response.RefreshToken);
            if (code == ServiceStatusCode.Ok) code = ServiceStatusCode.NotFound; // an answer without an account lets nobody in
        }

        // Comes after the correction above, so an Ok without an account is reported as NotFound.
        TapDBHelper.TrackEvent(TapDBHelper.CreateGameLoginResultGameEvent(code));
        return code;
    }

    /// <summary>
    /// Expects an answer whose id has been checked. A missing nickname or server name is stored as
    /// empty text, and the creation time is turned into local time.
    /// </summary>
    void Store(SignInResponse response)
    {
        account.VeskoId = response.VeskoId!;
        account.Nickname = response.Nickname ?? "";
        account.AvatarIndex = response.AvatarIndex;
        account.CreateDate = response.CreatedAt.ToLocalTime();
        account.ChatGroupName = response.ServerName ?? "";
        account.Save();
        ConfigHelper.ShowCdk = response.ShowDuihuan;
        AnalyticsHelper.SetUserId(account.VeskoId, account.Nickname);
    }

    /// <summary>What is good to know after a sign-in. None of it can undo the sign-in.</summary>
    async Task FollowUpAsync()
    {
        // Not awaited, so the sign-in doesn't wait for it.
        service.BindTapUser(account.VeskoId, account.VeskoId, VeskoService.Instance.CurrentUID).Forget();
        // The calls share one try: if asking for the age throws, the league's end isn't fetched
        // either, and only a warning is logged.
        try
        {
            var answer = await service.GetAge(account.VeskoId);
            if (answer.StatusCode == ServiceStatusCode.Ok) ConfigHelper.UserAge = answer.age;

            var status = await app.GetStatusAsync();
            // With no closing times, the present moment in UTC stands as the end.
            LeagueCalendar.EndTimeOffset = status.ClosingTimes is [var first, ..] ? first.ClosingTime : new(TimeHelper.UtcNow, TimeSpan.Zero);
            PushHelper.Send(PushType.LeagueEnd, LeagueCalendar.EndTimeOffset.LocalDateTime);
        }
        catch (Exception e)
        {
            Log.Warning("SignInUseCase", e.Message);
        }
    }
}
