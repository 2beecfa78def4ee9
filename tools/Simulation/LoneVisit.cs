using Grpc.Core;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.Account;
using Quellor.Game.App.Settings;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Server.Filters;
using Quellor.Game.Start;
using Quellor.Game.Storage;

namespace Quellor.Simulation;

/// <summary>
/// A visit to the real game with a save of its own. Without a server, whoever asks one hears that it can't be reached. Bind what is to
/// take the place of the usual, then let it <see cref="GameVisit.Begin"/>.
/// </summary>
public static class LoneVisit
{
    /// <param name="saves">By itself, as the game does; else only when it is told to.</param>
    public static GameVisit In(string folder, Harbour? harbour = null, bool saves = false)
    {
        ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(folder));
        if (saves) BundleHelper.Initialize();
        else BundleHelper.TestLoad();
        // Whoever played in this process before may have held the card that makes time run faster.
        ConfigHelper.GameAccelerate = false;
        var project = new Container();
        // A second copy of one file would undo what the first one writes.
        var preferences = folder == DataFolder.Root ? PrefsFacade.Default : new PrefsFacade(Path.Combine(folder, "preferences.json"));
        project.AddAccountServerUseCases();
        project.AddServices(_ => NoServer(), _ => NoServer());
        project.BindInstance(preferences)
            .BindInstance(ConfigHelper.Preferences)
            .BindTransient<ChangeVolumeConfigUseCase>()
            .BindTransient<ChangePushConfigUseCase>()
            .BindInterfacesAndSelf(c => new AuthenticationRepository(preferences, c.Resolve<AuthenticationTokenStorage>()))
            .BindInstance<IServerNotices>(new ServerNotices(static () => { }, static () => Task.CompletedTask));
        GameSettings.InstallBindings(project);
        if (harbour is not null)
        {
            harbour.BindTo(project);
            Harbour.Enter(project);
        }
        return new GameVisit(project.CreateChild());
    }

    static RpcPipe NoServer() => new(new RpcChannel(_ => throw new NotSupportedException()), new NobodyThere());

    /// <summary>Answers at once: a run faster than time can't wait for a connection to fail.</summary>
    sealed class NobodyThere : IClientFilter
    {
        public Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next) =>
            Task.FromException<byte[]>(new RpcException(new Status(StatusCode.Unavailable, "there is no server")));
    }
}
