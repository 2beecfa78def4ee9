using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>Shows toasts one after another: the next comes when the last one has appeared, and moves it down.</summary>
public sealed class ToastMessagePopupController : UiObject
{
    /// <summary>Leaves the navigator's own toast two lines.</summary>
    const float Top = 436, Step = 86;

    readonly Queue<ToastMessagePopup> _popups = new();
    bool _isAppearing;

    public ToastMessagePopupController() => Anchor = Anchor.Fill;

    /// <summary>Units on the right that a panel takes from the middle.</summary>
    public float TakenOnRight
    {
        get => -SizeDelta.X;
        set => (SizeDelta, AnchoredPosition) = (new(-value, 0), AnchoredPosition with { X = -value / 2 });
    }

    public static ToastMessagePopupController? Instance => SingleNavigation.Instance?.ToastPopups;

    /// <summary>There is a toast. Those who report often leave theirs out then.</summary>
    public bool Showing => _isAppearing || Children.Count > 0;

    public void ShowMessage(string message, float duration)
    {
        var note = new ToastNote { Text = message };
        Enqueue(new ToastMessagePopup { Duration = duration, SizeDelta = note.SizeDelta, Children = [note] });
    }

    public void ShowArrowMessage(string messageBefore, string messageAfter, float duration) =>
        Enqueue(new ToastMessageArrowPopup(messageBefore, messageAfter) { Duration = duration });

    void Enqueue(ToastMessagePopup toast)
    {
        _popups.Enqueue(toast);
        ShowNext();
    }

    void ShowNext()
    {
        if (_isAppearing || !IsAlive || !_popups.TryDequeue(out var toast)) return;
        _isAppearing = true;
        for (var i = 0; i < Children.Count; i++)
            Tweens.Move((UiObject)Children[i], new(0, -Top - Step * (Children.Count - i)), 0.2f).Unscaled();
        toast.AnchoredPosition = new(0, -Top);
        AddChild(toast);
        toast.ShowAsync(HasAppeared).Forget();
    }

    void HasAppeared()
    {
        _isAppearing = false;
        ShowNext();
    }
}
