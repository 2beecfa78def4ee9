/*
 * Handles the touches, the tip and the reward tag of one fish in the book, without painting the
 * fish itself. It offers Entry as what the page should draw, and raises Changed when the catch
 * count or the aquarium status no longer matches what was shown. Rewards go out through the grant
 * callback, while the popup and the home status come from _homes, which may be null.
 * RefreshCellData has to run after the fish's data changes.
 */
using Quellor.Art.Fish;
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>
/// One fish in the book: a first touch takes what hangs on its pin, the next opens the fish. Its picture is part of the page's.
/// </summary>
public sealed class FishCollectionCellView : KitControl
{
    readonly FishViewModel _fishViewModel;
    readonly Action<IEnumerable<ItemBase>> _grant;
    readonly IFishHomes? _homes;
    readonly PinnedTag _tag;
    int _count;

    internal FishCollectionCellView(FishData fish, SKRect place, SKPoint tagAt, FishViewModel fishViewModel, Action<IEnumerable<ItemBase>> grant, IFishHomes? homes)
    {
        (GetCellModel, Area, Sound) = (fish, place, null);
        (_fishViewModel, _grant, _homes) = (fishViewModel, grant, homes);
        Add(new HasTip(Explain));
        // The tag is a child, so its point is counted from the corner of this cell: a pin at 340
        // on a cell that starts at 300 sits at 40. It must exist before RefreshCellData runs
        // below.
        AddChild(_tag = new PinnedTag(new(tagAt.X - place.Left, tagAt.Y - place.Top)));
        SetAquariumStatus();
        RefreshCellData();
    }

    public FishData GetCellModel { get; }

    /// <summary>One of its kind lives in an aquarium.</summary>
    public bool IsHome { get; private set; }

    /// <summary>The page's picture of this fish is out of date.</summary>
    internal event Action? Changed;

    internal Art.Book.Catch Entry => new(
        DesignOf(GetCellModel), GetCellModel.GetName, GetCellModel.HasCaught ? WeightUnitHelper.ToWeightString(GetCellModel.HeaviestWeight) : "",
        GetCellModel.Count.ToShortString())
    { Housed = IsHome };

    internal static FishDesign DesignOf(FishData fish) => FishCatalog.Named(fish.FishTableData.ResourcesIndex).Turned(fish.FishTableData.HueValue);

    protected override bool HasPicture => false;

    public void SetAquariumStatus()
    {
        // Without an aquarium this compares null with true, which gives false, so no fish counts
        // as housed.
        var isHome = _homes?.IsHome(GetCellModel.FishTableData.Index) == true;
        if (isHome == IsHome) return;
        IsHome = isHome;
        Changed?.Invoke();
    }

    public void RefreshCellData()
    {
        if (_count != GetCellModel.Count) Changed?.Invoke();
        _count = GetCellModel.Count;
        _tag.Active = GetCellModel.Rewardable;
        // Rewards is empty when nothing waits, and Last would throw then. With a RewardAmount of
        // 50 and a FirstRewardAmount of 30 it yields 30 and then 20, and the tag shows the 20.
        if (!_tag.Active) return;
        // Two kinds may wait: the tag names the one that came last.
        var (type, amount) = GetCellModel.Rewards.Last();
        var reason = GetCellModel.CatchFishState == CatchFishState.New ? "NAME_FISH_BOOK_FIRST" : "NAME_FISH_BOOK_RECORD";
        _tag.Reward = (ItemHelper.GetCurrencySprite(type)!, ItemHelper.ToShortString((int)type, amount), LocalizeHelper.FromName(reason));
    }

    public Task PushInfoPopupAsync() => _homes?.ShowAsync(GetCellModel, this) ?? Task.CompletedTask;

    protected override void OnClick()
    {
        base.OnClick();
        if (!GetCellModel.HasCaught) Notice.Refuse(LocalizeHelper.FromDescription("DESC_HAS_NOT_CAUGHT_FISH"));
        else if (GetCellModel.Rewardable) _grant(_fishViewModel.ReceiveFishReward(GetCellModel.FishTableData.Index));
        else
        {
            AudioHelper.Play_Button();
            PushInfoPopupAsync().Forget();
        }
    }

    protected override void Paint(SKCanvas canvas, SKRect area) { }

    Tip? Explain() => GetCellModel.HasCaught
        ? new Tip(GetCellModel.GetName, LocalizeHelper.FromDescription($"DESC_FISH_GROUP_{GetCellModel.FishTableData.GroupIndex:0000}"))
        : null;
}
