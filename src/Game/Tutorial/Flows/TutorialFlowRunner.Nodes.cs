using System.Globalization;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Shop.Draws;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>What stories are made of. Each wait also ends when the story begins anew.</summary>
public abstract partial class TutorialFlowRunner
{
    /// <summary>A view has to stand still for so long before the cat speaks about it, and a reward may be looked at.</summary>
    protected const double SettleSeconds = 0.5, AdmireSeconds = 2;
    /// <summary>One catch may follow the other: after so long the cat speaks in between, and later while it keeps the next fish away.</summary>
    const double LongestNews = 7, LongestCatch = 25;
    /// <summary>Whoever has gone to make tea finds the words still there, and fish as well.</summary>
    const double LongestHold = 60;
    /// <summary>Words in a panel may follow those that led there: nothing bites in between.</summary>
    const double HoldAfterWords = 2;

    bool _hasWords;
    double _heldUntil;

    /// <summary>What happens there comes first.</summary>
    bool IsSeaInSight => Place == Deck || View<SidePopupBase>(Place) is not null;

    /// <summary>
    /// Words, and what they are about. Those that were read already are left out. Where something is lit the rest lies in the dark: no
    /// fish bites from now on, and the one on the line is landed first.
    /// </summary>
    /// <param name="isNeedless">By now.</param>
    protected async Task Say(int line, CatMood mood, Func<bool>? isNeedless = null)
    {
        while (!_told.Contains(line))
        {
            if (!_hasWords && _pointedAt is not null) _heldUntil = Now + LongestHold;
            _hasWords = true;
            await Calm(isNeedless);
            if (isNeedless?.Invoke() == true) break;
            if (await WaitForDialog(line, mood)) _told.Add(line);
        }
        (_hasWords, _heldUntil) = (false, Math.Min(_heldUntil, Now + HoldAfterWords));
        HasTaught |= Place != Deck;
    }

    /// <summary>The cat says where to go, and its paw stays there until the player has come.</summary>
    /// <param name="door">None: what it points at already.</param>
    /// <param name="again">Said to whoever comes back without having done it.</param>
    protected async Task LeadTo(string view, int line, CatMood mood, Func<Selectable?>? door = null, int again = 0)
    {
        if (!IsOpen(view))
        {
            if (door is not null) Indicate(door);
            await Say(HasTaught && again > 0 && _told.Contains(line) ? again : line, mood, () => IsOpen(view));
            await WaitForPushView(view);
        }
        StaysIn(view);
    }

    /// <summary>The goal is reached, and its reward waits; whoever was faster needs no words about it.</summary>
    protected Task ShowReward(int line)
    {
        Indicate(GoalCard);
        return Say(line, CatMood.Cheering, () => !CanCollect);
    }

    /// <summary>From here on the story is about this view, for as long as it is open.</summary>
    protected void StaysIn(string view)
    {
        if (Place != view) _way.Add(view);
        StaysWhile(() => IsOpen(view));
    }

    protected void StaysWhile(Func<bool> condition) => _conditions.Add(condition);

    protected void Next(Action step) => SendCustomEvent("NextTutorialSequence", FlowSequenceList.IndexOf(step));

    protected void SignalWhen(Func<bool> condition, int signal)
    {
        WaitAsync().Forget();

        async Task WaitAsync()
        {
            await Frame.Until(condition, _telling);
            Signal(signal);
        }
    }

    protected async Task WaitFor(int signal) => await Frame.Until(() => FlowProgress == signal, _telling);

    protected async Task WaitForPushView(string viewName) => await Frame.Until(() => IsTop(viewName), _telling);

    /// <summary>Until nothing else wants to be looked at: no show of a reward, no news, no fish on the line that is to be the last, no other view.</summary>
    protected async Task Calm(Func<bool>? isNeedless = null, double seconds = SettleSeconds)
    {
        var news = Container.TryResolve<NewsPlace>();
        var longest = _heldUntil > 0 ? LongestCatch : LongestNews;
        var (calmFrom, latest) = (Now + seconds, Now + longest);
        await Frame.Until(() =>
        {
            if (isNeedless?.Invoke() == true) return true;
            if (!IsTop(Place) || IsUnderWay) (calmFrom, latest) = (Now + seconds, Now + longest);
            else if (In<GachaProcessArea>(Place) is { IsRunning: true }) calmFrom = Now + AdmireSeconds;
            else if (IsSeaInSight && news?.HasBoss == true) (calmFrom, latest) = (Now + seconds, Now + longest);
            else if (IsSeaInSight && Now < latest && (news?.IsTaken == true || _heldUntil > 0 && !IsLineFree)) calmFrom = Now + seconds;
            return Now >= calmFrom;
        }, _telling);
    }

    /// <summary>What the paw points at is lit.</summary>
    async Task<bool> WaitForDialog(int line, CatMood mood)
    {
        var lit = _pointedAt?.Invoke() is { ActiveInHierarchy: true, VisibleAlpha: > 0.5f } control ? control : null;
        var term = string.Create(CultureInfo.InvariantCulture, $"DESC_TUTORIAL_{TutorialFlowModel.TutorialIndex:00}_{line:00}");
        return await Requirements.DialogController.ShowDialogAsync(new([term], [mood], lit), _telling);
    }

    /// <summary>Whoever looks elsewhere meanwhile, or is at an event, goes on fishing.</summary>
    void HoldFight() => SetTutorialPauseState(Now < _heldUntil && (!_hasWords || IsTop(Place)) && !ConfigHelper.OnSavePower && !Container.Resolve<FishingShareData>().IsAtEvent);

    /// <summary>The lure is out, and nothing will bite.</summary>
    bool IsLineFree => Container.Resolve<GameManager>().CurrentMode.CurrentState == FishingFsmState.WaitForHooking && Container.Resolve<FishingShareData>().IsFishHeldBack;

    static void SetTutorialPauseState(bool active) => TutorialState.PausedFightingForTutorial = active;

    /// <summary>To another sea, on a trip whose page isn't open yet, or between two panels.</summary>
    protected bool IsUnderWay => ConfigHelper.OnSavePower || Container.Resolve<ViewContentManager>().IsOpening
        || SingleNavigation.Instance is { IsSeaCovered: true }
        || IsTop(Deck) && Container.Resolve<FishingShareData>().IsAtEvent;

    static double Now => GameLoop.Current.Clock.UnscaledTime;
}
