using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account.SignIn;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Start;
using Quellor.Game.Tutorial;
using Quellor.LocalServer;

namespace Quellor.Gallery.App;

/// <summary>The real game from its lobby on, as a new player finds it, but usually without lessons.</summary>
public sealed class VisitScene : GalleryScene
{
    public override double ShootAt => 9;

    public bool HasLessons { get; init; }

    public override void Build(UiObject root, GameLoop loop)
    {
        DataFolder.Root = Directory.CreateTempSubdirectory("quellor-gallery-").FullName;
        TsvTableData.Load();
        GameStart.Prepare(loop, new LocalGameServer(new(DataFolder.PathOf("server.json"))));
        // The server is a real one, and the sea is painted by a worker: give them the moment that they need.
        var signIn = SignInAsync();
        StepUntil(() => signIn.IsCompleted);
        NavigationHelper.ChangeScene(Scene.Game);
        StepUntil(() => loop.Stage.Find<GameEnvironmentViewController>() is { HasStarted: true });
        // The cat would speak into whatever is to be looked at here.
        if (!HasLessons) loop.Stage.Find<TutorialController>()?.Destroy();

        void StepUntil(Func<bool> done)
        {
            for (var steps = 0; !done() && steps < 4000; steps++, Thread.Sleep(5)) loop.Step(0.005);
        }
    }

    static async Task SignInAsync()
    {
        var project = Scenes.ProjectContainer;
        await project.Resolve<ServerClient>().InitializeAsync();
        await project.Resolve<SignUpWithGuestUseCase>().Execute("Marlow");
        await project.Resolve<SignInWithGuestUseCase>().Execute();
    }
}
