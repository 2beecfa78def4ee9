using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Account.Deletion;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Services.Reminders;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Levels, locks, and what usually comes only once or late.</summary>
sealed class GameCommands(AccountViewModel account, ViewContentManager contents, Container container)
{
    const int FirstHardMap = Map.HardMaps + 1;

    public static IReadOnlyList<string> Words { get; } = ["Level", "UnlockMap", "UnlockHardMapPopup", "UnlockSys", "ToEvaluate", "PushNotify", "SaveToServer", "SkipTutorial", "Popup", "DeleteAccount"];

    public void Execute(CommandLine line)
    {
        switch (line.Word)
        {
            case "Level":
                account.AccountData.Level = Math.Max(1, line.Number(1));
                break;
            case "UnlockMap":
                GMSettings.gmUnlockMap = true;
                break;
            case "UnlockHardMapPopup":
                var map = Map.Manager.GetItemByIndex(line.Number(1, FirstHardMap));
                contents.PushAndRelease(Popup.MapOpenPopup_Hard, NavigationHelper.SpawnParam("map", map), ContentLayer.Popup);
                contents.CloseSidePopup();
                break;
            case "UnlockSys":
                ConfigHelper.SetUnlockStateGameSystem(GameSystem.RemoveAds, true);
                break;
            case "ToEvaluate":
                ConfirmPopupController.Open(new(ConfirmType.ToEvaluate));
                break;
            case "PushNotify":
                PushHelper.Send(PushType.LeagueEnd, TimeHelper.Now);
                break;
            case "SaveToServer":
                BundleHelper.AutoSaveToServer();
                break;
            case "SkipTutorial":
                GMSettings.skipTutorial = true;
                break;
            case "Popup":
                NavigationHelper.PushPopup(Enum.Parse<Popup>(line.Text(1)));
                break;
            case "DeleteAccount":
                AccountDeletion.AskAsync(() => container.Resolve<DeleteAccountUseCase>()).Forget();
                break;
        }
    }
}
