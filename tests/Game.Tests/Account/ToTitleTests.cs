/*
 * Plays leaving the real game for the title and coming back, as a guest and as a linked player,
 * and deleting an account. SailAndReturn opens the game and ticks the consent, Sail plants a save
 * of a known level and registers, and Leave runs ToTitleUseCase and confirms it. The account id
 * and the level then show whose save is in use: SavedLevel asks the save system, Level the running
 * game.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Account;
using Quellor.Game.Account.Deletion;
using Quellor.Game.Account.Linking;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Start;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Account;

/// <summary>Out of the real game, and in again.</summary>
public sealed class ToTitleTests : IDisposable
{
    readonly TitleVisit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void A_guest_keeps_account_and_save()
    {
        SailAndReturn("NAME_TITLE_GUEST", out var id);
        _visit.Wait(() => _visit.CanSetSail, "the way back");
        Assert.Equal(id, _visit.Account.VeskoId);
        Assert.Equal(3, _visit.SavedLevel());
    }

    [Fact]
    public void A_linked_player_leaves_nothing_here_and_gets_the_save_back()
    {
        SailAndReturn("NAME_TITLE_SOCIAL", out var id);
        // The id is emptied some frames after the confirmation, so the files may be looked at only
        // after this wait.
        _visit.Wait(() => _visit.Account.VeskoId.Length == 0, "the empty title");
        Assert.Equal("", _visit.Files());

        // Presses the buttons itself instead of calling Sail, which would plant a new save and
        // type a name. The files are gone by now, so the level 3 found below must come from the
        // server.
        _visit.Press("NAME_TITLE_SOCIAL");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        Assert.Equal(id, _visit.Account.VeskoId);
        Assert.Equal(3, Level);
    }

    [Fact]
    public void A_linked_player_whose_save_can_not_be_uploaded_keeps_it()
    {
        // Makes the upload of the save fail. Leaving must then keep both the account and the local
        // save, as nothing else holds level 3.
        _visit.Failing.Add("CreateStorageAsync");
        SailAndReturn("NAME_TITLE_SOCIAL", out var id);
        _visit.Wait(() => _visit.CanSetSail, "the way back");
        Assert.Equal(id, _visit.Account.VeskoId);
        Assert.Equal(3, _visit.SavedLevel());
    }

    [Fact]
    public void A_guest_whose_sign_in_has_an_angler_reaches_both()
    {
        SailAndReturn("NAME_TITLE_SOCIAL", out var linked);
        _visit.Wait(() => _visit.Account.VeskoId.Length == 0, "the empty title");
        // Level 5 against the linked player's 3 tells the two saves apart. The consent isn't
        // ticked again, as the game wasn't restarted in between.
        Sail("NAME_TITLE_GUEST", level: 5, out var guest);
        // Not awaited, because the use case asks a question that the next line answers.
        GameSceneController.Instance.Container.Resolve<LinkGuestUseCase>().Execute().Forget();
        _visit.Press("NAME_LINK_KEEP");

        _visit.Press("NAME_TITLE_SOCIAL");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        Assert.Equal((linked, 3), (_visit.Account.VeskoId, Level));

        // From the linked account back to the guest's: the same button must bring back the earlier
        // guest and level 5, not a new account.
        Leave();
        _visit.Press("NAME_TITLE_GUEST");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        Assert.Equal((guest, 5), (_visit.Account.VeskoId, Level));
    }

    [Fact]
    public void An_account_is_deleted_by_mail_only_on_the_servers_word()
    {
        _visit.Start(withGame: true);
        _visit.TickConsent();
        Sail("NAME_TITLE_GUEST", level: 3, out var id);
        var deletion = GameSceneController.Instance.Container.Resolve<AccountDeleteUseCase>();
        Assert.False(_visit.Ask(deletion.Execute("no address")));
        // The refused address has changed nothing: the id is the same and false means that there
        // are still files.
        Assert.Equal((id, false), (_visit.Account.VeskoId, _visit.Files().Length == 0));

        Assert.True(_visit.Ask(deletion.Execute("marlow@harbour.example")));
        Assert.Equal(("", ""), (_visit.Account.VeskoId, _visit.Files()));
    }

    [Fact]
    public void Deletion_in_writing_wants_the_ships_own_name_and_an_address()
    {
        _visit.Start(withGame: true);
        _visit.TickConsent();
        Sail("NAME_TITLE_GUEST", level: 3, out var id);
        var popup = _visit.Ask(NavigationHelper.PushPopupAsync(Popup.AccountDeletePopup))!;
        var fields = new List<PaperField>();
        Collect(popup);
        // One mistake per round. "marlow" differs from the registered "Marlow" in case alone and
        // marks the first field, giving (true, false, id); "harbour" is no address and marks the
        // second, giving (false, true, id).
        foreach (var (name, address) in new[] { ("marlow", "marlow@harbour.example"), ("Marlow", "harbour") })
        {
            (fields[0].Text, fields[1].Text) = (name, address);
            _visit.Press("NAME_DELETE");
            Assert.Equal((name != "Marlow", name == "Marlow", id), (fields[0].IsWrong, fields[1].IsWrong, _visit.Account.VeskoId));
        }
        (fields[0].Text, fields[1].Text) = ("Marlow", "marlow@harbour.example");
        _visit.Press("NAME_DELETE");
        _visit.Wait(() => _visit.Account.VeskoId.Length == 0 && NavigationHelper.IsShowingView(Page.TitlePage), "the title");

        // Collects depth first, so the popup must hold the name field before the address field for
        // fields[0] and fields[1] to fit.
        void Collect(SceneObject at)
        {
            if (at is PaperField field) fields.Add(field);
            else foreach (var child in at.Children) Collect(child);
        }
    }

    static int Level => GameSceneController.Instance.Container.Resolve<AccountViewModel>().AccountData.Level;

    void SailAndReturn(string kind, out string id)
    {
        _visit.Start(withGame: true);
        _visit.TickConsent();
        Sail(kind, level: 3, out id);
        Leave();
    }

    void Sail(string kind, int level, out string id)
    {
        // Has to precede the registration, so that the game behind the title opens with this
        // level.
        _visit.KeepSave(level);
        _visit.Press(kind);
        _visit.Type("Marlow");
        _visit.Press("NAME_TITLE_BEGIN");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        // Read in the lobby, when the sign-in is complete and the id is set.
        id = _visit.Account.VeskoId;
    }

    void Leave()
    {
        // Not awaited, because it goes on only after the popup is confirmed by the press below.
        GameSceneController.Instance.Container.Resolve<ToTitleUseCase>().Execute("").Forget();
        _visit.Press("NAME_OK");
    }
}
