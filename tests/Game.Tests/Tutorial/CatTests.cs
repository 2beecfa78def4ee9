/*
 * Plays a newcomer through lessons of the tutorial and watches what the cat says, what it points
 * at and whether the fight is held. At prepares a player at a given lesson, Until runs the game to
 * a condition, and Read presses the sea to dismiss the words. Time passes only when the loop runs,
 * so the order of running, pressing and checking decides what a test sees.
 */
using Quellor.Engine.Input;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Tutorial;

/// <summary>How the cat behaves while it teaches.</summary>
public sealed class CatTests
{
    [Fact]
    public void Words_wait_until_they_are_read_but_the_fight_not_for_ever()
    {
        using var player = new Newcomer(11);
        Until(player, () => player.Cat.Dialog.IsSpeaking);
        Assert.False(TutorialState.PausedFightingForTutorial);
        // Far longer than anyone reads, to show that the words don't leave by themselves.
        player.Loop.Run(90);
        Assert.Equal("DESC_TUTORIAL_01_01", player.Cat.Dialog.Term);
        Assert.True(player.Cat.Dialog.IsSpeaking);

        player.PressSea();
        Until(player, () => player.Cat.Dialog.IsSpeaking);
        Assert.Equal("DESC_TUTORIAL_01_02", player.Cat.Dialog.Term);
        Assert.True(TutorialState.PausedFightingForTutorial);
        player.Loop.Run(90);
        Assert.True(player.Cat.Dialog.IsSpeaking);
        // The words are still there, but the hold on the fight has run out within the 90 seconds.
        Assert.False(TutorialState.PausedFightingForTutorial);
    }

    [Fact]
    public void A_fight_held_by_words_goes_on_once_they_are_read()
    {
        using var player = At(2, 0, 1);
        Until(player, () => player.Cat.Dialog.Lit is not null);
        Assert.True(TutorialState.PausedFightingForTutorial);
        Read(player);
        player.Loop.Run(2.2);
        Assert.False(TutorialState.PausedFightingForTutorial);
    }

    [Fact]
    public void The_sea_lies_in_the_dark_only_once_the_fish_is_landed_and_its_card_was_read()
    {
        using var player = At(2, 0, 0);
        var (fishing, news) = (player.Get<GameManager>(), player.Get<NewsPlace>());
        // The goal has to be passed in the middle of a fight, or there would be no catch for the
        // cat to wait for.
        Until(player, () => fishing.CurrentMode.CurrentState == FishingFsmState.InFighting);
        player.PassGoal();
        Until(player, () => player.Cat.Dialog.Lit is not null, () =>
        {
            // What has opened is told in a popup.
            if (!Places.IsTop(Places.Deck)) player.Loop.Tap(Key.Escape);
            player.Loop.Run(0.05);
        });
        // Checked at the first moment something is lit: the fight is over by then, and the news
        // hasn't been taken yet.
        Assert.Equal((FishingFsmState.WaitForHooking, false), (fishing.CurrentMode.CurrentState, news.IsTaken));
    }

    [Fact]
    public void The_first_bottles_are_the_only_thing_to_press_until_they_are_open()
    {
        using var player = At(4, 0, 3);
        Until(player, () => Places.IsTop(Places.Bottles) && player.Cat.Dialog.IsSpeaking, player.FollowTheCat);
        player.PressSea();
        player.Loop.Run(0.5);
        Assert.NotNull(player.Cat.Target);
        var page = Places.View<GachaPageController>(Places.Bottles)!;
        // The close button, the first draw button and Escape are tried in turn, and none may leave
        // the page or draw a bottle while the cat points at its target.
        player.Loop.ClickOn(Places.CloseOf(Places.Bottles)!);
        player.Loop.ClickOn(page.GachaButtons[0]);
        player.Loop.Tap(Key.Escape);
        player.Loop.Run(1);
        Assert.True(Places.IsTop(Places.Bottles));
        Assert.Equal(0, Drawn(player));

        Until(player, () => player.Lessons.TutorialIndex > 4, player.FollowTheCat);
        Assert.Equal(30, Drawn(player));
        Assert.Empty(player.Errors);
    }

    /// <summary>Older saves note a taken present with another number.</summary>
    [Fact]
    public void A_present_taken_on_an_earlier_day_isnt_given_again()
    {
        // The same place as in the test before, but with progress 1 instead of 0. That alone must
        // keep the thirty draws and the words about them away.
        using var player = At(4, 1, 3);
        Until(player, () => player.Lessons.TutorialIndex > 4, player.FollowTheCat);
        Assert.Equal(0, Drawn(player));
        Assert.DoesNotContain("DESC_TUTORIAL_04_03", player.Heard.Keys);
    }

    [Fact]
    public void A_paw_that_later_goals_have_overtaken_goes_away()
    {
        using var player = At(4, 1, 3);
        Until(player, () => player.Cat.Dialog.IsSpeaking);
        Read(player);
        Until(player, () => player.Cat.Target is not null);
        // The paw already points at something when these goals are passed, so the lesson has to
        // end without the press it was waiting for.
        for (var i = 0; i < 4; i++) player.PassGoal();
        player.Loop.Run(1);
        Assert.Null(player.Cat.Target);
        Assert.Equal(5, player.Lessons.TutorialIndex);
    }

    /// <summary>A press right after the words have come would be meant for something else.</summary>
    static void Read(Newcomer player)
    {
        player.Loop.Run(0.3);
        player.PressSea();
    }

    /// <summary>
    /// Counts equipment draws as the game's own tracking has them, not the presses on a button.
    /// </summary>
    static double Drawn(Newcomer player) => player.Get<BehaviourTrackingManager>().GetBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment);

    /// <summary>
    /// Passes the goals first, then notes the lesson and its progress, and comes back last, so that
    /// the tutorial starts from what was noted.
    /// </summary>
    static Newcomer At(int lesson, int progress, int goalsBehind)
    {
        var player = new Newcomer(12);
        for (var i = 0; i < goalsBehind; i++) player.PassGoal();
        player.Get<TutorialRepository>().Update(lesson, progress);
        player.Get<TutorialRepository>().Update();
        player.ComeBack();
        return player;
    }

    /// <summary>
    /// Gives up after 3000 steps, which is 150 seconds of game at 0.05 each, and says where the cat
    /// was stuck. An act replaces the usual run of the loop, so it has to move time on by itself.
    /// </summary>
    static void Until(Newcomer player, Func<bool> condition, Action? act = null)
    {
        for (var steps = 0; !condition(); steps++)
        {
            Assert.True(steps < 3000, $"still at {player.Cat.Place}, after {player.Cat.Dialog.Term}");
            if (act is null) player.Loop.Run(0.05);
            else act();
        }
    }
}
