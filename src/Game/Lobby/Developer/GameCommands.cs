/*
 * Maps command words to actions on the account, the contents, the settings and various services.
 * DeveloperCommands merges this table with those of the other command classes and calls the entry
 * whose key is the first word of the line. Account and contents come in through the constructor,
 * while the rest is resolved from the container only when its command runs.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Account.Deletion;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Social.Chat;
using Quellor.Game.Social.Rooms;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Levels, locks, and what usually comes only once or late.</summary>
sealed class GameCommands(AccountViewModel account, ViewContentManager contents, Container container)
{
    const int FirstHardMap = Map.HardMaps + 1;

    /// <summary>
    /// Each read builds a new table. A word must not occur in another command class too, as the
    /// merged dictionary throws on a second equal key. Words match by exact case, and so do the
    /// names that Popup parses; an unknown name throws. Level never goes below 1: both 0 and -5
    /// give 1.
    /// </summary>
    public Dictionary<string, Action<CommandLine>> All => new()
    {
        ["Level"] = line => account.AccountData.Level = Math.Max(1, line.Number(1)),
        ["OpenContents"] = _ =>
        {
            // Goes through all values of the enum, so a content added there is opened too.
            foreach (var content in Enum.GetValues<ContentType>()) contents.SetOpenState(content, true);
        },
        ["UnlockMap"] = _ => GMSettings.gmUnlockMap = true,
        ["UnlockHardMapPopup"] = line =>
        {
            // Without an argument it is the first hard map. Text that isn't a number throws here,
            // before a popup is pushed.
            var map = Map.Manager.GetItemByIndex(line.Number(1, FirstHardMap));
            contents.PushAndRelease(Popup.MapOpenPopup_Hard, NavigationHelper.SpawnParam(MapOpenPopupController.MapParamKey, map), ContentLayer.Popup);
            contents.CloseSidePopup();
        },
        ["UnlockSys"] = _ => ConfigHelper.SetUnlockStateGameSystem(GameSystem.RemoveAds, true),
        ["UnlockNewActivity"] = _ =>
        {
            // The flag comes first, so that whatever reads it during StateHasChanged already finds
            // it set.
            GMSettings.gmNewActivity = true;
            container.Resolve<AchievementViewModel>().StateHasChanged(true);
        },
        ["UnlockChat"] = _ => container.Resolve<ChatViewModel>().IsAboard.Value = true,
        ["SkipTutorial"] = _ => (TutorialState.InTutorial, GMSettings.skipTutorial) = (false, true),
        ["ToEvaluate"] = _ => ConfirmPopupController.Open(new(ConfirmType.ToEvaluate)),
        ["Popup"] = line => NavigationHelper.PushPopup(Enum.Parse<Popup>(line.Text(1))),
        ["PushNotify"] = _ => PushHelper.Send(PushType.LeagueEnd, TimeHelper.Now),
        ["SaveToServer"] = _ => BundleHelper.AutoSaveToServer(),
        ["Offline"] = line => container.TryResolve<NotificationController>()?.SendMessageAsync(line.Word).Forget(),
        ["SetColor"] = _ => container.Resolve<GameEnvironmentViewController>().SetColor(),
        ["DeleteAccount"] = _ => AccountDeletion.AskAsync(() => container.Resolve<DeleteAccountUseCase>()).Forget(),
    };
}
