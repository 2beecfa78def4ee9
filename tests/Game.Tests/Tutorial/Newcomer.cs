/*
 * Runs the simulated game with its screens and plays it by pressing, with a Pupil to aim the
 * presses. Start builds loop, navigation, game, cat and pupil in that order, and End takes the
 * game down; ComeBack does both on the same folder and seed, as if somebody had closed the game
 * and opened it again. Errors, Heard and the random numbers go on across such a return, but a
 * loop, cat or service fetched before it belongs to the old game and has to be fetched again.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Start;
using Quellor.Game.Storage;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Tutorial;

/// <summary>The whole game with all its screens, and somebody who presses what the cat points at.</summary>
sealed class Newcomer : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("newcomer").FullName;
    readonly Random _rng;
    readonly Complaints _log;
    readonly int _seed;
    SimulatedGame _game = null!;
    Pupil _pupil = null!;

    public Newcomer(int seed)
    {
        (_seed, _rng) = (seed, new Random(seed));
        // Made once, before the first start, so that errors from later starts land in the same
        // list.
        _log = new Complaints(Errors.Add);
        Start();
    }

    public GameLoop Loop { get; private set; } = null!;
    public SingleNavigation Navigation { get; private set; } = null!;
    public TutorialController Cat { get; private set; } = null!;
    /// <summary>
    /// Looked up at each read because ComeBack replaces the game.
    /// </summary>
    public TutorialViewModel Lessons => _game.Get<TutorialViewModel>();
    public AchievementViewModel Goals => _game.Get<AchievementViewModel>();

    public List<string> Errors { get; } = [];

    /// <summary>What the cat has said, and the view it was first said in.</summary>
    public Dictionary<string, string> Heard { get; } = [];

    public T Get<T>() where T : class => _game.Get<T>();

    public void ComeBack()
    {
        End();
        Start();
    }

    public void FollowTheCat() => _pupil.Follow();

    /// <summary>The cat first; then what glows, and the goal, which leads to whatever it needs.</summary>
    public void PressWhatInvites()
    {
        if (Cat.Dialog.IsSpeaking || Cat.Target is not null)
        {
            FollowTheCat();
            return;
        }
        if (Navigation.IsTopMostView(nameof(Popup.MapInfoPopup)))
        {
            // The chart only says how far it is: time to grow.
            Loop.Tap(Key.Escape);
            Loop.Run(15);
            if (Navigation.IsTopMostView(nameof(Page.LobbyPage))) Press(Places.Door(ContentType.Character));
        }
        else if (!Navigation.IsTopMostView(nameof(Page.LobbyPage)))
        {
            // At most eight random presses, so that a screen which leads nowhere can't hold the
            // run. It also stops when the lobby is back or the cat begins to speak.
            for (var i = 0; i < 8 && !Navigation.IsTopMostView(nameof(Page.LobbyPage)) && !Cat.Dialog.IsSpeaking; i++)
            {
                var buttons = new List<PaperButton>();
                // A view without a controller leaves the list empty, which ends the loop below.
                Navigation.GetViewController<UiObject>(Navigation.GetTopViewName())?.GetAllInChildren(buttons);
                // Leaves only what a player could press to some effect: no close buttons, nothing
                // too dear, and nothing disabled, faded or covered.
                buttons.RemoveAll(static button => button is CloseButton or PaperPriceButton { Affordable: false } || !button.IsUsable || button.VisibleAlpha < 1 || !GameLoop.Current.Screen.IsReachable(button));
                if (buttons.Count == 0) break;
                Press(buttons[_rng.Next(buttons.Count)]);
                Loop.Run(0.6);
            }
            // If the presses haven't led back to the lobby, Escape gets up to three tries.
            for (var i = 0; i < 3 && !Navigation.IsTopMostView(nameof(Page.LobbyPage)); i++)
            {
                Loop.Tap(Key.Escape);
                Loop.Run(0.5);
            }
        }
        else if (Places.Find<RecommendedEquipmentController>(Navigation) is { } gear && Places.Find<PaperButton>(gear, static button => button.IsUsable && button is not CloseButton) is { } wear) Press(wear);
        // What would have helped against the fish that got away.
        else if (Places.Find<PaperButton>(Navigation.GetViewController<UiObject>(nameof(Page.LobbyPage)), static button => button is { IsUsable: true, VisibleAlpha: 1 }) is { } advice) Press(advice);
        else Press(Places.Find<MainAchievementController>(Navigation));
        Loop.Run(3);
    }

    /// <summary>What a cat on the keyboard does.</summary>
    public void PressAnything()
    {
        // Next leaves out its upper bound, so the points run from 0 to 1919 and from 0 to 1079.
        Loop.ClickAt(_rng.Next(1920), _rng.Next(1080));
        if (_rng.Next(4) == 0) Loop.Tap(Key.Escape);
        Loop.Run(_rng.NextDouble());
    }

    /// <summary>
    /// A null target stands for a press on the sea instead of on a control.
    /// </summary>
    public void PressSea() => Press(null);

    public void PassGoal() => _pupil.PassGoal();

    public void GetRich() => _pupil.GetRich();

    public void Dispose()
    {
        // The folder goes last, because the game works in it until End has disposed of it.
        _log.Dispose();
        End();
        Directory.Delete(_folder, true);
    }

    void Press(UiObject? target) => _pupil.Press(target);

    void Start()
    {
        Loop = new GameLoop();
        // The lambda reads _game only when a screen is made. At this point the field is still
        // null, so no screen may be asked for before the game is created below.
        Navigation = Screens.Add(Loop, name => Screens.Make(name, _game.Scene));
        Loop.Step(0);
        _game = new SimulatedGame(_seed, Loop, _folder, hasScreens: true);
        _game.Scene.BindInstance(Loop.Stage.Add(new GameTransitionController()));
        Cat = Loop.Stage.Add(new DeckLayers(_game.Scene, Navigation)).Cat;
        _pupil = new Pupil(Loop, Cat, _game.Scene) { Look = Listen };
        // The lobby opens only when the cat and its listener are in place, so its first words can
        // be heard.
        NavigationHelper.PushPage(Page.LobbyPage);
        Loop.Run(1);
    }

    void Listen()
    {
        // TryAdd keeps the view of the first time when a term is said again.
        if (Cat.Dialog.IsSpeaking) Heard.TryAdd(Cat.Dialog.Term, Navigation.GetTopViewName());
    }

    void End()
    {
        // Gone already when the next start has failed.
        _game?.Dispose();
        // If Start fails during ComeBack, Dispose calls End once more; the null keeps the old game
        // from being disposed of twice.
        _game = null!;
        // The bundles are shared by the whole process and would otherwise reach into the next
        // game.
        ManagedBundleSystem.Default.Clear();
    }
}
