using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>A toast of the queue: it comes, stays for its time, goes and is destroyed.</summary>
public class ToastMessagePopup : UiObject
{
    readonly ViewControllerEffector _contentEffector = new() { PopScale = 0.06f, RaycastTarget = false };

    public ToastMessagePopup()
    {
        Anchor = Anchor.Top;
        Components = [_contentEffector];
    }

    /// <summary>Seconds of play between its coming and going.</summary>
    public float Duration { get; init; }

    /// <param name="hasAppeared">Called once it stands there, or when it never will.</param>
    public async Task ShowAsync(Action hasAppeared)
    {
        try
        {
            await Frame.Next(Life);
            await _contentEffector.ShowAsync(Life);
        }
        finally
        {
            hasAppeared();
        }
        await Frame.Delay(Duration, Life);
        await _contentEffector.HideAsync(Life);
        Destroy();
    }
}
