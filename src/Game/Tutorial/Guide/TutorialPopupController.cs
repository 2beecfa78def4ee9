/*
 * Shows the help pages as a book whose pictures are painted while it is already in use.
 * OnPrepareAsync paints the first picture, then OnPush opens page 0 and starts PaintOthersAsync,
 * which fills the empty slots of _pictures. ChangePage sets the page index and the buttons, and
 * Paint draws whatever belongs to that index, so a page can be turned to before its picture
 * exists. Apart from this, two static methods keep a mark in the preferences that the book was
 * read.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Tutorial.Guide;

/// <summary>The help book. Its button to close stands on the last page; Escape closes it anywhere.</summary>
public sealed class TutorialPopupController : BrinefoldPopupController
{
    const string TUTORIAL_REVIEW_KEY = "TUTORIAL_REVIEW_KEY";
    const float ButtonSize = 88;

    /// <summary>
    /// One mood for each page by index, so pages 0 to 4 have a cat; Paint leaves it out on later
    /// ones.
    /// </summary>
    static readonly CatMood[] Moods = [CatMood.Explaining, CatMood.Cheering, CatMood.Proud, CatMood.Greeting, CatMood.Startled];

    /// <summary>
    /// A null slot means not painted yet, which PaintOthersAsync searches for. The popup owns the
    /// sprites and disposes of them in OnDestroyed.
    /// </summary>
    readonly Sprite?[] _pictures = new Sprite?[HelpPictures.Count];
    Picture _book = null!;
    RoundButton _prevButton = null!, _nextButton = null!;
    PaperButton _exitButton = null!;
    int _tutorialPageIndex;

    /// <summary>Out of sight until its first picture is painted.</summary>
    public TutorialPopupController() => Effector = new ViewControllerEffector { Motion = ViewControllerEffector.Style.None };

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new Scrim(),
        new UiObject("Book")
        {
            SizeDelta = new(1920, 1080),
            Children =
            [
                _book = new Picture(Paint) { Anchor = Anchor.Fill, TakesTouches = true, Bleed = 0 },
                _prevButton = Turn(HelpBook.Back, SystemIcons.Less, -1),
                _nextButton = Turn(HelpBook.On, SystemIcons.More, 1),
                _exitButton = new PaperButton { Area = SKRect.Create(HelpBook.Text.MidX - 150, 803, 300, 84), Text = LocalizeHelper.FromName("NAME_TUTORIAL_BOOK_CLOSE"), FontSize = 30, Click = OnClickClose },
            ],
        },
    ];

    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        await PaintPictureAsync(0);
        await base.OnPrepareAsync(parameters);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        ChangePage(0);
        // Not awaited, so the book can be read meanwhile. It comes after ChangePage because the
        // page index decides which picture is painted first.
        PaintOthersAsync().Forget();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        foreach (var picture in _pictures) picture?.Dispose();
    }

    /// <summary>
    /// The point is the button's centre, hence half of ButtonSize, 44, off each coordinate. The
    /// page index is read at the press, not when the button is built, so one button serves all
    /// pages.
    /// </summary>
    RoundButton Turn(SKPoint at, Icon icon, int way) => new()
    {
        Area = SKRect.Create(at.X - ButtonSize / 2, at.Y - ButtonSize / 2, ButtonSize, ButtonSize), Icon = icon, Click = () => ChangePage(_tutorialPageIndex + way),
    };

    /// <summary>Whether the book has been noted as read, on this computer.</summary>
    public static bool CheckTutorialReview() => PrefsFacade.Default.HasKey(TUTORIAL_REVIEW_KEY);

    public static void SaveTutorialReview()
    {
        // CheckTutorialReview asks only whether the key exists; the value 1 is not looked at.
        PrefsFacade.Default.SetInt(TUTORIAL_REVIEW_KEY, 1);
        PrefsFacade.Default.Save();
    }

    public void ChangePage(int next)
    {
        // Clamped, so a step beyond either end stays on the page there. On the last page the close
        // button takes over from the next button.
        _tutorialPageIndex = Math.Clamp(next, 0, _pictures.Length - 1);
        _prevButton.Active = _tutorialPageIndex > 0;
        _nextButton.Active = _tutorialPageIndex < _pictures.Length - 1;
        _exitButton.Active = !_nextButton.Active;
        _book.Refresh();
    }

    /// <summary>
    /// The open page goes first, then the lowest empty slot: with 1, 2 and 3 missing and page 3
    /// open, the order is 3, 1, 2.
    /// </summary>
    async Task PaintOthersAsync()
    {
        while (IsAlive && Array.IndexOf(_pictures, null) is >= 0 and var missing) await PaintPictureAsync(_pictures[_tutorialPageIndex] is null ? _tutorialPageIndex : missing);
    }

    /// <summary>Aside: some take half a second.</summary>
    async Task PaintPictureAsync(int page)
    {
        // The shelf of postcards belongs to the main thread.
        var cards = Map.Manager.GetNormalMaps().DistinctBy(static map => map.ThumbnailIndex).ToDictionary(static map => map.ThumbnailIndex, Postcards.Of);
        // The painter gets finished cards and touches no shelf. DistinctBy is needed because
        // ToDictionary throws on a repeated key. A sea without a card of its own takes the first
        // one.
        var picture = await this.MakeAsideAsync(() => HelpPictures.Paint(page, sea => cards.GetValueOrDefault(sea.Name) ?? cards.Values.First()));
        if (picture is null) return;
        _pictures[page] = picture;
        // The player may have turned the page during the await, so only a picture for the open
        // page calls for a redraw.
        if (page == _tutorialPageIndex) _book.Refresh();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        HelpBook.Ground(canvas);
        if (_pictures[_tutorialPageIndex] is { } picture) HelpBook.Put(canvas, picture);
        var room = HelpBook.Text;
        // Texts count from 1 with two digits: index 0 reads TUTORIAL/PAGE01_TITLE and
        // TUTORIAL/PAGE01_TEXT.
        var term = string.Create(CultureInfo.InvariantCulture, $"TUTORIAL/PAGE{_tutorialPageIndex + 1:00}");
        // Moves the top of the room below the title, so the text starts 26 under it however many
        // lines the title takes.
        room.Top += 26 + Words.Block(canvas, LocalizeHelper.FromName(term + "_TITLE"), room, 42, Theme.Teal.Sink(0.1f), Weight.Heavy);
        Words.Block(canvas, LocalizeHelper.FromName(term + "_TEXT"), room, 32, Theme.Ink, Weight.Semi);
        Lettering.Draw(canvas, $"{_tutorialPageIndex + 1}/{_pictures.Length}", HelpBook.Text.Right, 845, 27, Theme.InkSoft, Weight.Figures, SKTextAlign.Right);
        if (_tutorialPageIndex >= Moods.Length) return;
        using var cat = new ShipsCat(48);
        canvas.Save();
        canvas.Translate(HelpBook.Seat.X, HelpBook.Seat.Y);
        canvas.Scale(HelpBook.CatSize);
        cat.Draw(canvas, CatPose.Of(Moods[_tutorialPageIndex], 0.7f), CatPose.Face(Moods[_tutorialPageIndex], 0.7f, false), 0.7f);
        canvas.Restore();
    }
}
