/*
 * Shows the savings pot as a status button with a ring for its filling. Changes in savings or
 * achievements lead to Update, which decides on visibility and dot. Open remembers the moment it
 * was looked at, then fetches fresh data before the popup is pushed. Mode, sea and count together
 * make up that moment, so a change in one of them can bring the dot back.
 */
using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The savings pig. A ring around it tells how much it has eaten.</summary>
public sealed class SavingPotButton() : StatusButton(SavingPig.Signs[0], "NAME_POT")
{
    const float Radius = 31, RingWidth = 5;

    [Inject] readonly SavingPotAndVIPController _savings = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly ProgressViewModel _progress = null!;
    [Inject] readonly IContentAccess _contents = null!;

    (int Level, int Count) _shown;
    (GameMode Mode, int Sea, int Count) _seen;

    /// <summary>Whoever has looked into it is reminded in the next sea, or when it has eaten more.</summary>
    (GameMode, int, int) Moment => (_progress.CurGameMode, _progress.CurrentMap.Index, _savings.CurCount);

    /// <summary>
    /// The prepended value runs Update once on subscribing, so the button is right before anything
    /// has changed.
    /// </summary>
    internal void Construct() => _savings.StateChangedAsObservable().Merge(_achievementViewModel.StateChangedAsObservable()).Prepend(default(bool)).Subscribe(_ => Update()).RegisterTo(Life);

    /// <summary>It wants to be bought.</summary>
    protected override DotRank DotRank => DotRank.Invitation;

    protected override string Explain() => _savings.Pot is { } pot && !_savings.IsFull
        ? LocalizeHelper.FromDescription("DESC_POT_EATING", pot.Reward - _savings.CurCount) : LocalizeHelper.FromDescription("DESC_POT_CALM");

    protected override void Open()
    {
        // Has to be stored before Update, which compares it with the present moment and so takes
        // the dot away.
        _seen = Moment;
        Update();
        OpenAsync().Forget();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        base.Paint(canvas, area);
        if (_savings.Pot is not { } pot) return;
        using var ring = new SKPathBuilder();
        // The arc begins at the top and runs clockwise: 30 of 120 gives 90 degrees. The clamp
        // keeps the sweep between 0.36 and 359.64 degrees, so an empty pot still has a speck and a
        // full one remains an open arc.
        ring.AddArc(SKRect.Create(area.MidX - Radius, area.MidY - Radius, Radius * 2, Radius * 2), -90, 360 * Math.Clamp((float)_savings.CurCount / pot.Reward, 0.001f, 0.999f));
        using var path = ring.Detach();
        Paper.Stroke(canvas, path, _savings.IsFull ? Theme.Honey : Theme.Aqua, RingWidth);
        // Painted after the ring, which would otherwise run over the dot.
        PaintDot(canvas, area);
    }

    /// <summary>Once the quest is over nothing feeds it any more, so a hungry one leaves.</summary>
    void Update()
    {
        // Needs the first steps done and a pot to show; a full pot stays even when the main
        // sequence is complete, one that is still filling does not.
        Active = _achievementViewModel.IsPastFirstSteps && _savings.Pot is not null && (_savings.IsFull || !_achievementViewModel.GetMainAchievementProgressModel.CompleteSequence);
        HasNotice = _savings.IsFull && _seen != Moment;
        Show(ref _shown, (_savings.Level, _savings.CurCount));
    }

    async Task OpenAsync()
    {
        await _savings.GetSavingPotAndVIPInfoAsync();
        // Looked at again after the wait, because the answer may have left no pot to open.
        if (_savings.Pot is not null) _contents.PushAndRelease(Popup.SavingPotPopup, null, ContentLayer.Popup);
    }
}
