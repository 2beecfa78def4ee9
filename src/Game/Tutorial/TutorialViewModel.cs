using Quellor.Engine.Injection;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Tutorial.Lessons;
using R3;

namespace Quellor.Game.Tutorial;

/// <summary>Which lesson comes next. Nothing of it is needed to play: contents open by the main quest, too.</summary>
public sealed partial class TutorialViewModel : TutorialState
{
    /// <summary>The first lesson for those who sailed before there were any.</summary>
    const int FirstOfVeterans = 11;

    [Inject] readonly TutorialRepository _repository = null!;
    [Inject] readonly AchievementViewModel _goals = null!;
    [Inject] readonly ViewContentManager _contents = null!;

    IDisposable? _firstFish;

    /// <summary>From 1 on; one more than there are lessons once all are over.</summary>
    public int TutorialIndex { get; private set; }

    /// <summary>1 once the present of the lesson has been taken.</summary>
    public int FlowSequence { get; private set; }

    public Lesson? Current => InTutorial ? LessonPlan.All[TutorialIndex - 1] : null;

    public override void Initialize()
    {
        // Somebody else may have played before.
        AccessibleGachaType.Clear();
        var saved = _repository.Read();
        (TutorialIndex, FlowSequence) = (Math.Max(1, saved.Flow), saved.Sequence);
        InTutorial = !GMSettings.skipTutorial && TutorialIndex <= LessonPlan.All.Count;
        // The easy fish comes with the cat's words.
        HasCaughtFishForTutorial = true;
        SetAchievementIndicator();
    }

    public override void Dispose()
    {
        _firstFish?.Dispose();
        _indicator?.Dispose();
        base.Dispose();
    }

    /// <summary>Call once contents know whether they are open.</summary>
    public void StartTutorial()
    {
        var hasCaught = _repository.HasCaughtTutorialFish;
        if (TutorialIndex == 1 && !hasCaught && _goals.GetMainAchievementProgressModel.InProgressArrayIndex > 0)
        {
            ConfigHelper.ContentOpened = true;
            Save(FirstOfVeterans, 0);
            hasCaught = true;
            _repository.Update();
        }
        // Without news: they were opened on an earlier day.
        foreach (var content in LessonPlan.All.Take(TutorialIndex - 1).SelectMany(static lesson => lesson.Opens)) _contents.SetOpenState(content, true);
        HasCaughtFishForTutorial = hasCaught;
        if (!hasCaught) _firstFish = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(static fish => fish.IsCatch && FishCreatedForTutorial).Take(1).Subscribe(_ => CatchFishForTutorial());
    }

    public void Open(Lesson lesson)
    {
        foreach (var content in lesson.Opens) _contents.OpenContentFromTutorial(content);
    }

    public void CompleteSequence(int subProgress) => Save(TutorialIndex, subProgress);

    /// <summary>On to the next lesson.</summary>
    public void CompleteTutorialFlow()
    {
        if (Current is not { } lesson) return;
        Open(lesson);
        Save(TutorialIndex + 1, 0);
    }

    void CatchFishForTutorial()
    {
        (HasCaughtFishForTutorial, FishCreatedForTutorial) = (true, false);
        _repository.Update();
    }

    void Save(int index, int sequence)
    {
        (TutorialIndex, FlowSequence) = (index, sequence);
        _repository.Update(index, sequence);
        if (!InTutorial || index <= LessonPlan.All.Count) return;
        InTutorial = false;
        EndTutorialMsg.OnNext(Unit.Default);
    }
}
