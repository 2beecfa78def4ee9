using Quellor.Engine.Injection;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;

namespace Quellor.Simulation;

/// <summary>Somebody who presses what the ship's cat points at, on the game's real screens.</summary>
public sealed class Pupil(GameLoop loop, TutorialController cat, Container scene)
{
    /// <summary>Nobody leaves these on purpose.</summary>
    static readonly string[] OnTheWay = ["LobbyPage", "SecretSeaGoldenFisheryPage", "SecretSeaFishingContestPage", "SecretSeaConquerorOfSeaPage"];

    /// <summary>Lets seconds go by.</summary>
    public Action<double> Wait { get; init; } = seconds => loop.Run(seconds);

    /// <summary>Called before each press that answers the cat, and before a screen is left.</summary>
    public Action? Look { get; init; }

    /// <summary>One press, or a while in which nothing is to be pressed.</summary>
    public void Follow()
    {
        var top = SingleNavigation.Instance!.GetTopViewName();
        if (cat.Dialog.IsSpeaking)
        {
            Look?.Invoke();
            Wait(0.4);
            Press(cat.Dialog.Lit);
        }
        else if (cat.Target is { } target)
        {
            Look?.Invoke();
            if (cat.Target == target && !cat.Dialog.IsSpeaking) Press(target);
        }
        else if (cat.Place == Places.GrowthPanel && top == cat.Place)
            Press(Places.Find<UpgradeCellView>(SingleNavigation.Instance, static cell => cell.VisibleAlpha > 0 && cell.EnhanceButton.IsUsable)?.EnhanceButton);
        else if (cat.Place != top && !OnTheWay.Contains(top))
        {
            Look?.Invoke();
            loop.Tap(Key.Escape);
        }
        else Wait(2);
        Wait(0.7);
    }

    /// <summary>The sea, where there is nothing else.</summary>
    public void Press(UiObject? target)
    {
        if (target is { IsAlive: true, Width: > 0 }) loop.ClickOn(target);
        else loop.ClickAt(loop.Screen.WindowSize.X / 2, loop.Screen.WindowSize.Y * 0.46f);
    }

    /// <summary>The goal in progress is reached and its reward taken, whatever it is.</summary>
    public void PassGoal()
    {
        var goals = scene.Resolve<AchievementViewModel>();
        var main = goals.GetMainAchievementProgressModel;
        main.ProgressValue = Math.Max(main.ProgressValue, main.RequireProgressValue);
        goals.CompleteMainAchievementProcess();
        Wait(0.3);
    }

    public void GetRich()
    {
        var purse = scene.Resolve<ItemViewModel>();
        foreach (var currency in purse.Currencies.Keys) purse.VariateCurrency(currency, 1e5);
        scene.Resolve<GetItemUseCase>().Execute([.. Equipment.Manager.Take(12).Select(static row => new ItemBase(row.GlobalIndex, 30))]);
    }
}
