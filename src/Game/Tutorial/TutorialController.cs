/*
 * Runs the lessons on screen. Construct subscribes to the view model's start message; each message
 * gives a flow fresh requirements and starts its runner, with this controller as the listener. The
 * runner reports back through the listener methods, which leave saving and the choice of the next
 * flow to the view model. Construct must come before any report, since they go through the view
 * model it stores.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Tutorial.Flows;
using Quellor.Game.Tutorial.Guide;
using R3;

namespace Quellor.Game.Tutorial;

/// <summary>Gives the lessons: it runs each flow whose time has come, and passes on what the flow reports.</summary>
public sealed class TutorialController : UiObject, ITutorialEventListener
{
    const double GreetingSeconds = 3.5;

    [Inject] readonly Container _diContainer = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    TutorialViewModel _tutorialViewModel = null!;
    TutorialFlowModel _tutorialFlowModel;
    TutorialFlowRequirements? _requirements;

    public TutorialController()
    {
        Anchor = Anchor.Fill;
        AddChild(Dialog);
    }

    public TutorialDialogController Dialog { get; } = new();

    /// <summary>What the paw points at now.</summary>
    public Selectable? Target => _requirements?.IndicatorRect is { ActiveInHierarchy: true } paw ? paw.Target : null;

    /// <summary>The view that the lesson is about.</summary>
    public string Place => _requirements is { IsAlive: true } ? _tutorialFlowModel.FlowRunner.Place : "";

    internal void Construct(TutorialViewModel tutorialViewModel)
    {
        _tutorialViewModel = tutorialViewModel;
        tutorialViewModel.StartTutorialFlowMsg.Receive<TutorialFlowModel>().Subscribe(StartTutorialFlow).RegisterTo(Life);
        // The order of the two conditions matters: StartTutorial may pass over flows and raise the
        // index, so the index is read afterwards. The greeting comes only when the first flow is
        // still the one waiting.
        if (tutorialViewModel.StartTutorial() && tutorialViewModel.TutorialIndex == 1) GreetAsync().Forget();
    }

    public void StartTutorialFlow(TutorialFlowModel model)
    {
        _tutorialFlowModel = model;
        Log.Verbose(nameof(TutorialController), $"StartTutorialFlow: {model.TutorialIndex}");
        // Each flow has its own requirements. Place and OnUpdate take their being alive as the
        // sign that the flow still runs.
        AddChild(_requirements = new TutorialFlowRequirements(Dialog));
        model.FlowRunner.Initialize(_diContainer, this, model, _requirements);
        model.FlowRunner.StartTutorialFlow();
    }

    public void CompleteFlowSequence(int subProgress) => _tutorialViewModel.CompleteSequence(subProgress);

    /// <summary>
    /// Saves the index after the flow's own with sequence 0: flow 3 leaves 4 and 0. It starts
    /// nothing; the next flow comes only through TryNextTutorialFlow.
    /// </summary>
    public void CompleteTutorialFlow(int unused)
    {
        Log.Verbose(nameof(TutorialController), $"CompleteTutorialFlow: {_tutorialFlowModel.TutorialIndex}");
        _tutorialViewModel.CompleteTutorialFlow(_tutorialFlowModel);
    }

    public void TryNextTutorialFlow(int unused) => _tutorialViewModel.TryStartTutorialFlow();

    public void OpenContent(ContentType contentType) => _viewContentManager.OpenContentFromTutorial(contentType);

    public void OnBlockRayCastButton_Click() => NavigationHelper.PushToastMessageWithLocalized("DESC_TUTORIAL_BUTTON_LOCK");

    /// <summary>The developer's line can end the lessons at any moment.</summary>
    protected override void OnUpdate()
    {
        // Before the first flow the model is a default struct whose runner is null; the check on
        // the requirements keeps it from being called.
        if (!TutorialViewModel.InTutorial && _requirements is { IsAlive: true }) _tutorialFlowModel.FlowRunner.EndTutorialFlow();
    }

    /// <summary>Once the sea's name is read and the ship has come to rest: it would hide the angler.</summary>
    async Task GreetAsync()
    {
        await Frame.DelayUnscaled(GreetingSeconds, Life);
        NavigationHelper.PushToastMessageWithLocalized("DESC_TUTORIAL_START");
    }
}
