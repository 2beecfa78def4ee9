/*
 * Supplies the view names, the lookups of controls and the ready-made lessons from which
 * LessonPlan builds its list. The lookups search the open views at each call and give null when
 * the view is away, which is why hints hold functions instead of controls. Bottles, SecretSea and
 * Tabbed list their hints from the deepest step back to the Deck, because the first hint that fits
 * is the one used. In Bottles, IsGiftTaken switches from the hints that lead to the draw to those
 * that lead away from it.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Ui;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.EventSeas.SecretSea.Harbour;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using static Quellor.Game.Tutorial.Lessons.Surroundings;

namespace Quellor.Game.Tutorial.Lessons;

/// <summary>What several lessons have in common: their views, the controls there, and whole lessons that differ in little.</summary>
static class LessonPatterns
{
    /// <summary>
    /// These names serve both for asking whether a view is on top and for fetching its controller,
    /// so a hint's View and its Target have to use the same one.
    /// </summary>
    public const string Deck = "LobbyPage", GrowthPanel = "CharacterSidePopup", Skills = "CharacterSkillSidePopup", Gear = "EquipmentSidePopup", Buffs = "BuffPopup",
        Draws = "GachaPage", Bottle = "CommonGachaResultPopup", Tank = "AquariumPage", TankGold = "AquariumGoldRewardCollectPopup", FishBook = "FishCollectionPage",
        FishCard = "FishDetailInfoPopup", Calendar = "AttendancePopup", Letters = "MailPopup", Goals = "AchievementPopup", Confirm = "ConfirmPopup", Harbour = "SecretSeaSidePopup";

    /// <summary>Which of a page's three draws is free: the one in the middle.</summary>
    const int FreeDraw = 1;

    /// <summary>
    /// A popup has its own close button; for any other view the one of the PageSheet inside it is
    /// taken.
    /// </summary>
    public static Selectable? CloseOf(string view) => View<PopupController>(view) is { } popup ? popup.CloseButton : Find<PageSheet>(View<UiObject>(view))?.CloseButton;

    public static CommonTabViewController? TabsOf(string view) => Find<CommonTabViewController>(View<UiObject>(view));

    /// <summary>
    /// False also when the view is closed or has no tabs, since null equals no number. Tabbed
    /// relies on this to choose between the hint for the sheet and the one that points at its tab.
    /// </summary>
    public static bool IsTab(string view, int tab) => TabsOf(view)?.Tabs.Chosen == tab;

    /// <summary>
    /// Find passes over inactive branches, so a sheet that is switched off gives null, just as a
    /// closed panel does.
    /// </summary>
    public static T? GrowthSheet<T>() where T : UiObject => Find<T>(View<UiObject>(GrowthPanel));

    public static CharacterLicenceSheet? LicenceSheet() => GrowthSheet<CharacterLicenceSheet>();

    public static CoinBuffActivator? FirstBuff() => View<BuffPopupController>(Buffs)?.BuffInfos[0];

    public static GachaButtonController? RelicDraws() => Find<GachaButtonController>(View<UiObject>(Gear));

    /// <summary>
    /// Looks in the first tank only. Null means that the page is away or no place is free; the
    /// aquarium lesson then points at the button for more places.
    /// </summary>
    public static Selectable? FreePlace() => View<AquariumPageController>(Tank) is { } page ? Find<AquariumDisplayedFishCellView>(page.slotObjs[0], static place => place.Fish is null) : null;

    /// <summary>
    /// The calendar may hold other paper buttons, so the parent tells which belongs to a day's
    /// cell.
    /// </summary>
    public static Selectable? TodaysPresent() => Find<PaperButton>(View<UiObject>(Calendar), static button => button.Parent is AttendanceCellView);

    /// <summary>A first free draw of each kind of gear.</summary>
    public static Lesson Bottles(int goal, int until, int tab, CatMood first) => new(goal,
        new Hint(Draws, 4, CatMood.Cheering, static _ => CloseOf(Draws)) { When = static ship => ship.IsGiftTaken && Page?.TabButtons.Interactable == true },
        new Hint(Draws, 3, CatMood.Pointing, static _ => Page?.GachaButtons[FreeDraw])
        {
            When = ship => !ship.IsGiftTaken && Page?.TabButtons.Chosen == tab,
            Gift = static _ => Page?.OnGachaButton_Click(FreeDraw, true),
            GiftWords = static () => Page?.WordsOf(FreeDraw),
        },
        new Hint(Draws, 2, CatMood.Pointing, _ => Page?.TabButtons[tab]) { When = static ship => !ship.IsGiftTaken },
        // Only the first piece of all needs to be told how to wear it.
        new Hint(Deck, 6, CatMood.Explaining, static _ => Door(ContentType.Equipment)) { When = ship => ship.IsGiftTaken && tab == 0 },
        new Hint(Deck, 1, first, static _ => Door(ContentType.Gacha)) { LineAgain = 5, When = static ship => !ship.IsGiftTaken })
    {
        Until = until,
        Opens = tab == 0 ? [ContentType.Equipment, ContentType.Gacha] : [],
        IsDone = ship => ship.IsGiftTaken && IsTop(tab == 0 ? Gear : Deck),
    };

    /// <summary>A trip to one of the special seas.</summary>
    public static Lesson SecretSea(int goal, int tab, ContentType[] opens, CatMood first, CatMood sail, CatMood end) => new(goal,
        new Hint(Harbour, 3, sail, _ => SeaSheet(tab)?.EnterButton) { When = _ => IsTab(Harbour, tab) },
        new Hint(Harbour, 2, CatMood.Pointing, _ => TabsOf(Harbour)?.Tabs[tab]),
        new Hint(Deck, 1, first, static _ => Door(ContentType.SecretSea)) { LineAgain = 5 })
    {
        // Reaching the goal is not enough: the player must also be back at the Harbour or on the
        // Deck. For tab 2 the last words light nothing up, as they have no next stage button to
        // show.
        Opens = opens,
        IsDone = ship => ship.IsReached(goal) && (IsTop(Harbour) || IsTop(Deck)),
        End = new(Harbour, 4, end, tab == 2 ? null : _ => SeaSheet(tab)?.NextStageButton),
    };

    /// <summary>Something behind one of the tabs of a panel.</summary>
    public static Lesson Tabbed(int goal, string panel, ContentType door, int tab, CatMood first, Hint there, params Hint[] more) => new(goal,
        [
            .. more,
            there with { When = ship => IsTab(panel, tab) && there.When(ship) },
            new Hint(panel, 2, CatMood.Pointing, _ => TabsOf(panel)?.Tabs[tab]) { When = _ => !IsTab(panel, tab) },
            new Hint(Deck, 1, first, _ => Door(door)) { LineAgain = panel == Gear ? 6 : 5 },
        ]);

    /// <summary>
    /// Fetched at each use because the page comes and goes. While it is away, the conditions that
    /// compare its tabs are false.
    /// </summary>
    static GachaPageController? Page => View<GachaPageController>(Draws);

    /// <summary>
    /// Null when the Harbour is closed or the sheet at that tab is of another type.
    /// </summary>
    static SecretSeaSheet? SeaSheet(int tab) => TabsOf(Harbour)?.SheetControllers[tab] as SecretSeaSheet;
}
