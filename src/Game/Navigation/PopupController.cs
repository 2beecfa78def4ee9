using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>A popup answers whoever waits for it, whichever way it is closed.</summary>
public abstract class PopupController : ViewController
{
    readonly TaskCompletionSource<PopupResponse> _promise = new();
    Selectable? _closeButton, _backgroundButton;
    PopupResponse? _returnResponse;

    /// <summary>Set by the popup's frame.</summary>
    public Selectable? CloseButton
    {
        get => _closeButton;
        set
        {
            _closeButton = value;
            if (value is not null) value.Clicked += OnClickClose;
        }
    }

    /// <summary>The darkened game behind the popup, set by its frame.</summary>
    public Selectable? BackgroundButton
    {
        get => _backgroundButton;
        set
        {
            _backgroundButton = value;
            if (value is not null) value.Clicked += ClickBackground_Button;
        }
    }

    public virtual void ClickBackground_Button() { }

    public virtual void OnClickClose() => Navigation?.PopAsync(this).Forget();

    public void SetResult(DialogResult result) => SetResult(new PopupResponse(result));

    public void SetResult(PopupResponse response) => _returnResponse = response;

    /// <summary>Ends once the popup has left the screen; cancelled when its scene ends first.</summary>
    public Task<PopupResponse> WaitForPopAsync() => _promise.Task;

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _returnResponse = null;
    }

    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        _promise.TrySetResult(_returnResponse ?? new PopupResponse(DialogResult.Close));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _promise.TrySetCanceled();
    }
}
