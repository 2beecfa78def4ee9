/*
 * Lets a caller await the answer of a system dialog. SetResult only stores the answer and closes
 * nothing; the close button pops the dialog, and OnPopComplete then hands over what was stored, or
 * Close if nothing was.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>A dialog above everything else, which outlives scenes.</summary>
public abstract class SystemDialogController : ViewController
{
    /// <summary>
    /// Completed once: after a normal pop, the cancelling in OnDestroyed has no effect, while a
    /// dialog destroyed before that cancels its waiters.
    /// </summary>
    readonly TaskCompletionSource<DialogResult> _promise = new();
    Selectable? _closeButton;
    DialogResult? _endCode;

    /// <summary>Set by the dialog's frame.</summary>
    public Selectable? CloseButton
    {
        get => _closeButton;
        set
        {
            _closeButton = value;
            if (value is not null) value.Clicked += OnClickClose;
        }
    }

    public virtual void OnClickClose() => Navigation?.PopSystemAsync(this).Forget();

    public void SetResult(DialogResult endCode) => _endCode = endCode;

    /// <summary>Ends once the dialog has left the screen.</summary>
    public Task<DialogResult> WaitForPopAsync() => _promise.Task;

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Answers set before the push are forgotten.
        _endCode = null;
    }

    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        _promise.TrySetResult(_endCode ?? DialogResult.Close);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _promise.TrySetCanceled();
    }
}
