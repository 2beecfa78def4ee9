/*
 * Shows up to three newly opened contents as cards on a sheet with a single OK button.
 * ContentOpenNews pushes it with an array under ContentsParamKey. Build creates the sheet and an
 * empty row, and OnPush then fills the row and picks the width, so it relies on Build having run.
 * PaintCard draws each card from what LobbyDoors knows of the content.
 */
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
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Lobby.Contents;

/// <summary>Tells which of the game's contents have just opened, and where to find them.</summary>
public sealed class ContentOpenPopupController : BrinefoldPopupController
{
    /// <summary>The contents, as an array of <see cref="ContentType"/>.</summary>
    public const string ContentsParamKey = "contents";

    /// <summary>As many as a wide sheet holds.</summary>
    const int Most = 3;
    const float CardWidth = 280, CardHeight = 250;

    PopupSheet _sheet = null!;
    Row _cards = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    public override void OnClickClose()
    {
        // Runs before the base closes the popup; a press while CanClose is false leaves the
        // setting as it was.
        if (CanClose) ConfigHelper.ContentOpened = true;
        base.OnClickClose();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_OPEN"), Icon = MarketIcons.Bunting, ContentHeight = CardHeight, HasCloseButton = false,
            Content = [_cards = new Row { Anchor = Anchor.Fill, Spacing = Layout.Wide, ChildAlignment = Alignment.MiddleCenter }],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // A missing parameter gives an empty array: no cards, and the small sheet.
        var contents = parameters?.GetValueOrDefault<ContentType[]>(ContentsParamKey, [], logWarning: false) ?? [];
        foreach (var (i, content) in contents.Take(Most).Index())
            _cards.AddChild(new Picture((canvas, area) => PaintCard(canvas, area, content))
            {
                SizeDelta = new(CardWidth, CardHeight),
                Components = [new PopsIn(i * 3)],
            });
        // One or two contents get the small sheet, three or more the medium one; beyond three the
        // rest aren't shown.
        _sheet.SheetWidth = contents.Length >= Most ? PopupArt.Medium : PopupArt.Small;
    }

    static void PaintCard(SKCanvas canvas, SKRect area, ContentType content)
    {
        Panel.Card(canvas, area);
        var icon = area.Inset(16);
        // Keeps the lower part of the card free for the two lines of text, so the glow and the
        // icon are sized from the shortened height.
        icon.Bottom -= 88;
        Shine.Draw(canvas, icon.MidX, icon.MidY, icon.Height * 0.62f, Theme.Honey);
        LobbyDoors.IconOf(content).At(canvas, icon.MidX, icon.MidY, icon.Height * 0.8f);
        var words = area.Inset(14, 12);
        // The strips are taken from the bottom upwards: the place comes first and lies lowest, the
        // name above it.
        Words.Draw(canvas, LobbyDoors.PlaceOf(content), words.TakeBottom(28, 4), 21, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        Words.Draw(canvas, LobbyDoors.NameOf(content), words.TakeBottom(36), 28, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
    }
}
