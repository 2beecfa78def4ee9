using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using R3;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>
/// A lesson of the ship's cat. Its steps find and prepare what is needed on the screen and write into <see cref="FlowProgress"/> what
/// the player does there; its story (see the other half of this class) says, points, waits and gives, and calls the steps through hooks,
/// which nobody hears any more once the flow has ended.
/// </summary>
/// <param name="achievementGid">The goal of the main quest at which it begins.</param>
public abstract partial class TutorialFlowRunner(int achievementGid)
{
    readonly Dictionary<string, Action<int>> _hooks = [];

    public int AchievementGid { get; set; } = achievementGid;

    /// <summary>It isn't passed over when the main quest has gone on without it.</summary>
    public bool IgnoreCompareToAcheivement { get; protected init; }

    /// <summary>What it opens, when it runs or when it is passed over.</summary>
    public virtual IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [];

    protected Container Container { get; private set; } = null!;
    protected TutorialFlowRequirements Requirements { get; private set; } = null!;
    protected ITutorialEventListener TutorialEventListener { get; private set; } = null!;
    protected TutorialFlowModel TutorialFlowModel { get; private set; }
    protected List<Action> FlowSequenceList { get; } = [];

    /// <summary>Ends with the flow.</summary>
    protected CompositeDisposable CompositeDisposable { get; } = [];

    protected int FlowProgress => Requirements.FlowProgress;

    public void Initialize(Container container, ITutorialEventListener tutorialEventListener, TutorialFlowModel flowModel, TutorialFlowRequirements requireComponents) =>
        (Container, TutorialEventListener, TutorialFlowModel, Requirements) = (container, tutorialEventListener, flowModel, requireComponents);

    public virtual void StartTutorialFlow()
    {
        (Requirements.TutorialIndex, Requirements.FlowProgress) = (TutorialFlowModel.TutorialIndex, TutorialFlowModel.FlowSequence);
        _telling = Requirements.Life;
        SetFlowSequence();
        _hooks["CompleteFlowSequence"] = TutorialEventListener.CompleteFlowSequence;
        _hooks["NextTutorialSequence"] = NextTutorialSequence;
        _hooks["CompleteTutorialFlow"] = TutorialEventListener.CompleteTutorialFlow;
        _hooks["TryNextTutorialFlow"] = value =>
        {
            EndTutorialFlow();
            TutorialEventListener.TryNextTutorialFlow(value);
        };
        _hooks["OpenContent"] = OpenContent;
        _hooks["OpenContents"] = OpenContents;
        PlayAsync().Forget();
    }

    public virtual void EndTutorialFlow()
    {
        _hooks.Clear();
        FlowSequenceList.Clear();
        LeaveScene();
        Requirements.Destroy();
        CompositeDisposable.Dispose();
    }

    /// <summary>Fills the list of steps, and does what the flow begins with.</summary>
    protected abstract void SetFlowSequence();

    /// <summary>For a flow that was done on an earlier day.</summary>
    public virtual void SetFlowSkip() { }

    public void NextTutorialSequence(int index) => FlowSequenceList[index]();

    public void OpenContent(int index) => TutorialEventListener.OpenContent(OpenedContentTypeInThisFlow[index]);

    public virtual void OpenContents(int unused)
    {
        foreach (var content in OpenedContentTypeInThisFlow) TutorialEventListener.OpenContent(content);
    }

    /// <summary>Tells the story what the player has done. They may be faster than the story's beginning.</summary>
    protected void Signal(int progress)
    {
        if (Requirements is { } running) running.FlowProgress = progress;
    }

    protected void SendCustomEvent(string name, int value = 0) => _hooks.GetValueOrDefault(name)?.Invoke(value);

    /// <param name="target">Looked for again and again: views come and go.</param>
    protected void Indicate(Func<Selectable?> target)
    {
        Requirements.IndicatorRect.Active = true;
        Requirements.IndicatorRect.Point(() => CanPoint ? target() : null);
        _pointedAt = target;
    }

    protected void DisableIndicator()
    {
        Requirements.IndicatorRect.Point(null);
        Requirements.IndicatorRect.Active = false;
        _pointedAt = null;
    }

    protected void DetectPoppedView(ViewController? view, Action? doOnPopped) =>
        view?.OnPopAsObservable().Take(1).Subscribe(_ => doOnPopped?.Invoke()).AddTo(_scene);
}
