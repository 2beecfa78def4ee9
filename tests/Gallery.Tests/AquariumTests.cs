/*
 * Opens aquarium scenes in a GameLoop, presses their controls and counts the fish or gifts in the
 * tank's cells. SceneShelf.Open names the time to run to, and the controllers are looked up
 * through NavigationHelper after that. Controls are pressed with Submit and the loop is run on
 * before anything is checked.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Tests;

public sealed class AquariumTests
{
    /// <summary>A lesson takes the button over and says itself which fish moves in; afterwards the button is the player's again.</summary>
    [Fact]
    public void A_fish_moves_out_in_and_out_again()
    {
        using var loop = new GameLoop();
        loop.Run(SceneShelf.Open("Aquarium/FishVisit", loop).ShootAt);
        var popup = NavigationHelper.GetViewController<FishDetailInfoPopupController>(Popup.FishDetailInfoPopup)!;
        var places = NavigationHelper.GetViewController<AquariumPageController>("AquariumPage")!.slotObjs[0];
        Assert.Equal(9, Living());

        Press();
        Assert.Equal(8, Living());
        // Stands in for the lesson: the button's own listeners go, and the one added next names
        // the fish itself.
        popup.assignButton.ClickListeners.Clear();
        popup.assignButton.Clicked += () => popup.OnAssignFishButton_Click(1);
        Press();
        Assert.Equal(9, Living());
        // The test puts no listener back, so the popup has to see to it that this press moves the
        // fish out again.
        Press();
        Assert.Equal(8, Living());

        int Living()
        {
            var cells = new List<AquariumDisplayedFishCellView>();
            places.GetAllInChildren(cells, includeInactive: true);
            // Empty places have cells as well, so the cells with a fish are counted, not the
            // cells.
            return cells.Count(cell => cell.Fish is not null);
        }

        void Press()
        {
            popup.assignButton.Submit();
            loop.Run(1);
        }
    }

    [Fact]
    public void One_press_takes_what_all_fish_have_found()
    {
        using var loop = new GameLoop();
        var cells = Open(loop, tank: 1);
        Assert.Equal(3, cells.Count(cell => cell.Gift is not null));
        cells.First(cell => cell.Gift is not null).Submit();
        loop.Run(1);
        // Reads the same cells again, so one press must have emptied all three and not just the
        // pressed one.
        Assert.All(cells, cell => Assert.Null(cell.Gift));
    }

    /// <summary>Who looks for somebody needs one press on each, and no window that tells what is known.</summary>
    [Fact]
    public void A_fish_pressed_in_the_book_moves_into_the_tank_that_looks_for_one()
    {
        using var loop = new GameLoop();
        var cells = Open(loop, tank: 0);
        // Copied now, because the cells change later; a lazy query would already contain the new
        // fish and prove nothing.
        var living = cells.Where(cell => cell.Fish is not null).Select(cell => cell.Fish).ToList();
        // An empty place that is active can be pressed, which leads to the book; the list also
        // holds inactive cells.
        cells.First(cell => cell is { Fish: null, Active: true }).Submit();
        loop.Run(3);
        var fish = Seek(fish => fish.HasCaught && !living.Contains(fish));
        if (fish.GetCellModel.Rewardable) fish.Submit(); // its first page is paid first
        fish.Submit();
        loop.Run(1);
        // The order counts too: the fish from the book comes after those already there, and none
        // of them has moved.
        Assert.Equal([.. living, fish.GetCellModel], cells.Where(cell => cell.Fish is not null).Select(cell => cell.Fish));
        Assert.Null(NavigationHelper.GetViewController<FishDetailInfoPopupController>(Popup.FishDetailInfoPopup));

        // Looks through the leaf in view and turns on with the wheel, up to 20 times. The cells
        // are collected anew for each leaf, and a fruitless search throws, so the test stops with
        // a clear reason.
        FishCollectionCellView Seek(Predicate<FishData> fits)
        {
            var book = NavigationHelper.GetViewController<FishCollectionPageController>("FishCollectionPage")!;
            for (var leaf = 0; leaf < 20; leaf++)
            {
                var fish = new List<FishCollectionCellView>();
                book.GetAllInChildren(fish);
                if (fish.Find(fish => fits(fish.GetCellModel)) is { } found) return found;
                ((IWheelTarget)book).Wheel(-1);
                loop.Run(2);
            }
            throw new InvalidOperationException("Nobody in the book fits.");
        }
    }

    static List<AquariumDisplayedFishCellView> Open(GameLoop loop, int tank)
    {
        loop.Run(SceneShelf.Open("Aquarium/CoralTank", loop).ShootAt);
        var page = NavigationHelper.GetViewController<AquariumPageController>("NewAquariumPage")!;
        // Tank 1 is used as the scene opens it; tank 0 has to be visited first.
        if (tank == 0) page.Visit(0);
        loop.Run(2);
        page.expandFishSlotButton.Submit();
        loop.Run(1);
        var cells = new List<AquariumDisplayedFishCellView>();
        // Inactive cells are included, so callers that need a place to press must check Active
        // themselves.
        page.slotObjs[tank].GetAllInChildren(cells, includeInactive: true);
        return cells;
    }
}
