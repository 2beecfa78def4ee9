using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Missions;
using R3;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>
/// How a story is told. It never has to wait for a player who is somewhere else: when the view that it speaks of goes away, all that it
/// has changed there is put back, and it begins anew. What has been said already and where the player has got to already is passed over.
/// </summary>
public abstract partial class TutorialFlowRunner
{
    readonly HashSet<int> _told = [];
    readonly List<Func<bool>> _conditions = [];
    readonly CompositeDisposable _scene = [];
    readonly List<string> _way = [Deck];
    CancellationToken _telling;
    Func<Selectable?>? _pointedAt;

    /// <summary>The view that the story has reached.</summary>
    public string Place => _way[^1];

    /// <summary>The player has been where it leads, and was told there what to do.</summary>
    protected bool HasTaught { get; private set; }

    /// <summary>Its present has been taken, perhaps in an earlier visit.</summary>
    protected bool IsGiftTaken { get; private set; }

    /// <summary>The player can do now what was taught, or has done it without words.</summary>
    protected virtual bool IsDone => IsReached;

    /// <summary>Later goals lead elsewhere: no paw may point the old way.</summary>
    protected virtual bool IsOvertaken => IsBehind;

    protected AchievementViewModel Goals => Container.Resolve<AchievementViewModel>();
    protected bool CanCollect => Goals.GetMainAchievementProgressModel.Completable;
    protected bool IsReached => IsBehind || CanCollect || Goals.GetMainAchievementProgressModel.CompleteSequence;

    bool IsBehind => Goals.InProgressMainAchievementGid > AchievementGid;

    /// <summary>The words come first.</summary>
    bool CanPoint => IsTop(Place) && !_hasWords;

    /// <summary>Leads up to the deed.</summary>
    protected abstract Task TeachAsync();

    /// <summary>The last words, for whoever is still there.</summary>
    protected virtual Task PraiseAsync() => Task.CompletedTask;

    async Task PlayAsync()
    {
        IsGiftTaken = TutorialFlowModel.FlowSequence > 0;
        try
        {
            while (!IsDone && !IsOvertaken)
            {
                _way.RemoveRange(1, _way.Count - 1);
                await TellAsync(TeachAsync, () => IsDone || IsOvertaken);
            }
            // Whoever has closed the view meanwhile hears it where they are now.
            for (var isHeard = IsOvertaken; !isHeard;) isHeard = await TellAsync(PraiseAsync, null);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // A lesson less is better than a game that can't be played.
            Log.Error(nameof(TutorialFlowRunner), $"Lesson {TutorialFlowModel.TutorialIndex} ends early: {error}");
        }
        SendCustomEvent("CompleteTutorialFlow");
        SendCustomEvent("TryNextTutorialFlow");
    }

    /// <param name="isOver">None: once it has been told.</param>
    /// <returns>Whether it was told to its end.</returns>
    async Task<bool> TellAsync(Func<Task> story, Func<bool>? isOver)
    {
        using var telling = CancellationTokenSource.CreateLinkedTokenSource(Requirements.Life);
        _telling = telling.Token;
        while (_way.Count > 1 && !IsOpen(Place)) _way.RemoveAt(_way.Count - 1);
        StaysIn(Place);
        var told = story();
        try
        {
            while (GoesOn(told, isOver))
            {
                HoldFight();
                await Frame.Next(Requirements.Life);
            }
            telling.Cancel();
            await told;
        }
        catch (OperationCanceledException) when (!Requirements.Life.IsCancellationRequested) { }
        finally
        {
            LeaveScene();
        }
        await Frame.Next(Requirements.Life);
        return told.IsCompletedSuccessfully;
    }

    /// <summary>Words wait until they are read, but not over a view that came in between.</summary>
    bool GoesOn(Task told, Func<bool>? isOver)
    {
        if (Requirements.DialogController is { IsSpeaking: true } cat)
        {
            if (!IsTop(Place)) cat.Silence();
            return true;
        }
        if (told.IsFaulted || told.IsCanceled || !_conditions.TrueForAll(static holds => holds())) return false;
        return isOver is null ? !told.IsCompleted : !isOver();
    }

    void LeaveScene()
    {
        (_hasWords, _heldUntil) = (false, 0);
        SetTutorialPauseState(false);
        _conditions.Clear();
        _scene.Clear();
        DisableIndicator();
    }
}
