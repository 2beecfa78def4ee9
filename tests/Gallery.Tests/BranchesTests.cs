/*
 * Walks through the branches scene with pointer clicks: it opens a letter, sails to two places,
 * then closes view after view and checks which one is on top. The views must come back in reverse
 * order, with the letter still open between the last page and home. Press finds a button by its
 * words, and PressOn clicks it and gives the movement time to end.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Navigation.Branches;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Gallery.Tests;

/// <summary>A round trip by mouse, with the views' real frames and movements.</summary>
public sealed class BranchesTests
{
    [Fact]
    public void A_letter_left_open_lies_there_after_the_round_trip()
    {
        using var loop = new GameLoop();
        loop.Run(SceneShelf.Open("Ui/Branches", loop).ShootAt);
        var navigation = TreeNavigation.Instance!;

        Press("Open a letter");
        // Kept to recognise the letter after the trip, and to find its popup for closing.
        var letter = navigation.GetTopMostViewName();
        Press("Sail on");
        Press("Sail to Northglow Fjord");
        Assert.Equal("Northglow Fjord", navigation.GetTopMostViewName());

        PressOn(navigation.GetViewController<PageController>("Northglow Fjord")!.GetInChildren<Game.Ui.Frames.PageSheet>()!.CloseButton);
        Assert.Equal("Turtlenap Lagoon", navigation.GetTopMostViewName());
        PressOn(navigation.GetViewController<PageController>("Turtlenap Lagoon")!.GetInChildren<Game.Ui.Frames.PageSheet>()!.CloseButton);
        // Closing the last page must reveal the letter itself, not the home view under it.
        Assert.Equal(letter, navigation.GetTopMostViewName());

        PressOn(navigation.GetViewController<PopupController>(letter)!.CloseButton!);
        Assert.Equal(BranchesScene.Home, navigation.GetTopMostViewName());

        void Press(string words)
        {
            var buttons = new List<PaperButton>();
            navigation.GetAllInChildren(buttons);
            // Several views in the tree may carry the same words, so the last match is taken;
            // without a match Last throws and the test fails here.
            PressOn(buttons.Last(button => button.Text == words));
        }

        void PressOn(Engine.Ui.Selectable control)
        {
            loop.ClickOn(control);
            loop.Run(1);
        }
    }
}
