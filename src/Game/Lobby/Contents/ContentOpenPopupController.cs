using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Lobby.Contents;

/// <summary>Tells which of the game's contents have just opened, and where to find them.</summary>
public sealed class ContentOpenPopupController : BrinefoldPopupController
{
    /// <summary>The contents, as an array of <see cref="ContentType"/>.</summary>
    public const string ContentsParamKey = "contents";

    /// <summary>So many are told by name. The others are there to be found.</summary>
    const int MostNamed = 3;
    const float CardWidth = 280, CardHeight = 250, MoreHeight = 116, SignSize = 64, SignGap = 20;

    PopupSheet _sheet = null!;
    Row _cards = null!, _signs = null!;
    Label _more = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    public override void OnClickClose()
    {
        if (CanClose) ConfigHelper.ContentOpened = true;
        base.OnClickClose();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_OPEN"), Icon = MarketIcons.Bunting, ContentHeight = CardHeight, HasCloseButton = false,
            Content =
            [
                _cards = new Row { Anchor = Anchor.TopStrip, SizeDelta = new(0, CardHeight), Spacing = Layout.Wide, ChildAlignment = Alignment.MiddleCenter },
                _more = new Label(LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_MORE"))
                {
                    Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, SignSize), SizeDelta = new(0, 40), Size = 24, Color = Theme.InkSoft, Align = Alignment.MiddleCenter, Active = false,
                },
                _signs = new Row { Anchor = Anchor.BottomStrip, SizeDelta = new(0, SignSize), Spacing = SignGap, ChildAlignment = Alignment.MiddleCenter },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        var contents = parameters?.GetValueOrDefault<ContentType[]>(ContentsParamKey, [], logWarning: false) ?? [];
        contents = InOrder(contents);
        for (var i = 0; i < contents.Length; i++)
        {
            var content = contents[i];
            if (i < MostNamed) _cards.AddChild(new Picture((canvas, area) => PaintCard(canvas, area, content)) { SizeDelta = new(CardWidth, CardHeight), Components = [new PopsIn(i * 3)] });
            else _signs.AddChild(new Picture((canvas, area) => PaintSign(canvas, area, content))
            {
                SizeDelta = new(SignSize), TakesTouches = true, Components = [new PopsIn(i + MostNamed * 2), new HasTip(() => new Tip(NameOf(content), PlaceOf(content)))],
            });
        }
        _more.Active = contents.Length > MostNamed;
        if (_more.Active) _sheet.ContentHeight += MoreHeight;
        _sheet.SheetWidth = contents.Length >= MostNamed ? PopupArt.Medium : PopupArt.Small;
    }

    /// <summary>Those with a door of their own first, as the doors stand.</summary>
    static ContentType[] InOrder(ContentType[] contents)
    {
        List<ContentType> doors = [.. LobbyDoors.Dock.Concat(LobbyDoors.StatusBar).Concat(LobbyDoors.Menu).Select(static door => door.Content)];
        // The special seas are one harbour, and the great tanks stand in the aquarium.
        return
        [
            .. contents.Select(static content => LobbyDoors.DoorOf(content) == ContentType.SecretSea ? ContentType.SecretSea : content).Distinct()
                .Where(content => content != ContentType.NewAquarium || !contents.Contains(ContentType.Aquarium))
                .OrderBy(content => doors.IndexOf(content) is >= 0 and var place ? place : doors.Count),
        ];
    }

    static void PaintCard(SKCanvas canvas, SKRect area, ContentType content)
    {
        Panel.Card(canvas, area);
        var icon = area.Inset(16);
        icon.Bottom -= 88;
        Shine.Draw(canvas, icon.MidX, icon.MidY, icon.Height * 0.62f, Theme.Honey);
        LobbyDoors.IconOf(content).At(canvas, icon.MidX, icon.MidY, icon.Height * 0.8f);
        var words = area.Inset(14, 12);
        Words.Draw(canvas, PlaceOf(content), words.TakeBottom(28, 4), 21, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        Words.Draw(canvas, NameOf(content), words.TakeBottom(36), 28, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
    }

    static void PaintSign(SKCanvas canvas, SKRect area, ContentType content)
    {
        Panel.Card(canvas, area, radius: 20);
        LobbyDoors.IconOf(content).At(canvas, area.MidX, area.MidY, area.Height * 0.72f);
    }

    static string PlaceOf(ContentType content)
    {
        var door = LobbyDoors.DoorOf(content);
        if (door != content) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_IN", NameOf(door));
        if (LobbyDoors.Menu.Any(entry => entry.Content == content)) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_MENU");
        return LocalizeHelper.FromDescription(LobbyDoors.StatusBar.Any(entry => entry.Content == content) ? "DESC_CONTENT_OPEN_ABOVE" : "DESC_CONTENT_OPEN_BELOW");
    }

    static string NameOf(ContentType content) => LocalizeHelper.FromName(Content.Manager.First(row => row.ContentType == content).NameIndex);
}
