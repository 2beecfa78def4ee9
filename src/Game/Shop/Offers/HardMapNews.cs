using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Shop.Offers;

/// <summary>News of the first wild sea, once, where they had to wait for an offer or the shop.</summary>
static class HardMapNews
{
    /// <returns>Whether there was something to tell.</returns>
    public static bool TryShow(IContentAccess? contents, MapInfoViewModel? maps)
    {
        if (ConfigHelper.PopupedUnlockHardMap || contents is null || maps is null) return false;
        // Whoever has passed no sea yet, or the last one, has no such news.
        if (Map.Manager.FirstOrDefault(map => map.Index == Map.HardMaps + maps.GetHightestPassedMapIndex()) is not { } hardMap) return false;
        contents.PushAndRelease(Popup.MapOpenPopup_Hard, NavigationHelper.SpawnParam(MapOpenPopupController.MapParamKey, hardMap), ContentLayer.Popup);
        return true;
    }
}
