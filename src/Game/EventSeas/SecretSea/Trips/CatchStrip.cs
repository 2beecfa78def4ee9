/*
 * Keeps the strip of waves in step with the trip. Each state change calls Follow, which compares
 * the current round and wave with the pair last shown and returns when they are equal. A new round
 * builds a new row of waves, while a new wave in the same round only moves the strip on. OnCreated
 * calls Follow itself, so the strip doesn't wait for a first change.
 */
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.EventSeas.SecretSea.GoldenFishery;
using Quellor.Game.Fishing.Progress.Strip;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>The waves of a trip: round after round of three in the fishery, nine in a row in the contest.</summary>
sealed class CatchStrip : UiObject
{
    readonly SecretSeaViewModelBase _sea;
    readonly SecretSeaProgressInfoArea _strip;
    IDisposable? _changes;
    (int Round, int Wave) _shown;

    public CatchStrip(SecretSeaViewModelBase sea)
    {
        (_sea, Anchor, BlocksTouches) = (sea, Anchor.Fill, false);
        Children = [_strip = new SecretSeaProgressInfoArea()];
    }

    (int Round, int Wave) Now => _sea switch
    {
        SecretSeaGoldenFisheryViewModel { ProgressData: var trip } => (trip.Cycle, trip.Wave),
        SecretSeaFishingContestViewModel { ProgressData: var trip } => (1, trip.Wave),
        _ => (1, 1),
    };

    protected override void OnCreated()
    {
        _strip.ShowStageInfo(LocalizeHelper.FromName(EventWaters.MapOf(_sea.Mode).NameIndex), SecretSeaWords.PlaceOf(_sea));
        _changes = _sea.StateChangedAsObservable().Subscribe(_ => Follow());
        Follow();
    }

    protected override void OnDestroyed() => _changes?.Dispose();

    void Follow()
    {
        var now = Now;
        if (now == _shown) return;
        // The pair shown starts as (0, 0), so a first round of 1 counts as new and builds the row.
        // The contest stays at round 1 and therefore builds its row once.
        var isNewRound = now.Round != _shown.Round;
        if (isNewRound && _sea is SecretSeaGoldenFisheryViewModel) _strip.CreateWaves(Constants.SECRET_SEA_GOLDEN_FISHERY_MAX_WAVE, true);
        else if (isNewRound) _strip.CreateWaves(Constants.SECRET_SEA_FISHING_CONTEST_MAX_WAVE, false);
        // A fresh row has no earlier wave to move from, so it is set at once.
        _strip.OnWaveChanged(now.Wave, immediately: isNewRound);
        _shown = now;
    }
}
