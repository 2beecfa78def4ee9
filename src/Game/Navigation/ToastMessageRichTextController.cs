using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>The navigator's toast. A new message replaces the one on screen at once.</summary>
public sealed class ToastMessageRichTextController : UiObject
{
    /// <summary>Below the news of catches and bosses; over a popup no lower than its title, which says nothing new.</summary>
    const float Top = 344, TopOverPopup = 150;
    /// <summary>Beside a panel it stands between the tailwinds and the angler's face.</summary>
    const float XBesidePanel = -274, WidestBesidePanel = 430;

    readonly ToastNote _messageText;
    readonly ViewControllerEffector _contentEffector = new() { PopScale = 0.06f, RaycastTarget = false };
    CancellationTokenSource? _cts;

    public ToastMessageRichTextController()
    {
        Anchor = Anchor.Fill;
        Children = [_messageText = new ToastNote { Anchor = Anchor.Top, AnchoredPosition = new(0, -Top), Components = [_contentEffector] }];
    }

    /// <summary>There is something to be read.</summary>
    public bool Showing => _messageText.Alpha > 0;

    /// <summary>Panels beside the game leave the middle free.</summary>
    static bool IsOverPopup => SingleNavigation.Instance?.GetTopViewName() is { } view
        && view.EndsWith("Popup", StringComparison.Ordinal) && !view.EndsWith("SidePopup", StringComparison.Ordinal);

    /// <param name="duration">Seconds of play between its coming and going.</param>
    public async Task ShowAsync(string message, float duration)
    {
        Cancel();
        var token = (_cts = new CancellationTokenSource()).Token;
        var isBesidePanel = !IsOverPopup && ToastMessagePopupController.Instance is { TakenOnRight: > 0 };
        _messageText.Widest = isBesidePanel ? WidestBesidePanel : ToastNote.UsualWidth;
        _messageText.Text = message;
        _messageText.AnchoredPosition = new(isBesidePanel ? XBesidePanel : 0, -(IsOverPopup ? TopOverPopup : Top));
        await Frame.Next(token);
        await _contentEffector.ShowAsync(token);
        await Frame.Delay(duration, token);
        await _contentEffector.HideAsync(token);
    }

    public void ForceShow() => _contentEffector.ForceShow();

    public void ForceHide()
    {
        Cancel();
        _contentEffector.ForceHide();
    }

    public void SetBgColor(SKColor color) => _messageText.BackgroundColor = color;

    public void SetTextColor(SKColor color) => _messageText.TextColor = color;

    protected override void OnDestroyed() => Cancel();

    void Cancel()
    {
        _cts?.Cancel();
        _cts = null;
    }
}
