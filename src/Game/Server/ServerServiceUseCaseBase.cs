using Grpc.Core;
using Quellor.Engine;
using Quellor.Game.App.Messages;
using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>Base of what asks the server: turns failed calls into what the player sees.</summary>
public abstract class ServerServiceUseCaseBase(IServerNotices notices)
{
    static bool _isDisconnecting;

    /// <summary>Status of the last call when it failed, else null: "could not ask" is never an answer.</summary>
    public StatusCode? FailureStatus { get; private set; }

    /// <summary>Says what has to be said about a failed call, and ends when the player has seen it.</summary>
    public async Task RpcExceptionAsync(RpcException exception)
    {
        Log.Warning("ServerServiceUseCaseBase", exception.Message);
        FailureStatus = exception.StatusCode;
        if (exception is SignInRefusedException refused)
        {
            await LeaveAsync(refused.Answer);
            return;
        }
        switch ((int)exception.StatusCode)
        {
            case (int)StatusCode.NotFound:
                notices.EndNetworkProgress(); // it would cover the message
                await notices.TellAsync("DESC_ACCOUNT_NOT_EXIST");
                await notices.GoToRegistrationAsync();
                break;
            case StatusCodeExtension.SessionMissed or StatusCodeExtension.SessionExpired:
                await DisconnectAsync("DESC_SERVER_DISCONNECTED");
                break;
            case StatusCodeExtension.SessionConcurrent:
                await DisconnectAsync("DESC_ACCESS_MULTIPLE");
                break;
            case StatusCodeExtension.VersionIsNotSupported:
                await DisconnectAsync("DESC_UPDATE_GUIDE_0001");
                break;
        }
    }

    /// <summary>Asks the server while the network overlay is up. Null when it couldn't be asked; the player then knows already.</summary>
    protected async Task<T?> AskAsync<T>(Func<Task<T>> call, bool showsProgress = true) where T : class
    {
        FailureStatus = null;
        if (showsProgress) notices.BeginNetworkProgress();
        try
        {
            return await call();
        }
        catch (RpcException e)
        {
            await RpcExceptionAsync(e);
            return null;
        }
        finally
        {
            if (showsProgress) notices.EndNetworkProgress();
        }
    }

    /// <summary>Says why the server doesn't let an account in.</summary>
    /// <param name="updatePage">Where the new version is, when this one is too old.</param>
    protected Task ExplainRefusalAsync(ServiceStatusCode code, string? nickname, string? veskoId, string? updatePage = null) => code switch
    {
        ServiceStatusCode.BlockedUser => notices.TellAsync("DESC_SIGNIN_BLOCKED", nickname, veskoId),
        ServiceStatusCode.NotLogin => notices.TellAsync("DESC_SIGNIN_NOT_ALLOWED", nickname, veskoId),
        ServiceStatusCode.NotShiMing => notices.TellAsync("DESC_SIGNIN_NOT_CERTIFIED", nickname, veskoId),
        ServiceStatusCode.OutVersion => notices.TellToUpdateAsync(updatePage),
        _ => notices.TellAsync("DESC_SIGNIN_DELETED", nickname, veskoId),
    };

    Task DisconnectAsync(string term) => TellOnceAsync(() =>
    {
        MessageBrokerHelper.Publish(new ServerDisconnectMessage());
        return notices.TellAndQuitAsync(term);
    });

    /// <summary>In the middle of play the server doesn't know the player any more, or doesn't want to: another account may still do.</summary>
    Task LeaveAsync(SignInResponse answer) => TellOnceAsync(async () =>
    {
        await ExplainRefusalAsync(answer.StatusCode, answer.Nickname, answer.VeskoId, answer.RefreshToken);
        await notices.GoToRegistrationAsync();
    });

    /// <summary>Several calls may be refused at once: one message is enough.</summary>
    async Task TellOnceAsync(Func<Task> tell)
    {
        notices.EndNetworkProgress();
        if (_isDisconnecting) return;
        _isDisconnecting = true;
        try
        {
            await tell();
        }
        finally
        {
            _isDisconnecting = false;
        }
    }
}
