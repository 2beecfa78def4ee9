/*
 * Answers the game's calls inside the process: a client filter hands each one to the routes of a
 * LocalGameServer instead of passing it on. BindTo puts pipes that end in this filter into a
 * container, and Enter signs a guest in through them, so BindTo must come first. Server and token
 * storage both take their time from GameTime.
 */
using Grpc.Core;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Account;
using Quellor.Game.Account.SignIn;
using Quellor.Game.App.Clocks;
using Quellor.Game.Server;
using Quellor.Game.Server.Filters;
using Quellor.Game.Storage;
using Quellor.LocalServer;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;

namespace Quellor.Simulation;

/// <summary>
/// The game's own server without a connection between: it answers at once, and by the game's clock, however fast that runs. Letters, the
/// league and the month's activities are its business.
/// </summary>
public sealed class Harbour(string folder) : IClientFilter
{
    readonly RpcRoutes _routes = new LocalGameServer(new(PathIn(folder)) { Clock = new GameTime() }).Services(new ServerStore(PathIn(folder))).Routes;

    /// <summary>
    /// Needed to build a pipe, but SendAsync never calls next, so no call gets this far.
    /// </summary>
    readonly RpcChannel _nowhere = new(_ => throw new NotSupportedException());

    /// <summary>Signs the player in, and up the first time.</summary>
    public static void Enter(Container project)
    {
        // Not awaited: the filter answers with tasks that are already complete, so the sign-in
        // should be over when this returns.
        EnterAsync(project).Forget();
        // Nothing here takes time.
        if (!project.Resolve<IAuthenticationRepository>().HasAuthKey()) throw new InvalidOperationException("The harbour lets nobody in.");
    }

    public void BindTo(Container project)
    {
        var preferences = project.Resolve<PrefsFacade>();
        var tokens = new AuthenticationTokenStorage(new EncryptedPrefs(preferences), new GameTime());
        project.BindInstance(tokens).BindInterfacesAndSelf(_ => new AuthenticationRepository(preferences, tokens));
        // The Authenticator gets a bare pipe, since one with the authentication filter would lead
        // back to itself.
        project.AddServices(_ => Pipe(), c => Pipe(new WithAuthenticationFilter(new Authenticator(c.Resolve<IAuthenticationRepository>(), tokens, Pipe()), c.Resolve<IAuthenticationRepository>())));
    }

    public Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        try
        {
            return Task.FromResult(_routes.Find($"/{call.Path}").Handler(call.Body, call.Headers.GetValue(WithAuthenticationFilter.AuthorizationKey)));
        }
        catch (RpcFailure failure)
        {
            // A refusal by the server comes back as a failed task with the same status number, so
            // the caller's await meets an RpcException as it would with a real connection. Other
            // exceptions go straight to the caller.
            return Task.FromException<byte[]>(new RpcException(new Status((StatusCode)failure.Status, failure.Message)));
        }
    }

    static async Task EnterAsync(Container project)
    {
        // Later visits with the same preferences find an id and only sign in.
        if (project.Resolve<IAuthenticationRepository>().VeskoId.Length == 0) await project.Resolve<SignUpWithGuestUseCase>().Execute("Angler");
        await project.Resolve<SignInWithGuestUseCase>().Execute();
    }

    static string PathIn(string folder) => Path.Combine(folder, "server.json");

    RpcPipe Pipe(params IClientFilter[] filters) => new(_nowhere, [.. filters, this]);

    sealed class GameTime : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(TimeHelper.UtcNow, TimeSpan.Zero);
    }
}
