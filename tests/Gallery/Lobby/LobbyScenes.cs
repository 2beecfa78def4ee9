/*
 * Shows the lobby in several states: plain, claiming a reward, late in the game, with quick
 * upgrades and at the opening of the harbour. Each Build prepares its state through the before
 * callback of LobbyGame, so that the screens are created with it. What has to happen on screen
 * runs afterwards in an unawaited task, whose delays are timed against ShootAt. The Chinese and
 * English variants mostly change only the language.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Gallery.Lobby;

public sealed class LobbyScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop) => new LobbyGame(loop);
}

/// <summary>A reached goal is claimed: its reward flies to its counter.</summary>
public sealed class LobbyRewardScene : GalleryScene
{
    public override double ShootAt => 1.6;

    public override void Build(UiObject root, GameLoop loop)
    {
        // One caught fish is counted before the screens exist, so the goal is already reached when
        // the page appears.
        var game = new LobbyGame(loop, before: game => game.Get<BehaviourTrackingManager>().AddBehaviourValue(TrackingType.CatchFishCount, CustomIdentifierType.Common, 1));
        ClaimAsync(loop, game).Forget();
    }

    static async Task ClaimAsync(GameLoop loop, LobbyGame game)
    {
        // The claim comes at about 1 and the picture at 1.6, which catches the reward in flight.
        // Changing either number means checking the other.
        await Frame.Delay(1);
        loop.Pointer.Move(190, 200);
        loop.Pointer.Press();
        loop.Pointer.Release();
        // After the pointer's click, Submit is called straight on the goal's controller, and the
        // gold is credited right after it.
        NavigationHelper.GetViewController<LobbyPageController>(Page.LobbyPage)!.GetInChildren<MainAchievementController>()!.Submit();
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1500);
    }
}

/// <summary>Late in the game, in Chinese: every door is there, some still closed, and the menu is unfolded.</summary>
public class LobbyDoorsScene : GalleryScene
{
    protected virtual string Language => "zh";

    public override void Build(UiObject root, GameLoop loop)
    {
        new LobbyGame(loop, Language, game =>
        {
            game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 4.82e12);
            game.Get<ItemViewModel>().VariateCurrency(CurrencyType.VeskoCoin, 1240);
            game.Get<AccountViewModel>().IncreaseExp(9000);
            foreach (var skill in game.Get<CharacterSkillViewModel>().GetCellModels())
            {
                skill.IsGet = true;
                // Spreads the cooldowns: remainders 0, 1, 2 and 3 give 0, 2.5, 5 and 7.5 out of
                // 12, so neighbouring skills show different progress.
                skill.Cooldown = (skill.SkillIndex % 4 * 2.5, 12);
            }
        });
        OpenMenuAsync().Forget();
    }

    static async Task OpenMenuAsync()
    {
        await Frame.Delay(0.5f);
        // The menu may be inactive while folded, so the search has to include inactive objects.
        var menu = SingleNavigation.Instance!.UpperViewGroup.GetInChildren<AdditionalMenu>(includeInactive: true)!;
        menu.Toggle();
    }
}

public sealed class LobbyDoorsEnglishScene : LobbyDoorsScene
{
    protected override string Language => "en";
}

/// <summary>Skills and abilities can be raised beside the fight, and better gear waits next to them. The third one is pressed.</summary>
public class QuickUpgradesScene : GalleryScene
{
    public override double ShootAt => 2;

    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language, game =>
        {
            game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 5e5);
            game.Get<EquipmentViewModel>().VariateItem(new ItemBase(3009, 1));
            // Only the first two skills are owned, each with four of the items that enhance it;
            // the rest stay as they are in a new save.
            foreach (var skill in game.Get<CharacterSkillViewModel>().GetCellModels().Take(2))
            {
                skill.IsGet = true;
                game.Get<EquipmentViewModel>().VariateItem(new ItemBase(skill.GetGIdForEnhanceSkill, 4));
            }
        });
        // Opens every content after the lobby is built, so the page is already pushed when the
        // states change.
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, true);
        PressAsync().Forget();
    }

    protected virtual async Task PressAsync()
    {
        await Frame.Delay(1.8);
        // Presses the third button, 0.2 before the picture is taken, so its reaction is still
        // visible. EnhanceButtons needs at least three entries.
        NavigationHelper.GetViewController<LobbyPageController>(Page.LobbyPage)!.GetInChildren<UpgradeSkillController>()!.EnhanceButtons[2].Submit();
    }
}

public sealed class QuickUpgradesChineseScene : QuickUpgradesScene
{
    protected override string Language => "zh";

    /// <summary>
    /// Finishes at once, so no button is pressed and the picture shows the upgrades at rest.
    /// </summary>
    protected override Task PressAsync() => Task.CompletedTask;
}

/// <summary>The goal that opens the harbour has just been claimed, and its first news are read: the others pass by as notes.</summary>
public class HarbourOpensScene : GalleryScene
{
    protected virtual string Language => "en";

    public override double ShootAt => 33.5;

    public override void Build(UiObject root, GameLoop loop)
    {
        // The goal is chosen before the screens and the news object exist, so both start from goal
        // 24 and not from the first one.
        var game = new LobbyGame(loop, Language, game => game.Get<AchievementViewModel>().GetMainAchievementProgressModel.InProgressArrayIndex = 24);
        var news = new ContentOpenNews();
        // The news object gets its dependencies before it joins the stage, where it may start to
        // work.
        game.Scene.Inject(news);
        loop.Stage.Add(news);
        ClaimAsync(game).Forget();
    }

    static async Task ClaimAsync(LobbyGame game)
    {
        await Frame.Delay(1);
        // The progress is raised before the goal is completed in the next call, so that the
        // completion finds it already set.
        game.Get<AchievementViewModel>().GetMainAchievementProgressModel.ProgressValue = 99;
        game.Get<AchievementViewModel>().CompleteMainAchievementProcess();
        await Frame.Delay(2);
        // Closes the view on top, the first news, at about 3. The picture follows at 33.5, which
        // leaves some 30 for the notes to pass.
        await NavigationHelper.Pop();
    }
}

public sealed class HarbourOpensChineseScene : HarbourOpensScene
{
    protected override string Language => "zh";
}
