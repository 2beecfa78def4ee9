/*
 * Plays the title screen as a player would, by pressing buttons, typing names and waiting for
 * texts, and checks which account and which save are left. TitleVisit carries the screen, the
 * server and the save folder; Start opens the title again with what the device has kept. Many
 * tests take a snapshot with Files before the step in question and compare it afterwards, since a
 * save may change only when the player sets sail. Link and SignInOnce bring the device to the
 * state from which such a test begins.
 */
using Quellor.Art.Core;
using Quellor.Game.Account.Linking;
using Quellor.Game.Account.Title;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

public sealed class TitleFlowTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no test sees the visit of another.
    /// </summary>
    readonly TitleVisit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void A_new_player_agrees_and_gives_a_name_and_comes_back_with_one_click()
    {
        _visit.Press("NAME_TITLE_GUEST");
        // Without consent the button brings only the reminder; it has to be pressed again after
        // the tick.
        _visit.Wait(() => _visit.Shows("DESC_TITLE_NEEDS_CONSENT"), "a reminder");
        _visit.TickConsent();
        _visit.Press("NAME_TITLE_GUEST");
        // Without its spaces this name has one letter, which is too short, so no account may come
        // of it. " Marlow " passes and is stored without the spaces.
        _visit.Type(" x ");
        _visit.Press("NAME_TITLE_BEGIN");
        Assert.Equal("", _visit.Account.VeskoId);
        _visit.Type(" Marlow ");
        _visit.Press("NAME_TITLE_BEGIN");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        var id = _visit.Account.VeskoId;

        // The second visit needs neither consent nor name: the one button leads into the game with
        // the same account.
        _visit.Start();
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        Assert.Equal((id, "Marlow"), (_visit.Account.VeskoId, _visit.Account.Nickname));
        Assert.Equal(id, ConfigHelper.Preferences.SaveOwner);
    }

    [Fact]
    public void A_sign_in_that_has_an_angler_can_change_to_the_guest_and_both_stay_within_reach()
    {
        var first = Link("Marlow");
        Assert.False(_visit.Account.IsGuest());

        _visit.Account.Delete();
        _visit.Start();
        // The sign-in already belongs to Marlow, so linking Nemo raises a question. Keeping Nemo
        // makes that the current account and puts Marlow's id into KeptGuest.
        var second = Link("Nemo", takesOver: true);
        Assert.False(_visit.Account.IsGuest());
        Assert.Equal((second, first), (_visit.Account.VeskoId, _visit.Account.KeptGuest));

        _visit.Account.Delete();
        _visit.Start();
        _visit.TickConsent();
        _visit.Press("NAME_TITLE_GUEST");
        // No name is asked for this time: the guest button brings back the angler in KeptGuest,
        // which must therefore outlast Delete.
        _visit.Wait(() => _visit.CanSetSail, "the angler who waited");
        Assert.Equal((first, "Marlow"), (_visit.Account.VeskoId, _visit.Account.Nickname));
    }

    [Theory]
    [InlineData("SignUpWithGuestAsync")]
    [InlineData("SignInWithGuestAsync")]
    [InlineData("GetStorageAsync")]
    public void A_failing_step_ends_in_a_message_changes_no_save_and_can_be_tried_again(string step)
    {
        // The save and its snapshot come before the failure, so that any file touched by the
        // broken attempt or by the later success shows up.
        _visit.KeepSave(level: 5);
        var files = _visit.Files();
        _visit.Failing.Add(step);
        _visit.Register("Marlow");

        _visit.Wait(() => _visit.Shows("DESC_SERVER_LOST"), "a message");
        Assert.Equal(files, _visit.Files());
        // Lets the step succeed from now on, so the retry goes through on the same screen, without
        // a new start.
        _visit.Failing.Clear();
        _visit.Press("NAME_SERVER_RETRY");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        Assert.Equal(files, _visit.Files());
    }

    [Fact]
    public void A_dead_server_leaves_the_choice_to_try_again_or_to_quit()
    {
        SignInOnce();
        _visit.KeepSave(level: 5);
        var files = _visit.Files();
        _visit.StopServerForGood();

        _visit.Start();
        // Trying again fails as well and must bring the choice back, otherwise the quit button
        // could not be pressed next.
        _visit.Press("NAME_SERVER_RETRY");
        _visit.Press("NAME_SERVER_QUIT");
        _visit.Wait(() => _visit.HasQuit, "the end");
        Assert.False(_visit.IsInGame);
        Assert.Equal(files, _visit.Files());
    }

    [Fact]
    public void A_copy_that_is_further_replaces_the_save_only_when_the_ship_leaves()
    {
        SignInOnce();
        _visit.KeepSave(level: 5);
        var files = _visit.Files();
        var time = _visit.KeepCopy(level: 9);

        // Starting twice shows that looking at the title, even repeatedly, takes nothing over: the
        // files stay the same until the button is pressed.
        for (var start = 0; start < 2; start++)
        {
            _visit.Start();
            // Either sign will do, because the synchronising text may be gone before the first
            // look.
            _visit.Wait(() => _visit.Shows("DESC_TITLE_SYNC") || _visit.CanSetSail, "the title");
            _visit.Wait(() => _visit.CanSetSail, "the way out");
            Assert.Equal(files, _visit.Files());
        }

        var age = ConfigHelper.UserAge;
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        Assert.Equal(9, _visit.SavedLevel());
        Assert.Equal(time, ConfigHelper.SaveDataTime);
        // Makes sure that there is a real age to lose; with 0 before and after, the next
        // comparison would prove nothing. The age must survive the change of save.
        Assert.True(age >= 18);
        Assert.Equal(age, ConfigHelper.UserAge);
        // The replaced save is kept in exactly one backup folder, with 30 files.
        var backup = Assert.Single(Directory.GetDirectories(Path.Combine(_visit.SaveFolder, "Backups")));
        Assert.Equal(30, Directory.GetFiles(backup).Length);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Between_a_younger_copy_and_a_save_that_is_further_the_player_decides(bool takesCopy)
    {
        SignInOnce();
        _visit.KeepSave(level: 12);
        // Puts the last upload a day back, so the copy made next is newer, while the local level
        // 12 is further than its 9. Neither side wins by itself, and the player is asked.
        ConfigHelper.Preferences.SaveDataTime = DateTime.UtcNow.AddDays(-1);
        _visit.KeepCopy(level: 9);
        var files = _visit.Files();

        _visit.Start();
        // Importing takes over level 9 once the ship leaves; quitting ends the game and leaves the
        // files as they were.
        _visit.Press(takesCopy ? "NAME_SYNC_IMPORT" : "NAME_SERVER_QUIT");
        if (takesCopy)
        {
            _visit.Press("NAME_TITLE_SET_SAIL");
            _visit.WaitForGame();
            Assert.Equal(9, _visit.SavedLevel());
            return;
        }
        _visit.Wait(() => _visit.HasQuit, "the end");
        Assert.Equal(files, _visit.Files());
    }

    [Fact]
    public void A_copy_that_can_not_be_read_never_replaces_a_save()
    {
        SignInOnce();
        _visit.KeepSave(level: 5);
        var files = _visit.Files();
        // Three bytes that are no save. The player may go on with the local one, and it must come
        // through unchanged.
        _visit.KeepCopy([1, 2, 3]);

        _visit.Start();
        _visit.Press("NAME_SYNC_GO_ON");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        Assert.Equal(files, _visit.Files());
    }

    [Fact]
    public void An_account_that_the_server_has_lost_leads_to_registration_and_keeps_the_save()
    {
        SignInOnce();
        _visit.KeepSave(level: 5);
        var files = _visit.Files();
        // An id that the server does not know. The message leads to registration, and the new
        // account goes on with the save that lies on the device.
        _visit.Account.VeskoId = "gone";

        _visit.Start();
        _visit.Press("NAME_OK");
        _visit.Press("NAME_TITLE_GUEST");
        _visit.Type("Second");
        _visit.Press("NAME_TITLE_BEGIN");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.WaitForGame();
        Assert.Equal(files, _visit.Files());
    }

    [Fact]
    public void A_linked_player_can_sign_out_and_finds_the_account_again()
    {
        _visit.TickConsent();
        _visit.Press("NAME_TITLE_SOCIAL");
        _visit.Type("Marlow");
        _visit.Press("NAME_TITLE_BEGIN");
        _visit.Wait(() => _visit.CanSetSail, "the way out");
        var id = _visit.Account.VeskoId;
        Assert.Equal(SocialCredentialType.TapTap, _visit.Account.SocialCredentialType);

        _visit.OpenAccount();
        _visit.Press("NAME_SIGN_OUT");
        _visit.Press("NAME_SIGN_OUT"); // sure?
        // The login alone finds the account again after signing out; no name is typed this time.
        _visit.Press("NAME_TITLE_SOCIAL");
        _visit.Wait(() => _visit.CanSetSail, "the way out");
        Assert.Equal((id, "Marlow"), (_visit.Account.VeskoId, _visit.Account.Nickname));
    }

    /// <summary>
    /// Outer spaces do not count, so " M " has one letter, but inner ones do: "Twelve lette" has
    /// exactly 12 characters and "Thirteen lett" 13. The escapes stand for characters that can't be
    /// seen or that turn the direction of the text; even one inside a good name spoils it.
    /// </summary>
    [Theory]
    [InlineData("M", false)]
    [InlineData(" M ", false)]
    [InlineData("Mo", true)]
    [InlineData("小渔夫", true)]
    [InlineData("Twelve lette", true)]
    [InlineData("Thirteen lett", false)]
    [InlineData("<#FF0000>", false)]
    [InlineData("\u200B\u202E", false)]
    [InlineData("Mar\u202Elow", false)]
    [InlineData("\u3164\u3164", false)]
    [InlineData("...", false)]
    [InlineData("Zoë 2", true)]
    public void Names_have_two_to_twelve_letters_that_can_be_read(string name, bool isGood) => Assert.Equal(isGood, NicknameRule.Complaint(name) is null);

    /// <summary>Our fonts lack them; the computer's may have them.</summary>
    [Theory]
    [InlineData("Θάλεια")]
    [InlineData("Марлоу")]
    [InlineData("Cat 🐱")]
    [InlineData("ไทย")]
    public void Names_of_other_scripts_are_good_where_they_can_be_shown(string name) => Assert.Equal(Lettering.CanDraw(name), NicknameRule.Complaint(name) is null);

    /// <summary>
    /// Registers a guest and links it to the sign-in. The id is read before linking, so the result
    /// is the guest's own, whatever the linking changes.
    /// </summary>
    string Link(string name, bool takesOver = false)
    {
        _visit.Register(name);
        _visit.Wait(() => _visit.CanSetSail, "the sign-in");
        var id = _visit.Account.VeskoId;
        // Started but not yet waited for: with takesOver the task needs an answer from the screen,
        // so the button has to be pressed before Ask waits for the result.
        var linking = Scenes.ProjectContainer.Resolve<LinkGuestUseCase>().Execute();
        if (takesOver) _visit.Press("NAME_LINK_KEEP", first: true);
        Assert.True(_visit.Ask(linking));
        return id;
    }

    /// <summary>
    /// Leaves a known account on the device and stops before the game begins, so that a test can
    /// prepare saves and then call Start.
    /// </summary>
    void SignInOnce()
    {
        _visit.Register("Marlow");
        _visit.Wait(() => _visit.CanSetSail, "the way out");
    }
}
