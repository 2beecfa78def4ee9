using Quellor.Engine.Loop;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Growth.Constellations;

/// <summary>The ways to more jewels.</summary>
static class JewelSources
{
    const int JewelTab = 2, MonstersTab = 3;

    public static void OpenJewelDraw(this IContentAccess contents) => contents.TryOpenContent(ContentType.Gacha, AtTab(JewelTab), willBeCloseAtSamePopupOpened: true).Forget();

    /// <summary>They have the guides that find jewels. Their sea is entered from the deck.</summary>
    public static void OpenMonstersOfSea(this IContentAccess contents)
    {
        OpenAsync().Forget();

        async Task OpenAsync()
        {
            await NavigationHelper.GoBackHomeAsync();
            await contents.TryOpenContent(ContentType.SecretSea, AtTab(MonstersTab), willBeCloseAtSamePopupOpened: true);
        }
    }

    static Parameters AtTab(int index) => NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, index);
}
