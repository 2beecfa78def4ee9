/*
 * Shows the aquarium page with a tank that has fish in it and gold waiting. CabinScene does the
 * preparing: it catches fish, assigns them to the tank and fills the jar, with Fishes and Minutes
 * as the numbers that derived scenes change. Those scenes override ShowAsync to wait until the
 * page is open and then press one of its buttons or open a popup.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Gallery.Aquarium;

/// <summary>The tank on board after some hours.</summary>
public class CabinScene : GrowthScene
{
    public override double ShootAt => 5;

    protected override ContentType Content => ContentType.Aquarium;
    protected virtual int Fishes => 9;
    protected virtual int Minutes => 270;

    /// <summary>
    /// The name follows from Content, so a derived scene that changes Content gets its own page. It
    /// is looked up on each use and holds nothing until the page is open.
    /// </summary>
    protected AquariumPageController Page => NavigationHelper.GetViewController<AquariumPageController>($"{Content}Page")!;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        foreach (var fish in Catch(game, Fishes)) game.Get<AquariumViewModel>().AssignFishInAquarium(AquariumViewModel.Tank, fish);
        // Time and gold are set together so that they agree: 270 minutes make 86,400 gold, and
        // zero minutes leave the jar empty.
        var jar = ManagedBundleSystem.Default.GetBundle<FishCollectionBundle>()!;
        (jar.stackedCount[0], jar.aquariumBaseGoldRewardAmount[0]) = (Minutes, Minutes * 320);
    }

    protected static IEnumerable<int> Catch(LobbyGame game, int count)
    {
        var book = game.Get<FishViewModel>();
        // One fish for each picture, so that no two in the tank look alike. The array fixes the
        // choice before the book is changed by catching.
        var rows = Fish.Manager.Where(row => row.AppearInCollection).DistinctBy(row => row.ResourcesIndex).Take(count).ToArray();
        foreach (var row in rows) book.CatchFish(new IngameFishData(book.GetFish(row.Index)!, row.DefaultWeight * 1.2f));
        // The fish have already been caught when this returns, even if the caller never walks
        // through the indexes.
        return rows.Select(row => row.Index);
    }
}

public sealed class CabinResidentsScene : CabinScene
{
    protected override int Fishes => 7;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // Gives the page time to open; before that, Page would find no controller.
        await Frame.Delay(1.5);
        Page.expandFishSlotButton.Submit();
    }
}

public sealed class CabinEmptyScene : CabinScene
{
    protected override string Language => "zh";
    /// <summary>
    /// With zero, Catch takes no rows, so nothing is caught or assigned and the page shows its
    /// empty state.
    /// </summary>
    protected override int Fishes => 0;
    protected override int Minutes => 0;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        Page.expandFishSlotButton.Submit();
    }
}

public class PocketMoneyScene : CabinScene
{
    protected override int Fishes => 10;
    protected override int Minutes => 360;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        Page.collectGoldButton.Submit();
    }
}

public sealed class FishVisitScene : CabinScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        // Fish 1 has to be in the book, since the result is passed on as not null.
        await FishDetailInfoPopupController.OpenAsync(game.Get<FishViewModel>().GetFish(1)!, null);
    }
}
