using Quellor.Engine.Injection;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Player.Views.Confirm;

/// <summary>Makes the sheet of one kind of confirm popup from what the caller gave.</summary>
public delegate PopupSheet ConfirmArea(ConfirmPopupController popup, object? param);

/// <summary>
/// Asks or tells one thing. Each kind has its own sheet: the general ones are made by <see cref="NoticeAreas"/>,
/// <see cref="UpdateAreas"/> and <see cref="RewardAreas"/>, features add theirs to <see cref="Areas"/>.
/// </summary>
public sealed class ConfirmPopupController : BrinefoldPopupController
{
    public const string ConfirmPopupParamKey = "ConfirmPopupParamKey";

    [Inject(Optional = true)] readonly Container? _container = null;

    /// <summary>It asks over pages as well as over the sea: what they show of the status bar stays.</summary>
    public ConfirmPopupController() => OverrideStatusBarOption = false;

    public static Dictionary<ConfirmType, ConfirmArea> Areas { get; } = new()
    {
        [ConfirmType.ReceiveItem] = RewardAreas.ReceiveItem,
        [ConfirmType.ReceiveItems] = RewardAreas.ReceiveItems,
        [ConfirmType.Notice] = NoticeAreas.Notice,
        [ConfirmType.LargeNotice] = NoticeAreas.LargeNotice,
        [ConfirmType.GameUpdate] = UpdateAreas.GameUpdate,
        [ConfirmType.ToEvaluate] = UpdateAreas.ToEvaluate,
    };

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    public static void Open(ConfirmPopupParameter parameter) => NavigationHelper.PushPopup(Popup.ConfirmPopup, With(parameter));

    /// <returns>Whether the player agreed.</returns>
    public static async Task<bool> AskAsync(ConfirmPopupParameter parameter) =>
        await NavigationHelper.WaitForPopPushPopupAsync(Popup.ConfirmPopup, With(parameter)) is { Result: DialogResult.Ok };

    /// <summary>For the main answer of an area.</summary>
    /// <param name="work">What the player has agreed to: it is done once, however often they press.</param>
    public void Confirm(Action? work = null)
    {
        if (!CanClose) return;
        work?.Invoke();
        SetResult(DialogResult.Ok);
        OnClickClose();
    }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        var parameter = parameters.GetValue<ConfirmPopupParameter>(ConfirmPopupParamKey)
            ?? throw new NavigationException("A confirm popup needs to know what it asks.");
        if (!Areas.TryGetValue(parameter.ConfirmType, out var build)) throw new NavigationException($"Nothing shows a {parameter.ConfirmType} yet.");
        var sheet = build(this, parameter.PopupParam);
        _container?.Inject(sheet);
        AddChild(sheet);
        return base.OnPrepareAsync(parameters);
    }

    static Parameters With(ConfirmPopupParameter parameter) => NavigationHelper.SpawnParam(ConfirmPopupParamKey, parameter);
}
