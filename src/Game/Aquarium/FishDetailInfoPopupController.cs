/*
 * Shows one fish with its picture and four facts, and lets the player move it into or out of the
 * current tank. OpenAsync packs the fish and an optional book cell into a parameter, and
 * OnPrepareAsync unpacks it, builds the sheet and calls Refresh. From then on each successful move
 * ends in Refresh, which asks the tank anew and gives the button its text, kind and handler. The
 * state lives in the tank; this popup keeps no copy of it.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Aquarium;

/// <summary>All there is to know of a fish, and the door of the aquarium for it.</summary>
public sealed class FishDetailInfoPopupController : BrinefoldPopupController
{
    const string ParamKey = "PopupParamKey";
    const float PictureWidth = 430, ContentHeight = 346;

    [Inject] readonly AquariumDelegator _aquariums = null!;
    [Inject] readonly FishViewModel _fishes = null!;

    FishDetailInfoPopupParam _param = null!;

    /// <param name="FishCollectionCellView">Its place in the fish book, when it was opened from there.</param>
    public sealed record FishDetailInfoPopupParam(FishData FishData, FishCollectionCellView? FishCollectionCellView);

    /// <summary>Moves the fish in, or out again.</summary>
    public PaperButton assignButton { get; private set; } = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    /// <summary>
    /// The tank knows its fish by this index from the table, not by the FishData object.
    /// </summary>
    int Index => _param.FishData.FishTableData.Index;

    public static Task OpenAsync(FishData fish, FishCollectionCellView? cell) =>
        NavigationHelper.PushPopupAsync(Popup.FishDetailInfoPopup, NavigationHelper.SpawnParam(ParamKey, new FishDetailInfoPopupParam(fish, cell)));

    /// <summary>Gives a fish a home in the tank that the player looks at. Which one is for the caller to say.</summary>
    public void OnAssignFishButton_Click(int fishIndex)
    {
        // Both are read at the time of the press, because the delegator decides which tank is the
        // current one.
        var (tank, index) = (_aquariums.Current, _aquariums.CurrentAquariumIndex);
        if (!tank.AssignFishInAquarium(index, fishIndex))
        {
            // The assignment tells only that it failed, so the reason is worked out afterwards: a
            // full tank gets its own text, and any other failure is told as not enough.
            Notice.Refuse(LocalizeHelper.FromDescription(tank.IsFull(index) ? "DESC_AQUA_FISH_FULL" : "DESC_AQUA_FISH_NOTENOUGH"));
            return;
        }
        // The fish is looked up by the index that was passed in, since a caller may give another
        // one than the popup shows.
        Welcome(_fishes.GetFish(fishIndex)!);
        Refresh();
    }

    /// <summary>Tells that it has moved in.</summary>
    public static void Welcome(FishData fish)
    {
        AudioHelper.Play(Fx.EFFECT_AQUARIUM_FISH);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_AQUA_FISH_ADD", fish.GetName));
    }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // Without its parameter the popup has nothing to show, so it stops here before anything is
        // built.
        _param = parameters.GetValue<FishDetailInfoPopupParam>(ParamKey) ?? throw new NavigationException("Which fish?");
        AddChild(new PopupSheet(this)
        {
            Title = _param.FishData.GetName, Icon = MenuIcons.FishBook, SheetWidth = PopupArt.Medium, ContentHeight = ContentHeight,
            Content = [new Picture(Paint) { Anchor = Anchor.Fill }],
            Answers = [assignButton = new PaperButton { Sound = null }],
        });
        // Has to come after the sheet, whose Answers create assignButton; Refresh writes to that
        // button.
        Refresh();
        return base.OnPrepareAsync(parameters);
    }

    void Refresh()
    {
        // Asked of the tank on each refresh, so the button follows what the move really did.
        var livesHere = _aquariums.Current.Houses(_aquariums.CurrentAquariumIndex, Index);
        assignButton.Text = LocalizeHelper.FromName(livesHere ? "NAME_AQUARIUM_MOVE_OUT" : "NAME_AQUARIUM_MOVE_IN");
        assignButton.Kind = livesHere ? ButtonKind.Quiet : ButtonKind.Main;
        // The tutorial may have taken the button over.
        assignButton.ClickListeners.Clear();
        // With the listeners emptied just before, exactly one handler is left. Were they to pile
        // up, one press after a move would run both directions.
        assignButton.Clicked += livesHere ? MoveOut : () => OnAssignFishButton_Click(Index);
        // Null when the popup was not opened from the fish book. Otherwise the cell there is
        // updated along with the button, already at the first refresh.
        _param.FishCollectionCellView?.SetAquariumStatus();
    }

    void MoveOut()
    {
        _aquariums.Current.WithdrawFish(_aquariums.CurrentAquariumIndex, Index);
        AudioHelper.Play(Fx.EFFECT_AQUARIUM_FISH);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_AQUARIUM_MOVE_OUT", _param.FishData.GetName));
        Refresh();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        var (fish, row) = (_param.FishData, _param.FishData.FishTableData);
        // The picture's part is taken off the area, so the rows further down divide what remains
        // to its right.
        using (var pane = Curve.Round(area.TakeLeft(PictureWidth, 28), 22)) FishPicture.Window(canvas, pane, FishCollectionCellView.DesignOf(fish), 0.84f);
        (Icon Icon, string Name, string Worth)[] lines =
        [
            (SystemIcons.Trophy, "NAME_AQUARIUM_HEAVIEST", WeightUnitHelper.ToWeightString(fish.HeaviestWeight)),
            (MenuIcons.FishBook, "NAME_AQUARIUM_CAUGHT", fish.Count.ToShortString()),
            (CurrencyIcons.Gold, "NAME_ABILITY_0037", $"+{StringDefines.ToAbilityPercentName(row.AdditionalGoldPercentCatch)}"),
            (MenuIcons.Globe, "NAME_AQUARIUM_SEA", Map.Manager.TryGetItemByIndex(row.AppearanceMap, out var map) ? LocalizeHelper.FromName(map.NameIndex) : ""),
        ];
        for (var i = 0; i < lines.Length; i++)
        {
            // Four rows of 77 with three gaps of 12 come to 344, which just fits the content
            // height of 346. A fifth fact needs a taller sheet.
            var line = area.Row(i, 77, 12);
            Panel.Card(canvas, line);
            var room = line.Inset(14, 11);
            Tray.Icon(canvas, room.TakeLeft(55, 14), lines[i].Icon);
            // The value on the right gets the width it needs, up to a limit that leaves room for
            // the name. At that limit 130 remain, and the name, which ends 20 before the value's
            // measured width, still has 110.
            var wide = MathF.Min(Lettering.Measure(lines[i].Worth, 25), room.Width - 130);
            Words.Draw(canvas, lines[i].Worth, room with { Left = room.Right - wide - 4 }, 25, Theme.Ink, align: SKTextAlign.Right);
            Words.Draw(canvas, LocalizeHelper.FromName(lines[i].Name), room with { Right = room.Right - wide - 20 }, 23, Theme.InkSoft, Weight.Semi);
        }
    }
}
