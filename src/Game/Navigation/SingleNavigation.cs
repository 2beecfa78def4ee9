using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>
/// The game's navigator: one stack of views, and one of system dialogs. This file holds its parts; the changes of its stacks and of the
/// scene stand beside it.
/// </summary>
public sealed partial class SingleNavigation : Navigator
{
    const string Category = "SingleNavigation";

    /// <summary>Toasts are written on light paper.</summary>
    static readonly SKColor DefaultToastColor = Theme.Ink;

    public SingleNavigation()
    {
        TransitionCanvas.AddChild(MapChangeTransition = new SeaCover { Name = "MapChangeTransition" });
        TransitionCanvas.AddChild(SecretSeaTransition = new SeaCover(secret: true) { Name = "SecretSeaTransition" });
        FadeTransition.MoveToLast();
        Children =
        [
            NetworkProgress = new NetworkProgressController { SortingOrder = SortingOrders.NetworkProgress },
            ToastPopups = new ToastMessagePopupController { SortingOrder = SortingOrders.Toast },
            Toast = new ToastMessageRichTextController { SortingOrder = SortingOrders.Toast },
            new GlobalTouchEffectController { SortingOrder = SortingOrders.Toast },
        ];
    }

    /// <summary>None before the game has made its navigator.</summary>
    public static SingleNavigation? Instance => Current as SingleNavigation;

    public SeaCover MapChangeTransition { get; }
    public SeaCover SecretSeaTransition { get; }
    public NetworkProgressController NetworkProgress { get; }
    public ToastMessageRichTextController Toast { get; }
    public ToastMessagePopupController ToastPopups { get; }

    /// <summary>A curtain hides the sea, or is about to.</summary>
    public bool IsSeaCovered => MapChangeTransition.IsVisible || SecretSeaTransition.IsVisible;

    /// <summary>Units that greater news takes above all toasts.</summary>
    public float TakenAboveToasts
    {
        set
        {
            Toast.AnchoredPosition = Toast.AnchoredPosition with { Y = -value };
            ToastPopups.AnchoredPosition = ToastPopups.AnchoredPosition with { Y = -value };
        }
    }

    /// <param name="duration">Seconds between coming and going.</param>
    public void PushToastMessage(string message, float duration = 2, SKColor? color = null)
    {
        Toast.SetTextColor(color ?? DefaultToastColor);
        Toast.ShowAsync(message, duration).Forget();
    }

    public static Parameters SpawnParam() => ParametersPool.Get();

    public static void DespawnParam(Parameters? parameters) => ParametersPool.Release(parameters);
}
