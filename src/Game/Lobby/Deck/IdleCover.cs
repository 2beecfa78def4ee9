using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;

namespace Quellor.Game.Lobby.Deck;

/// <summary>Gives a player who only looks on a free view of the sea: the pages fade after a minute without a touch, if they like.</summary>
public sealed class IdleCover : Component
{
    const double WaitForSeconds = 60;
    const float DoMoveDuration = 0.25f;

    double _idleSeconds;
    bool _onCoverUpState;

    /// <summary>Stands still while another view lies over the lobby.</summary>
    public bool Waits { get; set; } = true;

    protected override void OnUpdate()
    {
        var loop = GameLoop.Current;
        if (loop.Pointer.WentDown || loop.Keys.Pressed.Count > 0 || !Waits) _idleSeconds = 0;
        else _idleSeconds += loop.Clock.UnscaledDelta;
        SetCoverUpState(_idleSeconds >= WaitForSeconds && ConfigHelper.AllowUICoverUpStateValue);
    }

    protected override void OnDestroyed() => SetCoverUpState(false);

    void SetCoverUpState(bool coverUp)
    {
        if (coverUp == _onCoverUpState) return;
        _onCoverUpState = coverUp;
        Log.Debug(nameof(IdleCover), coverUp ? "CoverUp!" : "Any key down on cover up state");
        var pages = NavigationHelper.GetContentCanvasGroup();
        Tweens.Fade(pages, coverUp ? 0 : 1, DoMoveDuration).Unscaled();
        pages.Interactable = !coverUp;
    }
}
