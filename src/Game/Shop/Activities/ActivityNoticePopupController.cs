/*
 * Shows one ActivityNotice as a picture with a localized text, a tick box against more of them
 * today, and two answers. Build makes the controls; OnPush then takes the notice from the
 * parameters and fills them, which is why the picture's draw callback reads _notice when it paints
 * and not when it is made. The tick is looked at in OnPop, so it counts whichever answer closed
 * the popup. LookAsync leads either to a web page or, after a new read of the activities, to their
 * popup.
 */
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Shop.Activities;

/// <summary>Tells that something is being celebrated. Who doesn't want to hear of such things today says so here.</summary>
public sealed class ActivityNoticePopupController : BrinefoldPopupController
{
    public const string NoticeKey = "ActivityNoticeParameter";

    [Inject] readonly IContentAccess _contents = null!;
    [Inject] readonly ActivityController _activityController = null!;

    ActivityNotice _notice;
    Picture _picture = null!;
    Label _text = null!;
    PaperCheckBox _notToday = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_ACTIVITIES"), Icon = MarketIcons.Bunting, SheetWidth = PopupArt.Medium, ContentHeight = 474,
            Content =
            [
                _picture = new Picture((canvas, area) => ActivityPicture.Draw(canvas, area, _notice.MainImgName))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 320),
                },
                _text = new Label
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -332), SizeDelta = new(0, 84),
                    Size = 27, Wraps = true, Align = Alignment.MiddleCenter,
                },
                _notToday = new PaperCheckBox { Anchor = Anchor.Bottom, SizeDelta = new(330, 48), Text = LocalizeHelper.FromName("NAME_NOT_TODAY") },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_OFFER_LATER"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_ACTIVITY_LOOK"), Click = () => LookAsync().Forget() },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _notice = parameters?.GetValueOrDefault<ActivityNotice>(NoticeKey, default) ?? default;
        // The key comes from the picture's name in capitals: "market" asks for DESC_NOTICE_MARKET,
        // so a new picture needs a text under its own key.
        _text.Text = LocalizeHelper.FromDescription($"DESC_NOTICE_{_notice.MainImgName}".ToUpperInvariant());
        _picture.Refresh();
    }

    protected override void OnPop()
    {
        base.OnPop();
        // ActivityNoticeController.TakeUnseen asks MayShowToday about this same popup before it
        // hands out a notice.
        if (_notToday.isOn) _contents.AddDontShowPopupList(Popup.ActivityNoticePopup);
    }

    async Task LookAsync()
    {
        if (!CanClose) return;
        OnClickClose();
        // An empty address doesn't parse as an absolute one, and a scheme such as ftp is passed
        // over; both fall through to the activities popup.
        if (Uri.TryCreate(_notice.URL, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
        {
            HostSystem.OpenUrl(page.AbsoluteUri);
            return;
        }
        // The activities popup takes its list once, in Build, so the fresh read has to end before
        // the push. When the server doesn't answer, the activities already held are shown.
        await WaitForPopAsync();
        await _activityController.UpdateActivityInfoAsync();
        _contents.PushAndRelease(Popup.ActivityPopup, null, ContentLayer.Popup);
    }
}
