/*
 * Lights its control while the tutorial's request equals its own type exactly, with no regard to
 * which view is on top. With type None it stays idle until Activate is given another.
 */
using Quellor.Game.App.Tutorial;
using R3;

namespace Quellor.Game.Player.Views.Indicators;

/// <summary>Answers to one request alone, wherever its control is shown.</summary>
public sealed class TutorialIndicatorListener(float radius, TutorialIndicatorType type = TutorialIndicatorType.None) : TutorialIndicatorBase(radius)
{
    TutorialIndicatorType _indicatorType = type;

    public void Activate(TutorialIndicatorType type)
    {
        _indicatorType = type;
        Activate();
    }

    public override void Activate()
    {
        // Drops the earlier subscription first, so that activating again with a new type leaves no
        // old listener switching the light.
        Dispose();
        if (!TutorialState.InTutorial || _indicatorType == TutorialIndicatorType.None) return;
        // The last lesson takes the light with it.
        Disposable = TutorialState.ActivatedIndicatorType.TakeUntil(TutorialState.EndTutorialMsg).TakeWhile(static _ => TutorialState.InTutorial)
            .Subscribe(wanted => indicatorObj.Active = wanted == _indicatorType, _ => indicatorObj.Active = false);
    }

    protected override void OnStart() => Activate();
}
