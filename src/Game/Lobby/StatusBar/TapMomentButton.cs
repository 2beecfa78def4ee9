/*
 * Polls TapMomentHelper on the unscaled clock and turns its message count into the dot. OnUpdate
 * alternates between two steps, told apart by _isAsked: a fetch, then a look at the count. Apart
 * from that, changes in the achievement model decide whether the button is there at all.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Services.Platform;
using R3;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The way to the players' pages, where there are any. A dot tells of something unread.</summary>
public sealed class TapMomentButton() : StatusButton(MenuIcons.Globe, "NAME_MOMENTS")
{
    const double LookSeconds = 60, AnswerSeconds = 1;

    [Inject] readonly AchievementViewModel _achievementViewModel = null!;

    double _next;
    bool _isAsked;

    /// <summary>
    /// Prepend runs the handler once on subscribing, so Active is right before the first change
    /// arrives.
    /// </summary>
    internal void Construct() => _achievementViewModel.StateChangedAsObservable().Prepend(default(bool)).Subscribe(_ => Active = TapMomentHelper.IsAvailable && _achievementViewModel.IsPastFirstSteps).RegisterTo(Life);

    protected override string Explain() => LocalizeHelper.FromDescription("DESC_MOMENTS");

    protected override void Open() => TapMomentHelper.DirectlyOpen();

    /// <summary>The answer comes a moment after the question.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var now = GameLoop.Current.Clock.UnscaledTime;
        if (now < _next) return;
        if (_isAsked) HasNotice = TapMomentHelper.GetMsgCount() > 0;
        else TapMomentHelper.FetchNotification();
        _isAsked = !_isAsked;
        // _isAsked has just been flipped: a fetch at 100 s is read at 101 s, and the next fetch
        // falls at 161 s.
        _next = now + (_isAsked ? AnswerSeconds : LookSeconds);
    }
}
