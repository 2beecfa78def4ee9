using Quellor.Engine.Loop;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Tanks;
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
        popup.assignButton.ClickListeners.Clear();
        popup.assignButton.Clicked += () => popup.OnAssignFishButton_Click(1);
        Press();
        Assert.Equal(9, Living());
        Press();
        Assert.Equal(8, Living());

        int Living()
        {
            var cells = new List<AquariumDisplayedFishCellView>();
            places.GetAllInChildren(cells, includeInactive: true);
            return cells.Count(cell => cell.Fish is not null);
        }

        void Press()
        {
            popup.assignButton.Submit();
            loop.Run(1);
        }
    }
}
