using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Lobby.Contents;

/// <summary>Tells which of the game's contents have just opened, and where to find them.</summary>
public sealed class ContentOpenPopupController : BrinefoldPopupController
{
    /// <summary>The contents, as an array of <see cref="ContentType"/>.</summary>
    public const string ContentsParamKey = "contents";

    const float CardWidth = 280, CardHeight = 250, ManyWidth = 236, ManyHeight = 222;
    const int MostInRow = 4, Columns = 5;

    PopupSheet _sheet = null!;
    Grid _cards = null!;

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
            Content = [_cards = new Grid { Anchor = Anchor.Fill, Spacing = new(Layout.Wide), ChildAlignment = Alignment.MiddleCenter, CentersLastRow = true }],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        var contents = parameters?.GetValueOrDefault<ContentType[]>(ContentsParamKey, [], logWarning: false) ?? [];
        // The special seas are one harbour.
        contents = [.. contents.Select(static content => LobbyDoors.DoorOf(content) == ContentType.SecretSea ? ContentType.SecretSea : content).Distinct()];
        foreach (var content in contents) _cards.AddChild(new Picture((canvas, area) => PaintCard(canvas, area, content)));
        var areMany = contents.Length > MostInRow;
        _cards.CellSize = areMany ? new(ManyWidth, ManyHeight) : new(CardWidth, CardHeight);
        _cards.Columns = areMany ? Columns : Math.Max(1, contents.Length);
        _cards.Spacing = new(areMany ? (PopupArt.Large - PopupArt.Edge * 2 - Columns * ManyWidth) / (Columns - 1) : Layout.Wide);
        if (areMany) _sheet.ContentHeight = (contents.Length + Columns - 1) / Columns * (ManyHeight + _cards.Spacing.Y) - _cards.Spacing.Y;
        _sheet.SheetWidth = contents.Length > 3 ? PopupArt.Large : contents.Length > 2 ? PopupArt.Medium : PopupArt.Small;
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

    static string PlaceOf(ContentType content)
    {
        var door = LobbyDoors.DoorOf(content);
        if (door != content) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_IN", NameOf(door));
        if (LobbyDoors.Menu.Any(entry => entry.Content == content)) return LocalizeHelper.FromDescription("DESC_CONTENT_OPEN_MENU");
        return LocalizeHelper.FromDescription(LobbyDoors.StatusBar.Any(entry => entry.Content == content) ? "DESC_CONTENT_OPEN_ABOVE" : "DESC_CONTENT_OPEN_BELOW");
    }

    static string NameOf(ContentType content) => LocalizeHelper.FromName(Content.Manager.First(row => row.ContentType == content).NameIndex);
}
