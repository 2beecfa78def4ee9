/*
 * Decides which save the player goes on with and starts the game. SyncDataAsync loads the server's
 * copy, has Meet describe the local save, and follows the choice of LocalSave.Against. A copy that
 * wins is kept in _copy and bound by OverwriteDataAsync, but it replaces the local files only in
 * PlayGameAsync, after the player has set sail in AgreePrivacyAsync. While _copy is null, the
 * local save stays. Signing out through ShowAccountAsync leads back to State.Start.
 */
using Quellor.Art.Effects.Screen;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Server;
using Quellor.Game.Services.Platform;
using Quellor.Game.Storage;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Account.Title;

/// <summary>Which save the player goes on with, and the departure.</summary>
public sealed partial class TitleFlow
{
    /// <summary>The server's copy, when it is to replace the save on this device.</summary>
    CloudCopy<BundlePackage>? _copy;

    async Task<State> SyncDataAsync(CancellationToken token)
    {
        // Cases that break instead of returning come round again and ask the server anew.
        while (true)
        {
            Page.ShowBusy("DESC_TITLE_SYNC");
            // A copy from an earlier round or an earlier account must not be restored later.
            _copy = null;
            var copy = await _container.Resolve<StorageLoadUseCase>().Execute<BundlePackage>();
            switch (Meet(copy).Against(copy.State, copy.Time, copy.IsOurs))
            {
                case SaveChoice.AskAgain:
                    await RetryOrQuitAsync("DESC_SERVER_LOST", token);
                    break;
                case SaveChoice.Stuck:
                    await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_SYNC_UNREADABLE"));
                    if (await Page.AskToRetryAsync(token) == TitleAnswer.Account && await ShowAccountAsync()) return State.Start;
                    break;
                case SaveChoice.OfferLocal:
                    // Quit throws when the token is cancelled, and then the lines below it are not
                    // reached.
                    if (!await AskForLocalAsync()) Quit(token);
                    // What can't be read can't be lost: this device's save may take its place.
                    BundleHelper.SetServerLevel(0, 0);
                    return State.AgreePrivacy;
                case SaveChoice.OfferCopy:
                    if (!await AskForCopyAsync(copy)) Quit(token);
                    _copy = copy;
                    return State.OverwriteData;
                case SaveChoice.TakeCopy:
                    _copy = copy;
                    return State.OverwriteData;
                case SaveChoice.KeepLocalAsUploaded:
                    // Takes the copy's time as that of the last upload. Against keeps the local
                    // save when the two times are equal, so this copy no longer counts as younger.
                    ConfigHelper.Preferences.SaveDataTime = copy.Time;
                    ConfigHelper.Save();
                    return State.AgreePrivacy;
                default:
                    return State.AgreePrivacy;
            }
        }
    }

    Task<State> OverwriteDataAsync(CancellationToken token)
    {
        // SyncDataAsync sets _copy before it returns this state. Restore later resolves what is
        // bound here.
        BundleHelper.SetBoundBundleData(_copy!.Package!, _copy.Time);
        return Task.FromResult(State.AgreePrivacy);
    }

    async Task<State> AgreePrivacyAsync(CancellationToken token)
    {
        // The copy's level goes first, as that is the save about to be played: a copy at level 12
        // beside a local level 30 shows 12. With neither, it is 1.
        var level = (_copy?.Package?.accountLevelBundle ?? ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>())?.LoadLevelInfo.Level ?? 1;
        while (await Page.AskToSetSailAsync(level, token) == TitleAnswer.Account)
            if (await ShowAccountAsync()) return State.Start;
        return State.PlayGame;
    }

    async Task<State> PlayGameAsync(CancellationToken token)
    {
        Page.ShowBusy("DESC_TITLE_SAIL");
        if (_copy is not null) Restore();
        // Has to follow Restore, which deletes the configuration and would take the owner with it.
        // Meet compares this id at the next sign-in.
        ConfigHelper.Preferences.SaveOwner = _account.VeskoId;
        ConfigHelper.Save();
        if (!_account.IsGuest()) TapTapHelper.Instance.EnterGame();
        // Add offers a retry only while the token is live. Errors after its cancellation would
        // pass Add by, so they are handled here; earlier ones go on to Add.
        try
        {
            await SailAsync(token);
        }
        catch (Exception error) when (error is not OperationCanceledException && token.IsCancellationRequested)
        {
            // The title is gone already and the game hasn't come.
            Log.Error(nameof(TitleFlow), error);
            if (await Notice.AskToRetryAsync(LocalizeHelper.FromDescription("DESC_START_FAILED"))) NavigationHelper.ChangeScene(Scene.Title);
            else AppHelper.Quit();
        }
        return State.PlayGame;
    }

