using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Ui;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Lessons;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Tutorial;

/// <summary>The whole game with all its screens, and somebody who presses what the cat points at.</summary>
sealed class Newcomer : IDisposable
{
    /// <summary>Nobody leaves these on purpose.</summary>
    static readonly string[] OnTheWay = ["LobbyPage", "SecretSeaGoldenFisheryPage", "SecretSeaFishingContestPage", "SecretSeaConquerorOfSeaPage"];

    readonly string _folder = Directory.CreateTempSubdirectory("newcomer").FullName;
    readonly Random _rng;
    readonly LogSink _log = Log.Sink;
    readonly int _seed;
    SimulatedGame _game = null!;

    public Newcomer(int seed)
    {
        (_seed, _rng) = (seed, new Random(seed));
        Log.Sink = (level, line) =>
        {
            if (level == LogLevel.Error) Errors.Add(line);
        };
        Start();
    }

    public GameLoop Loop { get; private set; } = null!;
    public SingleNavigation Navigation { get; private set; } = null!;
    public TutorialController Cat { get; private set; } = null!;
    public TutorialViewModel Lessons => _game.Get<TutorialViewModel>();
    public AchievementViewModel Goals => _game.Get<AchievementViewModel>();

    public List<string> Errors { get; } = [];

    /// <summary>What the cat has said.</summary>
    public List<string> Heard { get; } = [];

    public T Get<T>() where T : class => _game.Get<T>();

    public void ComeBack()
    {
        End();
        Start();
    }

    /// <summary>Half a minute of play at most goes by while nothing is to be pressed.</summary>
    public void FollowTheCat()
    {
        if (Cat.Guide.IsSpeaking)
        {
            if (!Heard.Contains(Cat.Guide.Term)) Heard.Add(Cat.Guide.Term);
            Loop.Run(0.4);
            Press(Cat.Guide.Lit);
        }
        else if (Cat.Guide.Target is { } target) Press(target);
        else if (Cat.Hint is { View: "CharacterSidePopup" }) Press(Surroundings.Find<UpgradeCellView>(Navigation, static cell => cell.VisibleAlpha > 0 && cell.EnhanceButton.IsUsable)?.EnhanceButton);
        else if (Cat.Hint is null && !OnTheWay.Contains(Navigation.GetTopViewName())) Key(Engine.Input.Key.Escape);
        else Loop.Run(2);
        Loop.Run(0.7);
    }

    /// <summary>The cat first; then what glows, and the goal, which leads to whatever it needs.</summary>
    public void PressWhatInvites()
    {
        if (Cat.Guide.IsSpeaking || Cat.Guide.Target is not null)
        {
            FollowTheCat();
            return;
        }
        if (Navigation.IsTopMostView(nameof(Popup.MapInfoPopup)))
        {
            // The chart only says how far it is: time to grow.
            Key(Engine.Input.Key.Escape);
            Loop.Run(15);
            if (Navigation.IsTopMostView(nameof(Page.LobbyPage))) Press(Surroundings.Door(ContentType.Character));
        }
        else if (!Navigation.IsTopMostView(nameof(Page.LobbyPage)))
        {
            for (var i = 0; i < 8 && !Navigation.IsTopMostView(nameof(Page.LobbyPage)) && !Cat.Guide.IsSpeaking; i++)
            {
                var buttons = new List<PaperButton>();
                Navigation.GetViewController<UiObject>(Navigation.GetTopViewName())?.GetAllInChildren(buttons);
                buttons.RemoveAll(static button => button is CloseButton or PaperPriceButton { Affordable: false } || !button.IsUsable || button.VisibleAlpha < 1 || !GameLoop.Current.Screen.IsReachable(button));
                if (buttons.Count == 0) break;
                Press(buttons[_rng.Next(buttons.Count)]);
                Loop.Run(0.6);
            }
            if (!Navigation.IsTopMostView(nameof(Page.LobbyPage))) Key(Engine.Input.Key.Escape);
        }
        else if (Surroundings.Find<RecommendedEquipmentController>(Navigation) is { } gear && Surroundings.Find<PaperButton>(gear, static button => button.IsUsable && button is not CloseButton) is { } wear) Press(wear);
        // What would have helped against the fish that got away.
        else if (Surroundings.Find<PaperButton>(Navigation.GetViewController<UiObject>(nameof(Page.LobbyPage)), static button => button is { IsUsable: true, VisibleAlpha: 1 }) is { } advice) Press(advice);
        else Press(Surroundings.Find<MainAchievementController>(Navigation));
        Loop.Run(3);
    }

    /// <summary>What a cat on the keyboard does.</summary>
    public void PressAnything()
    {
        Loop.Pointer.Move(_rng.Next(1920), _rng.Next(1080));
        Loop.Pointer.Press();
        Loop.Step(1 / 60.0);
        Loop.Release();
        if (_rng.Next(4) == 0) Key(Engine.Input.Key.Escape);
        Loop.Run(_rng.NextDouble());
    }

    public void PressSea()
    {
        Loop.Pointer.Move(960, 500);
        Loop.Pointer.Press();
        Loop.Step(1 / 60.0);
        Loop.Release();
    }

    /// <summary>The goal in progress is reached and its reward taken, whatever it is.</summary>
    public void PassGoal()
    {
        var main = Goals.GetMainAchievementProgressModel;
        main.ProgressValue = Math.Max(main.ProgressValue, main.RequireProgressValue);
        Goals.CompleteMainAchievementProcess();
        Loop.Run(0.3);
    }

    public void GetRich()
    {
        foreach (var currency in Get<ItemViewModel>().Currencies.Keys) Get<ItemViewModel>().VariateCurrency(currency, 1e5);
        Get<GetItemUseCase>().Execute([.. Equipment.Manager.Take(12).Select(row => new ItemBase(row.GlobalIndex, 30))]);
    }

    public void Dispose()
    {
        Log.Sink = _log;
        End();
        Directory.Delete(_folder, true);
    }

    void Press(UiObject? target)
    {
        if (target is { IsAlive: true, Width: > 0 }) Loop.ClickOn(target);
        else PressSea();
    }

    void Key(Key key)
    {
        Loop.Keys.Press(key);
        Loop.Step(1 / 60.0);
        Loop.Keys.Release(key);
    }

    void Start()
    {
        Loop = new GameLoop();
        Navigation = Loop.Stage.Add(new SingleNavigation
        {
            SpawnAsync = (name, parent) =>
            {
                var view = (ViewController)Resources.Find("View/" + name)!.Copy();
                _game.Scene.Inject(view);
                parent.AddChild(view);
                return Task.FromResult(view);
            },
            Despawn = view => view.Destroy(),
        }, outlivesScenes: true);
        Loop.Step(0);
        _game = new SimulatedGame(_seed, Loop, _folder, hasScreens: true);
        _game.Scene.BindInstance(Loop.Stage.Add(new GameTransitionController()));
        var statusBar = new StatusBarController();
        _game.Scene.BindInstance(statusBar, null, typeof(IStatusBar));
        _game.Scene.Inject(statusBar);
        Navigation.UpperViewGroup.AddChild(statusBar);
        var news = new ContentOpenNews();
        _game.Scene.Inject(news);
        Loop.Stage.Add(news);
        _game.Scene.Inject(Cat = new TutorialController());
        Navigation.UpperViewGroup.AddChild(Cat);
        NavigationHelper.PushPage(Page.LobbyPage);
        Loop.Run(1);
    }

    void End()
    {
        _game.Dispose();
        ManagedBundleSystem.Default.Clear();
    }
}
