/*
 * Lights a control during the tutorial, but only with the lobby on top. The subscription merely
 * notes whether the light is wanted; OnUpdate compares that with the open views each frame and
 * switches it.
 */
using Quellor.Engine.Objects;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using R3;

namespace Quellor.Game.Player.Views.Indicators;

/// <summary>Answers to any of its flags, while nothing lies over the lobby.</summary>
public sealed class AdvancedTutorialIndicatorListener(float radius, TutorialIndicatorType type) : TutorialIndicatorBase(radius)
{
    bool _isWanted;

    public override void Activate()
    {
        Dispose();
        if (!TutorialState.InTutorial || type == TutorialIndicatorType.None) return;
        // True when no wanted bit lies outside type: with type 6, 2 passes, but 3 leaves bit 1
        // over.
        Disposable = TutorialState.ActivatedIndicatorType.Subscribe(wanted => _isWanted = (wanted & ~type) == 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        _isWanted = false;
    }

    protected override void OnStart() => Activate();

    protected override void OnUpdate()
    {
        // A light that is still shown must get past this check to be switched off.
        if (!_isWanted && !IsShown || SingleNavigation.Instance is not { } views) return;
        if (!TutorialState.InTutorial)
        {
            Dispose();
            return;
        }
        var shows = _isWanted && views.IsTopMostView(nameof(Page.LobbyPage));
        if (shows && !IsShown) RevealContent();
        indicatorObj.Active = shows;
    }

    void RevealContent()
    {
        if (!Enum.TryParse<ContentType>($"{type}", out var content)) return;
        // Climbs from the control itself and stops at the nearest checker, which unhides its
        // object if the content matches.
        for (SceneObject? at = Owner; at is not null; at = at.Parent)
            if (at.Get<ContentAccessibleChecker>() is { } checker)
            {
                checker.ActiveFromIndicator(content);
                return;
            }
    }
}
