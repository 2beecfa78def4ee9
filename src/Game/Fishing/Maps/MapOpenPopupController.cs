/*
 * Tells the player that a sea has opened, shows its picture and fish, and offers to go there.
 * OnPush settles which sea it is and repaints both pictures from _map. The answer button either
 * sails straight to the new sea or, in the hard variant, closes this popup and opens the chart at
 * the wild seas. Once the popup is gone, OnPopComplete may ask for a rating, depending on settings
 * that OnPush may have changed.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Art.Fish;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>News of a sea that has just opened. The hard twin only tells of the first wild sea; the chart leads there.</summary>
public sealed class MapOpenPopupController(bool isHard) : BrinefoldPopupController
{
    /// <summary>A hard sea that has opened; without one it is the newest sea.</summary>
    public const string MapParamKey = "map";

    /// <summary>So many seas passed: the player knows the game well enough to judge it.</summary>
    const int MapsBeforeRating = 2;

    [Inject] readonly GameManager _gameManager = null!;
    [Inject] readonly ProgressViewModel _progress = null!;
    [Inject] readonly MapInfoViewModel _maps = null!;
    [Inject] readonly FishViewModel _fish = null!;

    Picture _picture = null!, _inhabitants = null!;
    Map? _map;

    /// <summary>
    /// Gives the calm variant; FishingViews registers the hard one with its own factory.
    /// </summary>
    public MapOpenPopupController() : this(false) { }

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName(isHard ? "NAME_WILD_SEA_OPEN" : "NAME_NEW_SEA"), Icon = ArtifactIcons.Named("Sealed Map"),
            SheetWidth = PopupArt.Medium, ContentHeight = 518,
            Content =
            [
                _picture = new Picture(PaintSea) { Area = new(0, 0, 888, 306), Bleed = 4 },
                new Label(LocalizeHelper.FromName("NAME_FISH_OF_SEA"))
                {
                    Area = new(0, 316, 888, 352),
                    Size = 24, Align = Alignment.MiddleCenter, Color = Theme.Ink,
                },
                _inhabitants = new Picture(PaintInhabitants) { Area = new(0, 362, 888, 506) },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_LATER"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName(isHard ? "NAME_SEA_CHART" : "NAME_SET_SAIL"), Click = () => OnClick_Move().Forget() },
            ],
        },
        new Confetti(),
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Overwritten at every push, so a push without the parameter doesn't keep the sea of the
        // last one.
        _map = parameters?.GetValueOrDefault<Map?>(MapParamKey, null, false);
        if (_map is not null)
        {
            // Clearing ToEvaluated lets OnPopComplete ask for a rating after this popup. It
            // happens at exactly two passed seas, and only when a sea was handed over.
            if (_maps.GetHightestPassedMapIndex() == MapsBeforeRating) ConfigHelper.ToEvaluated = false;
            ConfigHelper.PopupedUnlockHardMap = true;
        }
        // Must come after the block above, which takes a sea in _map as a sign that the caller
        // named one.
        _map ??= Map.Manager.GetItemByIndex(_progress.HighestMap);
        _picture.Refresh();
        _inhabitants.Refresh();
    }

    protected override void OnPopComplete()
    {
        base.OnPopComplete();
        // Asks only if there is a store page, exactly two seas are passed and ToEvaluated is
        // false; with three seas passed the question no longer comes.
        if (AppHelper.StorePage.Length == 0 || _maps.GetHightestPassedMapIndex() != MapsBeforeRating || ConfigHelper.ToEvaluated) return;
        ConfirmPopupController.Open(new(ConfirmType.ToEvaluate));
    }

    async Task OnClick_Move()
    {
        Log.Verbose(nameof(MapOpenPopupController), "OnClick_Move");
        if (!isHard)
        {
            // Sails to the first stage of the new sea; without a sea the click does nothing.
            if (_map is { } map) await _gameManager.ForceMapChangeAsync(map.Index, 1);
            return;
        }
        OnClickClose();
        // The chart is pushed only after this popup has gone, so the two don't overlap.
        await WaitForPopAsync();
        NavigationHelper.PushPopup(Popup.MapInfoPopup, NavigationHelper.SpawnParam(MapInfoPopupController.GameModeParamKey, GameMode.Hard));
    }

    void PaintSea(SKCanvas canvas, SKRect area)
    {
        if (_map is null) return;
        MapCard.Window(canvas, area, Postcards.Of(_map));
        var name = LocalizeHelper.FromName(_map.NameIndex);
        // The variant decides on the hard name, not the sea in _map.
        if (isHard) name = LocalizeHelper.FromDescription("DESC_HARD_MAP_NAME", name);
        Lettering.DrawOver(canvas, name, area.MidX, area.Bottom - 48, 48, Theme.Cloud, Tint.Hex("#1B3F66"), 5);
    }

    /// <summary>Fish that were never caught are only shadows.</summary>
    void PaintInhabitants(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, area);
        if (_map is null) return;
        // The remainder leads from a hard sea to the calm one whose fish it shows, and leaves an
        // index below Map.HardMaps as it is.
        var map = _map.Index % Map.HardMaps;
        var fishes = _fish.GetFishesByMapIndex(map, map);
        // Each fish gets an equal share of the width. Six fish on 888 have 148 each, with centres
        // at 74, 222 and so on, and are drawn 148 - 24 = 124 wide; with four the share is 222 and
        // the limit of 190 applies.
        var room = area.Width / Math.Max(1, fishes.Count);
        for (var i = 0; i < fishes.Count; i++)
        {
            var row = fishes[i].FishTableData;
            // Compares the picture's name and not the table row, so a catch from another row with
            // the same ResourcesIndex makes the fish known here too.
            var isKnown = _fish.CaughtFishes.Any(fish => fish.FishTableData.ResourcesIndex == row.ResourcesIndex);
            FishPicture.Draw(
                canvas, FishCatalog.Named(row.ResourcesIndex), area.Left + room * (i + 0.5f), area.MidY, MathF.Min(190, room - 24), area.Height - 24, -6,
                isKnown ? null : Theme.PaperEdge.Sink(0.22f));
        }
    }

    /// <summary>Scraps of paper that burst over the sheet once.</summary>
    sealed class Confetti : UiObject
    {
        /// <summary>
        /// Taken when the object is built, so the burst counts from then and runs only once in its
        /// life.
        /// </summary>
        readonly double _start = GameLoop.Current.Clock.UnscaledTime;

        /// <summary>
        /// It fills the whole popup, buttons included, and so must let touches through.
        /// </summary>
        public Confetti() => (Anchor, BlocksTouches) = (Anchor.Fill, false);

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            // The burst waits 0.2 seconds: 1.2 seconds after the start its age is 1. From 3.2
            // seconds on nothing more is drawn.
            var age = (float)(GameLoop.Current.Clock.UnscaledTime - _start) - 0.2f;
            if (age is > 0 and < 3) RewardBurst.DrawScraps(canvas, new(Width / 2, 200), 420, age);
        }
    }
}
