/*
 * Keeps the names of muted popups in one ConfigHelper string joined by '|', which is split anew
 * for each question and emptied by the daily refresh.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Lobby.Contents;

// Popups that the player doesn't want to see again today. The next day forgets it.
public sealed partial class ViewContentManager : IRefreshable
{
    const char Between = '|';

    static string[] DontShowToday => ConfigHelper.DontShowPopupForToday.Split(Between, StringSplitOptions.RemoveEmptyEntries);

    public bool MayShowToday(Popup popup) => !DontShowToday.Contains($"{popup}");

    public void AddDontShowPopupList(Popup popup)
    {
        // Asking first keeps a name from entering the list twice; the new one goes to the end.
        if (MayShowToday(popup)) ConfigHelper.DontShowPopupForToday = string.Join(Between, [.. DontShowToday, $"{popup}"]);
    }

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType == RefreshDurationType.Daily) ConfigHelper.DontShowPopupForToday = "";
    }
}
