/*
 * Plays the tutorial in a lobby without a window and saves a picture of each new situation. Go
 * builds the scene, then lets the Pupil follow the cat until there is no current lesson. The Pupil
 * gets Wait and Look as callbacks, and these advance the same loop that Go owns. Go disposes the
 * surface and the loop at its end, so one LessonWalk serves one walk.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Navigation;
using Quellor.Game.Start;
using Quellor.Game.Tutorial;
using Quellor.Simulation;
using SkiaSharp;

namespace Quellor.Gallery.Tutorial;

/// <summary>Somebody who presses what the cat points at, through all its lessons, and keeps a picture of each word and each paw.</summary>
sealed class LessonWalk(string folder, string language)
{
    /// <summary>Presses in one lesson after which it is left alone.</summary>
    const int MostPresses = 120;

    readonly GameLoop _loop = new();
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Camera.Size.Width, Camera.Size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    readonly HashSet<string> _taken = [];
    TutorialController _cat = null!;
    Pupil _pupil = null!;

    static T Get<T>() where T : class => GameSceneController.Instance.Container.Resolve<T>();

    public void Go(int from)
    {
        _loop.Screen.Resize(Camera.Size.Width, Camera.Size.Height);
        var root = _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill });
        new VisitScene { HasLessons = true }.Build(root, _loop);
        // An unknown language gives -1 from IndexOf, which Max turns into 0, the first language in
        // the list.
        LanguageConfig.ChangeLanguage(Math.Max(0, LanguageConfig.LanguageCodes.ToList().IndexOf(language)));
        var lessons = Get<TutorialViewModel>();
        // This must come before the search for the controller, because BeginAt replaces the one on
        // the stage.
        if (from > 1) BeginAt(from, lessons);
        _cat = _loop.Stage.Find<TutorialController>()!;
        _pupil = new Pupil(_loop, _cat, GameSceneController.Instance.Container) { Wait = Wait, Look = Look };
        for (var (lesson, presses) = (0, 0); lessons.Current is { } current; presses++)
        {
            if (lesson != lessons.TutorialIndex)
            {
                (lesson, presses) = (lessons.TutorialIndex, 0);
                _pupil.GetRich();
            }
            // Goals are passed until the progress reaches the one this lesson asks for. Too many
            // presses force one extra pass, and the reset to 0 keeps that from repeating.
            while (Get<AchievementViewModel>().InProgressMainAchievementGid < current.FlowRunner.AchievementGid || presses > MostPresses)
            {
                _pupil.PassGoal();
                presses = 0;
            }
            _pupil.Follow();
            _loop.Pointer.Move(-100, -100);
        }
        _surface.Dispose();
        _loop.Dispose();
    }

    /// <summary>As if the others had been on an earlier day.</summary>
    void BeginAt(int lesson, TutorialViewModel lessons)
    {
        var before = _loop.Stage.Find<TutorialController>()!;
        var cat = new TutorialController();
        Get<TutorialRepository>().Update(lesson, 0);
        Get<TutorialRepository>().Update();
        lessons.InitializeFinally();
        GameSceneController.Instance.Container.Inject(cat);
        // The new controller takes the parent of the old one, so the old one is destroyed only
        // after this.
        before.Parent!.AddChild(cat);
        before.Destroy();
        _loop.Run(0.1);
    }

    void Look()
    {
        // Both are read before the wait, since running the loop can change them.
        var (view, lesson) = (SingleNavigation.Instance!.GetTopViewName(), Get<TutorialViewModel>().TutorialIndex);
        Wait(0.6);
        // A spoken term gives its last five characters, so it needs at least that many. Otherwise
        // lesson 3 on a view named Shop gives "03-Shop", with "-points" added when there is a
        // target.
        Shoot(_cat.Dialog.IsSpeaking ? $"{_cat.Dialog.Term[^5..]}-says" : _cat.Target is null ? $"{lesson:00}-{view}" : $"{lesson:00}-{view}-points");
    }

    /// <summary>The server is a real one and has its own pace.</summary>
    void Wait(double seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1, Thread.Sleep(4)) _loop.Run(0.1);
    }

    void Shoot(string name)
    {
        // Only the first picture of a name is kept.
        if (!_taken.Add(name)) return;
        for (var i = 0; i < 3; i++, _loop.Step(1 / 60.0)) _loop.Screen.Draw(_surface.Canvas);
        Camera.Save(_surface, Path.Combine(folder, name + ".png"));
    }
}
