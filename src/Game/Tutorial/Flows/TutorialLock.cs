using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Tutorial.Guide;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>Keeps the player in a view, with nothing to press but what the paw points at. It opens by itself when there is nothing of that kind.</summary>
/// <param name="refuse">A press elsewhere.</param>
sealed class TutorialLock(string place, ViewController view, IEnumerable<Selectable> buttons, PawIndicator paw, Func<bool> isSpeaking, Action refuse) : UiObject
{
    const double LongestSeconds = 10;

    readonly List<Selectable> _locked = [.. buttons.Where(static button => button.Enabled)];
    double _pointedAt;

    protected override void OnCreated()
    {
        _pointedAt = GameLoop.Current.Clock.UnscaledTime;
        view.SetActiveBackKey(false);
        foreach (var button in _locked)
        {
            button.Enabled = false;
            button.PointerClicked += refuse;
        }
    }

    public void Free(Selectable? button)
    {
        if (button is null || !_locked.Remove(button)) return;
        button.Enabled = true;
        button.PointerClicked -= refuse;
    }

    protected override void OnUpdate()
    {
        var now = GameLoop.Current.Clock.UnscaledTime;
        paw.Insists = NavigationHelper.IsTopMostView(place);
        if (paw.Target is not null || !paw.Insists || isSpeaking()) _pointedAt = now;
        else if (now - _pointedAt > LongestSeconds) Destroy();
    }

    protected override void OnDestroyed()
    {
        while (_locked.Count > 0) Free(_locked[^1]);
        view.SetActiveBackKey(true);
        paw.Insists = false;
        base.OnDestroyed();
    }
}
