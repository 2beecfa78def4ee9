/*
 * Makes one draw as it is pushed and plays the results over the asking screen. The asker passes a
 * GachaResultPopupParam; OnPush hands its contents to GachaViewModel.Gacha and gives the results
 * to the GachaProcessArea. During the show only the skip button is active; when the area raises
 * Ended, ShowWayOut swaps it for the close button. The local save waits for the pop.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Shop.Draws;

/// <summary>Makes a draw and opens its bottles over whatever screen asked for it.</summary>
public sealed class CommonGachaResultPopupController : BrinefoldPopupController
{
    public const string GachaResultPopupParamKey = "GachaResultPopupParam";

    [Inject] readonly GachaViewModel _gachaViewModel = null!;

    GachaProcessArea _processArea = null!;
    PaperButton _skipButton = null!;

    public CommonGachaResultPopupController()
    {
        Effector = new ViewControllerEffector { Motion = ViewControllerEffector.Style.None };
        Components = [Effector];
    }

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>The way out ends the show first.</summary>
    public override void OnClickClose()
    {
        // A press during the show skips it and leaves the popup open; closing takes another press,
        // once the area has stopped.
        if (_processArea.IsRunning) _processArea.Skip();
        else base.OnClickClose();
    }

    protected override IReadOnlyList<UiObject> Build()
    {
        var close = new PaperButton
        {
            Anchor = Anchor.Bottom, AnchoredPosition = new(0, 56), SizeDelta = new(360, 88),
            Text = LocalizeHelper.FromName("NAME_OK"), Active = false,
        };
        // It lies exactly where the skip button lies, so only one of the two may be active at a
        // time.
        CloseButton = close;
        return
        [
            StillScene.Cove.View(takesTouches: true),
            _processArea = new GachaProcessArea(_gachaViewModel.Explain) { Left = 120, Right = 120 },
            _skipButton = new PaperButton
            {
                Anchor = Anchor.Bottom, AnchoredPosition = new(0, 56), SizeDelta = new(360, 88), Kind = ButtonKind.Calm,
                Text = LocalizeHelper.FromName("NAME_GACHA_SHOW_ALL"), Click = () => _processArea.Skip(),
            },
            close,
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Hooked up before Show, so that an end that comes during that call isn't missed.
        _processArea.Ended += ShowWayOut;
        var draw = parameters?.GetValueOrDefault<GachaResultPopupParam?>(GachaResultPopupParamKey, null);
        var results = draw is null ? [] : _gachaViewModel.Gacha(draw.Model, draw.DrawIndex, draw.Force);
        if (draw is not null) _processArea.GachaType = draw.Model.GachaType;
        // Without a show there is no Ended to wait for, so a missing parameter or an empty result
        // brings the close button at once.
        if (results.Count == 0) ShowWayOut();
        else _processArea.Show(results, ConfigHelper.SkipEquipmentGachaDirection);
    }

    protected override void OnPop()
    {
        base.OnPop();
        BundleHelper.SaveToLocal(true);
    }

    protected override void OnBackKey() => OnClickClose();

    void ShowWayOut()
    {
        _skipButton.Active = false;
        CloseButton!.Active = true;
    }
}
