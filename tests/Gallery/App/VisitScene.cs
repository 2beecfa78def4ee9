using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Start;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.LocalServer;

namespace Quellor.Gallery.App;

/// <summary>The real game from its lobby on, as a new player finds it.</summary>
public sealed class VisitScene : GalleryScene
{
    public override double ShootAt => 9;

    public override void Build(UiObject root, GameLoop loop)
    {
        DataFolder.Root = Directory.CreateTempSubdirectory("quellor-gallery-").FullName;
        TsvTableData.Load();
        GameStart.Prepare(loop, new LocalGameServer(new(DataFolder.PathOf("server.json"))));
        Scenes.ProjectContainer.Resolve<ServerClient>().InitializeAsync().Forget();
        NavigationHelper.ChangeScene(Scene.Game);
    }
}
