/*
 * Shows the fish book in several states of completion. FishBookScene fills the book in Prepare,
 * after which GrowthScene opens the page on the chosen Tab. The derived scenes vary the language,
 * the tab, the catches or what is done once the page stands.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Fishing;

public class FishBookScene : GrowthScene
{
    protected override ContentType Content => ContentType.FishCollection;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var book = game.Get<FishViewModel>();
        // Skips indices ending in 4 or 5, such as 14 and 25; 4 and 5 themselves get a single catch
        // after the loop.
        foreach (var row in Fish.Manager.Where(row => row.AppearInCollection && row.Index % 10 is not (4 or 5)))
        {
            for (var i = 0; i < 3; i++) book.CatchFish(new IngameFishData(book.GetFish(row.Index)!, row.DefaultWeight * (1 + i * 0.1f)));
            // Multiples of 3 keep their reward waiting: 6 does, 7 has received it.
            if (row.Index % 3 != 0) book.ReceiveFishReward(row.Index);
        }
        foreach (var index in new[] { 4, 5 }) book.CatchFish(new IngameFishData(book.GetFish(index)!, 1.2f));
    }
}

public sealed class FishBookChineseScene : FishBookScene
{
    protected override string Language => "zh";
}

public sealed class FishBookGreatScene : FishBookScene
{
    protected override int Tab => 4;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        NavigationHelper.GetViewController<FishCollectionPageController>("FishCollectionPage")!.GetInChildren<FishCollectionSheet>()!.Leaf(1);
    }
}

public sealed class FishBookUnseenScene : FishBookScene
{
    protected override int Tab => 2;

    /// <summary>
    /// Leaves out the base call, so there are neither catches nor currencies.
    /// </summary>
    protected override void Prepare(LobbyGame game) { }
}
