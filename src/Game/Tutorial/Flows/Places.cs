/*
 * Tutorial flows get view names from here, and the live controls that the paw can point at. Name
 * lookups go to NavigationHelper, while controls are found by Find, a search through the active
 * scene tree below a view or the navigation root. Nothing is cached and a result may be null, so
 * flows can pass a method such as GoalCard as a delegate and have it looked up again when needed.
 */
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The views that the lessons lead to, and what can be pointed at there.</summary>
public static class Places
{
    /// <summary>
    /// The texts are lookup keys handed unchanged to NavigationHelper; the constant names serve
    /// only the flows.
    /// </summary>
    public const string Deck = "LobbyPage", GrowthPanel = "CharacterSidePopup", Skills = "CharacterSkillSidePopup", Gear = "EquipmentSidePopup", Tailwinds = "BuffPopup",
        Bottles = "GachaPage", OpenedBottles = "CommonGachaResultPopup", Tank = "AquariumPage", TankGold = "AquariumGoldRewardCollectPopup", FishBook = "FishCollectionPage",
        FishCard = "FishDetailInfoPopup", Calendar = "AttendancePopup", Letters = "MailPopup", Received = "ConfirmPopup", GoalList = "AchievementPopup", Harbour = "SecretSeaSidePopup";

    public static bool IsTop(string view) => NavigationHelper.IsTopMostView(view);

    /// <summary>Perhaps below others.</summary>
    public static bool IsOpen(string view) => NavigationHelper.IsShowingView(view);

    public static T? View<T>(string name) where T : class => NavigationHelper.GetViewController<T>(name);

    /// <summary>The first part of a view that is to be seen.</summary>
    public static T? In<T>(string view, Func<T, bool>? fits = null) where T : SceneObject => Find(View<UiObject>(view), fits);

    /// <summary>Also in the folded menu: then its button comes first.</summary>
    public static Selectable? Door(ContentType content) =>
        Find<ContentButtonModule>(SingleNavigation.Instance, door => door.ContentType == content) ?? (Selectable?)Find<MenuButton>(SingleNavigation.Instance);

    public static Selectable? GoalCard() => Find<MainAchievementController>(SingleNavigation.Instance);

    public static BuffInfoArea? Buffs() => Find<BuffInfoArea>(SingleNavigation.Instance);

    /// <summary>
    /// A popup's own button comes first; for a view that is no PopupController, the first active
    /// PageSheet inside it is asked.
    /// </summary>
    public static Selectable? CloseOf(string view) => View<PopupController>(view) is { } popup ? popup.CloseButton : In<PageSheet>(view)?.CloseButton;

    public static CommonTabViewController? TabsOf(string view) => In<CommonTabViewController>(view);

    /// <summary>
    /// Searches depth first, a parent before its children and siblings in list order, so the first
    /// match wins even if a later one lies higher in the tree.
    /// </summary>
    public static T? Find<T>(SceneObject? below, Func<T, bool>? fits = null) where T : SceneObject
    {
        // Also ends the search for null, so callers may pass a view that isn't open. An inactive
        // object hides everything below it.
        if (below is not { Active: true }) return null;
        // Without a filter the comparison is null != false, which is true, so the type alone
        // decides.
        if (below is T found && fits?.Invoke(found) != false) return found;
        for (var i = 0; i < below.Children.Count; i++)
            if (Find(below.Children[i], fits) is { } child) return child;
        return null;
    }
}
