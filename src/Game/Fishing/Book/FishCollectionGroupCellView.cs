/*
 * Lays out one family in the book and joins its fish cells and its stamp to the page that paints
 * them. The first fish of FishDatas leads: its type decides through IsGreat whether the ordinary
 * places or the great ones are used. Still pictures go out as Pieces, and a cell's Changed is
 * passed on with its position, to tell which piece is stale. The first fish is drawn moving by
 * DrawAlive. Fish rewards and the family's reward both end in the grant callback.
 */
using Quellor.Art.Book;
using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>A family of fish on its page; a great one has both pages. Coordinates are those of the open book.</summary>
public sealed class FishCollectionGroupCellView : UiObject
{
    readonly SKRect _page;
    readonly FishCollectionCellView[] _fishCollectionCellViews;
    readonly FamilyStamp _rewardButton;
    PageFish? _alive;

    internal FishCollectionGroupCellView(
        FishCollectionData family, SKRect page, FishViewModel fishViewModel, Action<IEnumerable<ItemBase>> grant, IFishHomes? homes)
    {
        (Family, _page, Anchor) = (family, page, Anchor.Fill);
        // PlaceOf and TagOf read Family and _page, so both are set before the cells are built.
        _fishCollectionCellViews = [.. family.FishDatas.Select((fish, i) => new FishCollectionCellView(fish, PlaceOf(i), TagOf(i), fishViewModel, grant, homes))];
        for (var i = 0; i < _fishCollectionCellViews.Length; i++)
        {
            // A for loop has one variable for all its rounds; without this copy the handlers would
            // all report the length of the array.
            var position = i;
            _fishCollectionCellViews[i].Changed += () => Changed?.Invoke(position);
            AddChild(_fishCollectionCellViews[i]);
        }
        AddChild(_rewardButton = new FamilyStamp(family, IsGreat(family) ? BookPage.GreatStampAt : BookPage.StampAt(page)));
        _rewardButton.Clicked += () => RewardButton_Click(fishViewModel, grant);
    }

    public FishCollectionData Family { get; }

    /// <summary>The sea of a great family.</summary>
    internal SeaMap? Sea => !IsGreat(Family) ? null
        : Array.Find(SeaMaps.All, sea => sea.Name == Map.Manager.GetItemByIndex(Family.FishDatas[0].FishTableData.AppearanceMap)?.ResourcesIndex) ?? SeaMaps.Amber;

    /// <summary>What stands still of each fish.</summary>
    internal IEnumerable<(SKRect Area, Action<SKCanvas> Paint)> Pieces => _fishCollectionCellViews.Select((cell, i) =>
        (IsGreat(Family) && i == 0 ? BookPage.GreatWords : PlaceOf(i), (Action<SKCanvas>)(canvas => Paint(canvas, cell.Entry, i))));

    /// <summary>A fish looks different now: tells its place in the family.</summary>
    internal event Action<int>? Changed;

    internal static bool IsGreat(FishCollectionData family) => family.FishDatas[0].FishTableData.FishType == FishType.UniqueBoss;

    internal void DrawAlive(SKCanvas canvas)
    {
        var isKnown = Family.FishDatas[0].HasCaught;
        // An unmet great fish is still drawn, with isKnown false; an unmet ordinary one is left to
        // the still picture.
        if (!isKnown && !IsGreat(Family)) return;
        _alive ??= new PageFish(FishCollectionCellView.DesignOf(Family.FishDatas[0]), IsGreat(Family) ? BookPage.Great : BookFish.Picture(PlaceOf(0), true));
        // The offset keeps families out of step with each other: group 3 runs 6 seconds ahead of
        // the clock.
        _alive.Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime + Family.GroupIndex * 2, isKnown);
    }

    internal void RefreshCellData()
    {
        foreach (var cell in _fishCollectionCellViews) cell.RefreshCellData();
        _rewardButton.RefreshCellData();
    }

    protected override void OnDestroyed() => _alive?.Dispose();

    void RewardButton_Click(FishViewModel fishViewModel, Action<IEnumerable<ItemBase>> grant)
    {
        // None means that fish are missing, and gets an explanation; Received passes this line and
        // leaves at the next one without a word.
        if (Family.RewardReceiveState == RewardReceiveState.None) NavigationHelper.PushToastMessage(_rewardButton.Condition);
        if (Family.RewardReceiveState != RewardReceiveState.AvailReceive) return;
        AudioHelper.Play(Fx.EFFECT_BOOK_STAMP);
        fishViewModel.ReceiveCollectionReward(Family.GroupIndex);
        grant([new ItemBase((int)Family.FishCollection.CurrencyType, Family.FishCollection.CurrencyAmount)]);
    }

    void Paint(SKCanvas canvas, Art.Book.Catch fish, int position)
    {
        // Once the first fish is caught it is left out of the still picture, because DrawAlive
        // paints it; otherwise it would appear twice.
        if (!IsGreat(Family)) BookFish.Draw(canvas, PlaceOf(position), fish, position, position == 0, fish: position > 0 || !fish.Caught);
        else if (position == 0) BookPage.GreatName(canvas, fish);
        else BookPage.CousinCard(canvas, fish, position);
    }

    SKRect PlaceOf(int position) =>
        !IsGreat(Family) ? BookPage.Place(_page, position) : position == 0 ? BookPage.Great : BookPage.Cousin(position);

    SKPoint TagOf(int position) =>
        !IsGreat(Family) ? BookFish.TagAt(PlaceOf(position), position == 0)
        : position == 0 ? BookPage.GreatTagAt : BookFish.TagAt(PlaceOf(position).Inset(8, 8), false);
}