    /// <summary>The sea rises over the title and sinks again when the game stands behind it.</summary>
    static async Task SailAsync(CancellationToken token)
    {
        NavigationHelper.VisibleMapChangingTransition(true);
        try
        {
            // The scene changes only after the wave has had its time to rise, and without a
            // transition of its own.
            await Frame.DelayUnscaled(WaveCurtain.Rise, token);
            await NavigationHelper.ChangeSceneAsync(Scene.Game, transitionType: TransitionType.None);
        }
        finally
        {
            // Runs after a failure or a cancellation too, or the sea would stay up.
            NavigationHelper.VisibleMapChangingTransition(false);
        }
    }

    /// <summary>Puts the copy in place of the save. Its time is stored last: an interrupted change must not look like a valid save.</summary>
    void Restore()
    {
        BundleHelper.BackUpFiles();
        // Delete clears the configuration, and the age has to outlive it.
        var age = ConfigHelper.UserAge;
        ConfigHelper.Delete();
        ConfigHelper.UserAge = age;
        BundleHelper.TryResolveBoundBundleData();
        // Cleared last: if a step above throws and the player retries, PlayGameAsync still finds
        // the copy and begins Restore again.
        _copy = null;
    }

    /// <summary>What there is on this device, seen beside the server's copy. Also tells the uploads how far that copy is.</summary>
    LocalSave Meet(CloudCopy<BundlePackage> copy)
    {
        // The server's level is set before CheckSaveToServer runs below, since that call supplies
        // HasProgress.
        if (copy.State == CloudCopyState.None) BundleHelper.SetServerLevel(0, 0);
        if (copy.Package?.accountLevelBundle is { } package) BundleHelper.SetServerLevel(package.LoadLevelInfo.Level, package.LoadLevelInfo.Exp);
        var owner = ConfigHelper.Preferences.SaveOwner;
        // A save without an owner counts as the player's own. One with another account's id
        // doesn't, and then a readable copy wins.
        var isOwn = owner.Length == 0 || owner == _account.VeskoId;
        try
        {
            // Arguments are evaluated from left to right, so TestLoad runs before
            // CheckSaveToServer.
            return new LocalSave(BundleHelper.TestLoad(), isOwn, BundleHelper.CheckSaveToServer(), ConfigHelper.SaveDataTime);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(nameof(TitleFlow), error);
            // Files that can't be read count as no save: a readable copy is taken, an unreadable
            // one ends in Stuck.
            return new LocalSave(false, isOwn, false, null);
        }
    }

    static Task<bool> AskForLocalAsync() => Notice.AskAsync(
        LocalizeHelper.FromDescription("DESC_SYNC_LOCAL_ONLY"), okTerm: "NAME_SYNC_GO_ON", cancelTerm: "NAME_SERVER_QUIT");

    static async Task<bool> AskForCopyAsync(CloudCopy<BundlePackage> copy)
    {
        var parameters = NavigationHelper.SpawnParam();
        // Against gives OfferCopy only if the local files are there and Uploaded has a value,
        // which is why neither is checked for null here.
        parameters[LoginSyncDataPopupController.LocalKey] =
            new SaveAtSignIn(ManagedBundleSystem.Default.GetBundle<AccountLevelBundle>()!.LoadLevelInfo.Level, ConfigHelper.SaveDataTime!.Value);
        parameters[LoginSyncDataPopupController.CopyKey] = new SaveAtSignIn(copy.Package!.accountLevelBundle!.LoadLevelInfo.Level, copy.Time);
        return (await NavigationHelper.WaitForPopPushPopupAsync(Popup.LoginSyncDataPopup, parameters)).Result == DialogResult.Ok;
    }

    /// <summary>True when the player has signed out.</summary>
    async Task<bool> ShowAccountAsync()
    {
        if ((await NavigationHelper.WaitForPopPushPopupAsync(Popup.TitleLoginInfoPopup)).Result != DialogResult.Ok) return false;
        BundleHelper.DropBoundBundleData();
        // The backup has to come before the deletions below. With the account deleted too, callers
        // go back to State.Start.
        BundleHelper.BackUpFiles();
        TapTapHelper.Instance.Logout();
        _account.Delete();
        ConfigHelper.Delete();
        BundleHelper.ClearBundleNameFiles();
        return true;
    }
}
