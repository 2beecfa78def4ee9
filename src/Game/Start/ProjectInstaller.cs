using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.Account.Title;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Start;

/// <summary>Binds what outlives the scenes, and makes views and pooled objects for whichever scene is on.</summary>
public sealed class ProjectInstaller(Container project)
{
    Container? _targetSceneContainer;
    TemplateSystem _viewTemplateSystem = null!;

    public void InstallBindings(IServerHost server)
    {
        _viewTemplateSystem = new TemplateSystem();
        GameLoop.Current.Stage.Add(new SceneObject("Templates") { Components = [_viewTemplateSystem] }, outlivesScenes: true);
        project.BindInstance(this)
            .BindInstance(_viewTemplateSystem)
            .BindInstance(PrefsFacade.Default)
            .BindInstance(ConfigHelper.Preferences)
            .BindInstance(server, null, typeof(IServerHost))
            .BindInstance<IServerNotices>(new ServerNotices(AppHelper.Quit, GoToRegistrationAsync));
        project.AddServerServices();
        project.AddAccountServerUseCases();
        // The title has settings too.
        project.BindTransient<ChangeVolumeConfigUseCase>().BindTransient<ChangePushConfigUseCase>();
        GameSettings.InstallBindings(project);
    }

    public void Start(SingleNavigation navigation)
    {
        _viewTemplateSystem.Initialize();
        _viewTemplateSystem.InstantiateDelegates = copy => (_targetSceneContainer ?? project).Inject(copy);
        ConfigHelper.Initialize();
        if (AppHelper.BuildSetting("Coupons") is { Length: > 0 } coupons) ConfigHelper.SetCouponData(coupons);
        navigation.SpawnAsync = (viewName, parent) => Task.FromResult(SpawnView(viewName, parent));
        navigation.Despawn = view =>
        {
            _viewTemplateSystem.Despawn(view);
            // Pictures are large, but the collector sees only their small handles and would let a page's lie for an hour.
            if (view is PageController) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        };
    }

    /// <summary>Views and pooled objects are injected from here on by this scene's container; without one, by the project's.</summary>
    public void ChangeTargetSceneContainer(Container container) => _targetSceneContainer = container;

    /// <summary>A scene that ends takes its container back, unless the next one has set its own.</summary>
    public void ReleaseTargetSceneContainer(Container container)
    {
        if (_targetSceneContainer == container) _targetSceneContainer = null;
    }

    /// <summary>Whoever has lost the account keeps all that lies on this device.</summary>
    static Task GoToRegistrationAsync()
    {
        if (NavigationHelper.IsShowingView(Page.TitlePage)) return Task.CompletedTask;
        return NavigationHelper.ChangeSceneAsync(Scene.Title, NavigationHelper.SpawnParam(TitleSceneController.RegisterKey, true));
    }

    ViewController SpawnView(string viewName, UiObject parent)
    {
        var view = _viewTemplateSystem.SpawnNew("View", viewName, parent);
        if (view is ViewController controller) return controller;
        view.Destroy();
        throw new NavigationException($"{viewName} is no view.");
    }
}
