/*
 * Shows a banner picture whose click, like that of the second answer, runs an action given by
 * whoever pushed the popup. Both the picture's name and the action travel in one PopupParameter
 * under ParameterKey; Build makes the banner control, and OnPush gives it the name. Follow is the
 * single way to the action.
 */
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Shop.Activities;

/// <summary>A large picture of what is going on, and the way there.</summary>
public sealed class EventBannerPopupController : BrinefoldPopupController
{
    public const string ParameterKey = "EventBannerPopupParamKey";

    /// <summary>
    /// Stands in when the popup is pushed without a parameter: no picture name, and a click that
    /// does nothing.
    /// </summary>
    PopupParameter _banner = new("", null);
    BannerImage _image = null!;

    /// <param name="BannerImageName">One of the game's still scenes.</param>
    public sealed record PopupParameter(string BannerImageName, Action? DoOnImageClick);

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_ACTIVITIES"), Icon = MarketIcons.Bunting, SheetWidth = PopupArt.Medium, ContentHeight = 344,
            Content = [_image = new BannerImage { Anchor = Anchor.TopStrip, SizeDelta = new(0, 330), Click = Follow }],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_OFFER_LATER"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_ACTIVITY_LOOK"), Click = Follow },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // A missing parameter set and a missing key both leave the banner that was there before.
        _banner = parameters?.GetValueOrDefault(ParameterKey, _banner) ?? _banner;
        _image.Show(_banner.BannerImageName);
    }

    void Follow()
    {
        // Nothing happens while the popup may not be closed. Follow doesn't close it either, so an
        // action that leads elsewhere has to deal with the popup itself.
        if (CanClose) _banner.DoOnImageClick?.Invoke();
    }

    sealed class BannerImage : KitControl
    {
        string _name = "";

        public void Show(string name)
        {
            // The name must be set before Refresh, since Paint reads it from the field.
            _name = name;
            Refresh();
        }

        protected override void Paint(SKCanvas canvas, SKRect area) => ActivityPicture.Draw(canvas, area, _name);
    }
}
