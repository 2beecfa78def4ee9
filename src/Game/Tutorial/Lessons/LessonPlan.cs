/*
 * Holds the lessons as a table: the goal at which each begins, its hints, what it opens and how it
 * ends. Hints stand from the deepest view back to the Deck, and as the first that fits is used, a
 * special case must come before a general one for the same view. Their line numbers follow the
 * lesson's texts, not the order here. Lessons from LessonPatterns that need more are extended by
 * "with", which replaces only the properties named. As the save counts positions, inserting,
 * removing or moving an entry changes what a stored count refers to.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using static Quellor.Game.Tutorial.Lessons.LessonPatterns;
using static Quellor.Game.Tutorial.Lessons.Surroundings;

namespace Quellor.Game.Tutorial.Lessons;

/// <summary>All lessons in their order, which the save counts.</summary>
public static class LessonPlan
{
    /// <summary>
    /// Built once, together with the type. The functions inside run only later, so no view has to
    /// be open at that time, and each must cope with views that are missing.
    /// </summary>
    public static IReadOnlyList<Lesson> All { get; } =
    [
        // The first fish
        new(11200, new Hint(Deck, 1, CatMood.Greeting))
        {
            // Without an IsDone of its own the lesson ends once goal 11200 is reached, which is
            // already so when its reward can be collected. The last words point at the goal card
            // for that reward; CanCollect drops them if it has been collected and the next goal
            // isn't complete yet.
            Opens = [ContentType.Setting],
            End = new(Deck, 2, CatMood.Cheering, static ship => ship.GoalCard) { When = static ship => ship.CanCollect },
        },
        // Attack
        new(11201,
            new Hint(GrowthPanel, 2, CatMood.Explaining, static _ => GrowthSheet<CharacterGrownSheet>()?.ShowCell(AbilityType.AttackDamage)?.EnhanceButton),
            new Hint(Deck, 1, CatMood.Pointing, static _ => Door(ContentType.Character)))
        {
            // The default IsDone applies: the lesson lasts until goal 11201 is reached, not just
            // until the first press on EnhanceButton. The last words belong to GrowthPanel, where
            // the button to close it is lit.
            Opens = [ContentType.Character, ContentType.NormalAbilityUpgrade],
            End = new(GrowthPanel, 3, CatMood.Cheering, static _ => CloseOf(GrowthPanel)),
        },
        // The first great fish
        new(11203,
            new Hint(Deck, 3, CatMood.Musing) { When = static ship => ship.HasLost },
            new Hint(Deck, 1, CatMood.Startled))
        {
            // The hint for a lost fish stands before the one without a condition, which would
            // otherwise always win on the Deck. The next lesson starts at the same goal, 11203,
            // but has until 11208, so it still makes sense when the quest has moved on.
            End = new(Deck, 2, CatMood.Cheering, static ship => ship.GoalCard) { When = static ship => ship.CanCollect },
        },
        Bottles(11203, until: 11208, tab: 0, CatMood.Startled),
        Bottles(11208, until: 11211, tab: 1, CatMood.Musing),
        // The first skill
        new(11212,
            new Hint(Skills, 2, CatMood.Pointing, static ship => Find<CharacterSkillCellView>(View<UiObject>(Skills), cell =>
                !cell.Skill.IsGet && ship.Get<CharacterSkillViewModel>().CanObtainCharacterSkill(cell.Skill))?.ObtainSkillButton),
            new Hint(Deck, 1, CatMood.Explaining, static _ => Door(ContentType.CharacterSkill)))
        {
            // An empty view lets the last words come wherever the player is. The close button is
            // lit only while Skills is open, since CloseOf gives null otherwise. The hint before
            // it picks the first skill that isn't owned and can be obtained now, so it may find
            // none.
            Opens = [ContentType.CharacterSkill],
            End = new("", 3, CatMood.Proud, static _ => CloseOf(Skills)),
        },
        Bottles(11215, until: 11218, tab: 2, CatMood.Startled),
        // The cat cheers
        new(11219, new Hint(Deck, 1, CatMood.Proud, static ship => ship.Buffs?.BaitBuffButtonModule))
        {
            Opens = [ContentType.BaitBuff],
            End = new(Deck, 2, CatMood.Cheering),
        },
        // Tailwind
        new(11220,
            new Hint(Buffs, 2, CatMood.Pointing, static _ => FirstBuff()?.AdsButton) { Gift = static _ => FirstBuff()?.DoOnSuccessTutorial() },
            new Hint(Deck, 1, CatMood.Musing, static ship => ship.Buffs?.CoinBuffButton) { LineAgain = 4 })
        {
            Opens = [ContentType.CoinBuff],
            // Who has all of them for good finds no button to press.
            Begin = static ship =>
            {
                // Index 0 matches BuffInfos[0], the entry to which FirstBuff points everyone else.
                if (ConfigHelper.UnlockedGameSystem[GameSystem.RemoveAds]) ship.Get<BuffViewModel>().UseCoinBuffOnTutorial(0);
            },
            End = new("", 3, CatMood.Cheering, static _ => CloseOf(Buffs)),
        },
        // A fish moves in
        new(11225,
            new Hint(FishCard, 5, CatMood.Pointing, static _ => View<FishDetailInfoPopupController>(FishCard)?.assignButton),
            new Hint(FishBook, 4, CatMood.Explaining, static _ => Find<FishCollectionCellView>(View<UiObject>(FishBook), static fish => fish.GetCellModel.HasCaught)),
            new Hint(Tank, 3, CatMood.Pointing, static _ => FreePlace()) { When = static _ => FreePlace() is not null },
            new Hint(Tank, 2, CatMood.Pointing, static _ => View<AquariumPageController>(Tank)?.expandFishSlotButton),
            new Hint(Deck, 1, CatMood.Explaining, static _ => Door(ContentType.Aquarium)) { LineAgain = 7 })
        {
            Opens =
            [
                ContentType.Character, ContentType.NormalAbilityUpgrade, ContentType.Gacha, ContentType.Equipment, ContentType.Artifact, ContentType.CharacterSkill,
                ContentType.SecretSea, ContentType.Shop, ContentType.FishCollection, ContentType.SecretSeaFishingContest, ContentType.SecretSeaGoldenFishery,
                ContentType.SecretSeaConquerorOfSea, ContentType.SeasonPass, ContentType.Achievement, ContentType.Mail, ContentType.Notice, ContentType.Setting,
                ContentType.Ranking, ContentType.Roulette, ContentType.Inventory, ContentType.Aquarium, ContentType.SecretSeaMonstersOfSea, ContentType.NewAquarium,
                ContentType.License, ContentType.ProskillUpgrade, ContentType.BaitBuff, ContentType.CoinBuff, ContentType.Avatar,
            ],
            End = new("", 6, CatMood.Proud),
        },
        // Attendance
        new(11226,
            new Hint(Calendar, 1, CatMood.Greeting, static _ => TodaysPresent()) { When = static _ => TodaysPresent() is not null },
            // The present is shown first.
            new Hint(Calendar, 2, CatMood.Explaining, static _ => CloseOf(Calendar)) { SettleSeconds = 2 },
            // It opens by itself; whoever was faster than the cat is shown the way without words.
            new Hint(Deck, 0, CatMood.Greeting, static _ => Door(ContentType.Attendance)) { When = static ship => !ship.HasSpoken })
        {
            Opens = [ContentType.Aquarium, ContentType.Attendance, ContentType.NewAquarium],
            Begin = static ship => ship.Get<ViewContentManager>().TryOpenContent(ContentType.Attendance).Forget(),
            IsDone = static ship => (ship.HasSpoken || !ship.Get<AttendanceViewModel>().ExistAnyAttendanceReward) && IsTop(Deck),
            End = new(Deck, 3, CatMood.Yawning),
        },
        // Mail
        new(11228,
            new Hint(Confirm, 3, CatMood.Startled, static _ => Find<PaperButton>(View<UiObject>(Confirm), static button => button is not CloseButton)) { When = static _ => NavigationHelper.IsShowingView(Letters) },
            new Hint(Letters, 2, CatMood.Pointing, static _ => View<MailPopupController>(Letters)?.MailSheet.AllReceiveButton)
            {
                When = static _ => View<MailPopupController>(Letters)?.MailSheet.AllReceiveButton.Interactable == true,
            },
            new Hint(Letters, 4, CatMood.Explaining, static _ => CloseOf(Letters)),
            new Hint(Deck, 1, CatMood.Musing, static _ => Door(ContentType.Mail)))
        {
            Opens = [ContentType.Mail],
            IsDone = static ship => ship.IsReached(11228) && IsTop(Deck),
        },
        SecretSea(11229, 0, [ContentType.SecretSea, ContentType.SecretSeaGoldenFishery], CatMood.Musing, CatMood.Pointing, CatMood.Proud),
        // Achievements
        new(11233, new Hint(Deck, 1, CatMood.Proud, static _ => Door(ContentType.Achievement)))
        {
            // The one hint leads only to the door; what to do inside is left to the last words.
            // They light the first usable button in an achievement's cell and are left out if
            // Goals isn't on top when goal 11233 is reached.
            Opens = [ContentType.Achievement],
            End = new(Goals, 2, CatMood.Pointing, static _ => Find<PaperButton>(View<UiObject>(Goals), static button => button is { Parent: AchievementCellView, IsUsable: true })),
        },
        SecretSea(11236, 1, [ContentType.SecretSeaFishingContest], CatMood.Explaining, CatMood.Greeting, CatMood.Cheering),
        // Licence
        Tabbed(11237, GrowthPanel, ContentType.Character, 1, CatMood.Startled, new Hint(GrowthPanel, 3, CatMood.Pointing, static _ => LicenceSheet()?.PromoteButton) { Gift = static _ => LicenceSheet()?.EnhanceButton_ClickOnTutorial() }) with
        {
            Opens = [ContentType.License],
            End = new(GrowthPanel, 4, CatMood.Proud),
        },
        // Gold of the aquarium
        new(11238,
            new Hint(TankGold, 3, CatMood.Pointing, static _ => View<AquariumGoldRewardCollectPopupController>(TankGold)?.collectButton),
            new Hint(Tank, 2, CatMood.Cheering, static _ => View<AquariumPageController>(Tank)?.collectGoldButton),
            new Hint(Deck, 1, CatMood.Explaining, static _ => Door(ContentType.Aquarium)) { LineAgain = 5 })
        {
            End = new("", 4, CatMood.Proud),
        },
        SecretSea(11241, 2, [ContentType.SecretSeaConquerorOfSea], CatMood.Startled, CatMood.Musing, CatMood.Cheering),
        // Masteries
        Tabbed(11242, GrowthPanel, ContentType.Character, 2, CatMood.Musing, new Hint(GrowthPanel, 3, CatMood.Explaining)) with
        {
            Opens = [ContentType.ProskillUpgrade],
            End = new(GrowthPanel, 4, CatMood.Proud),
        },
        // Relics
        Tabbed(11247, Gear, ContentType.Equipment, 1, CatMood.Musing,
            new Hint(Gear, 3, CatMood.Pointing, static _ => RelicDraws()?.GachaButtons[1]) { When = static ship => !ship.IsGiftTaken && IsTab(Gear, 1), Gift = static _ => RelicDraws()?.OnTutorialGachaButton_Click(1), GiftWords = static () => RelicDraws()?.WordsOf(1) },
            new Hint(Bottle, 4, CatMood.Startled, static _ => CloseOf(Bottle)) { When = static _ => CloseOf(Bottle) is { Active: true } }) with
        {
            Opens = [ContentType.Artifact],
            IsDone = static ship => ship.IsReached(11247) && !IsTop(Bottle),
            End = new("", 5, CatMood.Greeting, static ship => ship.Buffs?.BaitBuffButtonModule),
        },
    ];
}
