using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Tutorial.Flows;
using R3;

namespace Quellor.Game.Tutorial;

/// <summary>Which lesson comes next, and when. Nothing of it is needed to play: contents open by the main quest, too.</summary>
public sealed partial class TutorialViewModel : TutorialState
{
    /// <summary>The first lesson for those who sailed before there were any.</summary>
    const int FirstOfVeterans = 11;

    [Inject] readonly Container _container = null!;
    [Inject] readonly TutorialRepository _tutorialRepository = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    readonly TutorialProgressModel _tutorialProgressModel = new();
    Queue<TutorialFlowRunner> _flowQueue = [];
    readonly CancellationTokenSource _visit = new();
    TutorialFlowModel _currentTutorialFlowModel;
    IDisposable? _firstFish;

    /// <summary>Tells each <see cref="TutorialFlowModel"/> whose time has come.</summary>
    public MessageBroker StartTutorialFlowMsg { get; } = new();

    /// <summary>From 1 on; one more than there are flows once all are over.</summary>
    public int TutorialIndex => _tutorialProgressModel.TutorialIndex;

    /// <summary>The flow that runs, or waits for its goal.</summary>
    public TutorialFlowModel? Current => InTutorial && _currentTutorialFlowModel.FlowRunner is not null ? _currentTutorialFlowModel : null;

    /// <summary>Here the goals can be relied on.</summary>
    public override void InitializeFinally()
    {
        // Somebody else may have played before, and left in the middle of a lesson.
        AccessibleGachaType.Clear();
        EndIndicatorLock();
        var saved = _container.Resolve<TutorialGetProgressUseCase>().Execute();
        (_tutorialProgressModel.TutorialIndex, _tutorialProgressModel.FlowSequence) = (Math.Max(1, saved.Flow), saved.Sequence);
        if (TutorialIndex == 1 && !saved.HasCaughtTutorialFish && _achievementViewModel.GetMainAchievementProgressModel.InProgressArrayIndex > 0) PassOverForVeterans();
        _flowQueue = new(GetFlowRunners());
        InTutorial = !GMSettings.skipTutorial && _flowQueue.Count > 0;
        // The easy fish comes with the cat's words.
        HasCaughtFishForTutorial = true;
        SetAchievementIndicator();
    }

    public override void Dispose()
    {
        _visit.Cancel();
        _indicator?.Dispose();
        _firstFish?.Dispose();
        base.Dispose();
    }

    /// <summary>Call once the cat is there to speak.</summary>
    public bool StartTutorial()
    {
        if (!InTutorial) return false;
        HasCaughtFishForTutorial = _tutorialRepository.HasCaughtTutorialFish;
        if (!HasCaughtFishForTutorial)
            _firstFish = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(static fish => fish.IsCatch && FishCreatedForTutorial).Take(1).Subscribe(_ => CatchFishForTutorial());
        return TryStartTutorialFlow();
    }

    /// <summary>The next flow that the main quest hasn't left behind waits for its goal.</summary>
    /// <returns>False when there is none: the tutorial is over.</returns>
    public bool TryStartTutorialFlow()
    {
        while (_flowQueue.TryDequeue(out var runner))
        {
            _currentTutorialFlowModel = new(TutorialIndex, _tutorialProgressModel.FlowSequence, runner);
            if (runner.IgnoreCompareToAcheivement || runner.AchievementGid >= _achievementViewModel.InProgressMainAchievementGid)
            {
                StartInTimeAsync(_currentTutorialFlowModel).Forget();
                return true;
            }
            foreach (var content in runner.OpenedContentTypeInThisFlow) _viewContentManager.OpenContentFromTutorial(content);
            CompleteTutorialFlow(_currentTutorialFlowModel);
        }
        EndOfTutorial();
        return false;
    }

    public void CompleteTutorialFlow(TutorialFlowModel model) => Save(model.TutorialIndex + 1, 0);

    /// <summary>The running flow wants to remember something.</summary>
    public void CompleteSequence(int subProgress) => Save(TutorialIndex, subProgress);

    public void CatchFishForTutorial()
    {
        if (Current is { TutorialIndex: 1 } first)
        {
            CompleteSequence(1);
            (first.FlowRunner as TutorialFlow_CatchFish)?.CatchTutorialFish();
        }
        (HasCaughtFishForTutorial, FishCreatedForTutorial) = (true, false);
        _container.Resolve<TutorialFishCatchUseCase>().Execute();
    }

    async Task StartInTimeAsync(TutorialFlowModel model)
    {
        do await Frame.Next(_visit.Token);
        while (_achievementViewModel.InProgressMainAchievementGid < model.FlowRunner.AchievementGid);
        StartTutorialFlowMsg.Publish(model);
    }

    /// <summary>What is done already only leaves its doors open, without news: that was on an earlier day.</summary>
    IEnumerable<TutorialFlowRunner> GetFlowRunners()
    {
        var runners = TutorialFlows.Make();
        foreach (var done in runners.Take(TutorialIndex - 1))
        {
            foreach (var content in done.OpenedContentTypeInThisFlow) _viewContentManager.SetOpenState(content, true);
            done.SetFlowSkip();
        }
        return runners.Skip(TutorialIndex - 1);
    }

    void PassOverForVeterans()
    {
        ConfigHelper.ContentOpened = true;
        Save(FirstOfVeterans, 0);
        _tutorialRepository.Update();
    }

    void Save(int index, int sequence)
    {
        (_tutorialProgressModel.TutorialIndex, _tutorialProgressModel.FlowSequence) = (index, sequence);
        _container.Resolve<TutorialCompleteUseCase>().Execute(_tutorialProgressModel);
    }

    void EndOfTutorial()
    {
        InTutorial = false;
        EndTutorialMsg.OnNext(Unit.Default);
    }
}
