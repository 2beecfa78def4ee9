using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Start;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Lessons;
using SkiaSharp;

namespace Quellor.Gallery.Tutorial;

/// <summary>Somebody who presses what the cat points at, through all its lessons, and keeps a picture of each word and each paw.</summary>
sealed class LessonWalk(string folder, string language)
{
    /// <summary>Presses in one lesson after which it is left alone.</summary>
    const int MostPresses = 120;

    /// <summary>Nobody leaves these on purpose.</summary>
    static readonly string[] OnTheWay = ["LobbyPage", "SecretSeaGoldenFisheryPage", "SecretSeaFishingContestPage", "SecretSeaConquerorOfSeaPage"];

    readonly GameLoop _loop = new();
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Camera.Size.Width, Camera.Size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    readonly HashSet<string> _taken = [];
    TutorialController _cat = null!;

    static T Get<T>() where T : class => GameSceneController.Instance.Container.Resolve<T>();

    public void Go(int from)
    {
        _loop.Screen.Resize(Camera.Size.Width, Camera.Size.Height);
        var root = _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill });
        new VisitScene { HasLessons = true }.Build(root, _loop);
        LanguageConfig.ChangeLanguage(Math.Max(0, LanguageConfig.LanguageCodes.ToList().IndexOf(language)));
        _cat = _loop.Stage.Find<TutorialController>()!;
        var lessons = Get<TutorialViewModel>();
        while (lessons.TutorialIndex < from) lessons.CompleteTutorialFlow();
        for (var (lesson, presses) = (0, 0); lessons.Current is { } current; presses++)
        {
            if (lesson != lessons.TutorialIndex)
            {
                (lesson, presses) = (lessons.TutorialIndex, 0);
                GetRich();
            }
            while (Get<AchievementViewModel>().InProgressMainAchievementGid < current.Goal || presses > MostPresses) PassGoal(ref presses);
            Follow(lesson);
        }
        _surface.Dispose();
        _loop.Dispose();
    }

    static void GetRich()
    {
        foreach (var currency in Get<ItemViewModel>().Currencies.Keys) Get<ItemViewModel>().VariateCurrency(currency, 1e5);
        Get<GetItemUseCase>().Execute([.. Equipment.Manager.Take(12).Select(static row => new ItemBase(row.GlobalIndex, 30))]);
    }

    void PassGoal(ref int presses)
    {
        var main = Get<AchievementViewModel>().GetMainAchievementProgressModel;
        main.ProgressValue = Math.Max(main.ProgressValue, main.RequireProgressValue);
        Get<AchievementViewModel>().CompleteMainAchievementProcess();
        presses = 0;
        Wait(0.3);
    }

    void Follow(int lesson)
    {
        var guide = _cat.Guide;
        if (guide.IsSpeaking)
        {
            Wait(0.9);
            Shoot($"{guide.Term[^5..]}-says");
            Press(guide.Lit);
        }
        else if (guide.Target is { } target)
        {
            Wait(0.6);
            if (guide.Target != target || guide.IsSpeaking) return;
            Shoot($"{lesson:00}_{_cat.Hint?.Line ?? 0:00}-{SingleNavigation.Instance!.GetTopViewName()}-points");
            Press(target);
        }
        else if (_cat.Hint is { View: "CharacterSidePopup" }) Press(Surroundings.Find<UpgradeCellView>(SingleNavigation.Instance, static cell => cell.VisibleAlpha > 0 && cell.EnhanceButton.IsUsable)?.EnhanceButton);
        else if (_cat.Hint is null && !OnTheWay.Contains(SingleNavigation.Instance!.GetTopViewName()))
        {
            Shoot($"{lesson:00}-{SingleNavigation.Instance!.GetTopViewName()}");
            _loop.Keys.Press(Key.Escape);
            _loop.Step(1 / 60.0);
            _loop.Keys.Release(Key.Escape);
        }
        else Wait(2);
        Wait(0.7);
    }

    void Press(UiObject? target)
    {
        var at = target is { IsAlive: true, Width: > 0 } ? target.ToScreenPoint(new(target.Width / 2, target.Height / 2)) : new SKPoint(Camera.Size.Width / 2f, Camera.Size.Height / 2f);
        _loop.Pointer.Move(at.X, at.Y);
        _loop.Pointer.Press();
        _loop.Step(1 / 60.0);
        _loop.Pointer.Release();
        _loop.Step(1 / 60.0);
        _loop.Pointer.Move(-100, -100);
    }

    /// <summary>The server is a real one and has its own pace.</summary>
    void Wait(double seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1, Thread.Sleep(4)) _loop.Run(0.1);
    }

    void Shoot(string name)
    {
        if (!_taken.Add(name)) return;
        for (var i = 0; i < 3; i++, _loop.Step(1 / 60.0)) _loop.Screen.Draw(_surface.Canvas);
        Camera.Save(_surface, Path.Combine(folder, name + ".png"));
    }
}
