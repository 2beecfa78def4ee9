/*
 * Shows the current main goal and answers a press on it. Construct draws the first state and
 * subscribes; each change then runs UpdateMainAchievement, which compares the goal with _shown,
 * lets ShowProgress move the bar, and repaints only if the goal or its completion changed. Paint
 * therefore draws what belongs to the goal, and DrawOver the bar and the amount, which move
 * between repaints. A press leads to an unfinished goal through GoalHints, or completes a finished
 * one and books its reward.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Deck;

/// <summary>The goal of the main quest. A press leads to where it can be reached, and then takes its reward; after the last one the panel is gone.</summary>
public sealed class MainAchievementController : Selectable
{
    const float RunSeconds = 0.25f, BreathSeconds = 1.1f;
    const double NewsSeconds = 0.15;

    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;
    [Inject] readonly SavingPotAndVIPController _savings = null!;

    /// <summary>Over the bar, which is full by then, and clear of a second line above it.</summary>
    static readonly SKRect CollectPlace = Hud.QuestBar with { Top = Hud.QuestBar.Top - 1, Bottom = Hud.QuestBar.Bottom + 13 };

    readonly IndicatorLight _indicator = new(22) { Active = false };
    readonly SceneLabel _amount = new(22, Theme.Cloud, Theme.Night.Fade(0.75f), 2);
    readonly CompositeDisposable _subscriptions = [];
    (int Goal, bool Completable) _shown = (-1, false);
    /// <summary>
    /// The value shown last; -1 until the first one is shown.
    /// </summary>
    double _progress = -1;
    string _amountText = "";
    /// <summary>
    /// The filled part of the bar, from 0 to 1. The tween moves it and DrawOver reads it.
    /// </summary>
    float _part;

    public MainAchievementController()
    {
        (Anchor, Area, Bleed) = (Anchor.TopLeft, new(24, 140, 388, 248), 50);
        Components = [new FollowsLanguage(), new HasTip(Explain, beside: true)];
        AddChild(_indicator);
        Clicked += ThisButton_Click;
    }

    AchievementProgressModel Main => _achievementViewModel.GetMainAchievementProgressModel;

    /// <summary>
    /// The collect button is only painted, not a control of its own, so it borrows the state of the
    /// whole panel.
    /// </summary>
    ButtonState CollectState => State switch
    {
        SelectableState.Pressed => ButtonState.Pressed,
        SelectableState.Highlighted => ButtonState.Hover,
        _ => ButtonState.Normal,
    };

    internal void Construct()
    {
        // Called directly so that the first picture doesn't have to wait for a change of state.
        UpdateMainAchievement();
        _achievementViewModel.StateChangedAsObservable().Subscribe(_ => UpdateMainAchievement()).AddTo(_subscriptions);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var goal = Main.InProgressAchievement;
        // The index counts from zero, the number on the panel from one.
        Hud.Quest(canvas, area, $"{Main.InProgressArrayIndex + 1}", LocalizeHelper.FromName(goal.NameIndex), ItemHelper.GetCurrencySprite(CurrencyType.VeskoCoin),
            goal.RewardAmount.ToString("N0", CultureInfo.InvariantCulture), Main.Completable, State == SelectableState.Highlighted);
        if (Main.Completable) Button.Draw(canvas, CollectPlace, LocalizeHelper.FromName("NAME_COLLECT"), ButtonKind.Main, CollectState, size: 24);
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        // A finished goal has the collect button in the bar's place. The bar is drawn without
        // regard to alpha, so it drops out halfway through a fade instead of standing there at
        // full strength.
        if (alpha < 0.5f || _shown.Completable) return;
        Bar.Draw(canvas, Hud.QuestBar, _part, Theme.Honey);
        _amount.Draw(canvas, _amountText, Hud.QuestBar.MidX, Hud.QuestBar.MidY);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
        _amount.Dispose();
    }

    void UpdateMainAchievement()
    {
        if (Main.CompleteSequence)
        {
            Active = false;
            return;
        }
        // The old pair is kept before _shown is overwritten; both tests below compare against it.
        var (goal, completable) = _shown;
        _shown = (Main.InProgressArrayIndex, Main.Completable);
        _indicator.Active = TutorialState.InTutorial && _shown.Completable;
        ShowProgress(isNewGoal: goal != _shown.Goal);
        // Progress alone ends here, as DrawOver draws it. Going from 3 to 4 of 10 needs no
        // repaint; reaching 10 makes the goal completable and does.
        if (_shown == (goal, completable)) return;
        Refresh();
        if (Stage is null) return;
        // A waiting reward lets the panel swell between 1 and 1.02 without end; otherwise it
        // returns to its plain size.
        if (_shown.Completable) Tweens.Run(BreathSeconds, t => Scale = new(1 + 0.02f * t)).Times(-1, LoopKind.Yoyo).Unscaled().On(this, "scale");
        else Tweens.Scale(this, 1, RunSeconds).Unscaled();
    }

    void ShowProgress(bool isNewGoal)
    {
        // An equal value is enough to stop only within the same goal: after 5 of 5, the next goal
        // may begin at 5 of 10 and needs new text and a new bar.
        if (_progress == Main.ProgressValue && !isNewGoal) return;
        _progress = Main.ProgressValue;
        _amountText = string.Create(CultureInfo.InvariantCulture, $"{Main.ProgressValue:N0}/{Main.RequireProgressValue:N0}");
        // Capped, since progress can go past what is required: 12 of 10 still fills the bar just
        // once.
        var part = (float)Math.Min(1, Main.ProgressValue / Main.RequireProgressValue);
        // A new goal fills its bar from the left. Off the stage the part is set at once, without a
        // tween.
        if (isNewGoal || Stage is null) _part = 0;
        if (Stage is null) _part = part;
        else Tweens.Value(_part, part, RunSeconds, value => _part = value).On(this, "progress");
    }

    Tip? Explain() => Main.Completable ? null : new Tip(LocalizeHelper.FromName(Main.InProgressAchievement.NameIndex), GoalHints.Of(Main.InProgressAchievement));

    void ThisButton_Click()
    {
        if (!Main.Completable)
        {
            GoalHints.GoAsync(Main.InProgressAchievement, _viewContentManager).Forget();
            return;
        }
        // The event and the reward are taken before the goal is completed. Main is read anew each
        // time and may afterwards be the next goal, with another index and amount.
        TapDBHelper.TrackEvent(TapDBHelper.CreateMissionDoneGameEvent(Main.InProgressArrayIndex));
        var reward = Main.InProgressAchievement.RewardAmount;
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        _achievementViewModel.CompleteMainAchievementProcess();
        _savings.UpLoadSaveInfo(reward);
        TellAsync(reward).Forget();
    }

    /// <summary>The coins are seen to fly anyway: where news of an opened content comes up at once, nothing lies over its title.</summary>
    async Task TellAsync(int reward)
    {
        await Frame.DelayUnscaled(NewsSeconds, Life);
        // Asked after the wait and not before it, so that a view opened by the completed goal has
        // had time to come on top.
        if (NavigationHelper.IsTopMostView(Page.LobbyPage))
            NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain(TableExtension.GetCurrencyByCurrencyType(CurrencyType.VeskoCoin).GlobalIndex, reward));
    }
}
