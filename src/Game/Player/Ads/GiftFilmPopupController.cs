/*
 * Shows a short film on a framed sheet over a scrim. Build lays out the pieces, OnPrepareAsync
 * loads the film and starts it, and OnUpdate closes the popup when the film is over. GullsGift
 * awaits this popup before it raises the reward event, so the closing here is what lets the reward
 * through.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Video;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Player.Ads;

/// <summary>A few seconds of film about the gull and her parcel. It closes by itself, or with a press anywhere.</summary>
public sealed class GiftFilmPopupController : BrinefoldPopupController
{
    const float Border = 22;

    /// <summary>
    /// The sheet is larger than the film by twice the border: 1324 by 764, less 44 each way, leaves
    /// 1280 by 720.
    /// </summary>
    readonly VideoController _film = new() { Anchor = Anchor.Fill, SizeDelta = new(-Border * 2, -Border * 2) };

    public GiftFilmPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build()
    {
        var scrim = new Scrim();
        var close = new CloseButton { Anchor = Anchor.TopRight with { Pivot = new(0.5f) }, AnchoredPosition = new(-8, -8) };
        (BackgroundButton, CloseButton) = (scrim, close);
        return
        [
            scrim,
            new Picture((canvas, area) => Panel.Sheet(canvas, area))
            {
                SizeDelta = new(1280 + Border * 2, 720 + Border * 2), Bleed = 70,
                Components = [Effector = new ViewControllerEffector { CanvasGroup = this, PopScale = 0.04f }],
                Children = [_film, close],
            },
        ];
    }

    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        await base.OnPrepareAsync(parameters);
        await _film.LoadVideo("gulls-gift.webp");
        _film.PlayVideo();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A film that is not prepared counts as finished, so one that failed to load does not hold
        // the popup open and the reward back.
        if (CanClose && (_film.IsDone || !_film.IsPrepared)) OnClickClose();
    }
}
