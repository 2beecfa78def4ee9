/*
 * Shows the lobby with one tutorial indicator lit, and the gacha page at a fixed goal.
 * IndicatorScene does the shared work: it starts a lobby, marks each content type as open, lights
 * the indicator and then, if a content was given, opens that panel or the menu. The small scenes
 * below it choose only the pair of indicator and content, while IndicatorArrowScene also scrolls
 * the opened panel. The indicator goes through the static TutorialState, not through the scene's
 * own objects.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Tutorial;

/// <summary>The button that serves the goal in progress is lit.</summary>
public abstract class IndicatorScene(TutorialIndicatorType type, ContentType? opened = null) : GalleryScene
{
    public override double ShootAt => 3;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop);
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, true);
        TutorialState.SetTutorialIndicatorType(type, true);
        // Aquarium goes by way of the additional menu, another content opens its own panel, and
        // null matches neither branch. Neither task is awaited, so Build can return before the
        // panel or menu is there.
        if (opened == ContentType.Aquarium) OpenMenuAsync().Forget();
        else if (opened is { } panel) OpenPanelAsync(game, panel).Forget();
    }

    protected virtual Task OpenPanelAsync(LobbyGame game, ContentType panel) => game.Get<ViewContentManager>().TryOpenContent(panel);

    static async Task OpenMenuAsync()
    {
        await Frame.Delay(0.5f);
        // The menu may still be inactive, so the search has to include inactive objects.
        SingleNavigation.Instance!.UpperViewGroup.GetInChildren<AdditionalMenu>(includeInactive: true)!.Toggle();
    }
}

public sealed class IndicatorDoorScene() : IndicatorScene(TutorialIndicatorType.Gacha);

public sealed class IndicatorCatScene() : IndicatorScene(TutorialIndicatorType.BaitBuff);

public sealed class IndicatorWindScene() : IndicatorScene(TutorialIndicatorType.CoinBuff);

public sealed class IndicatorMailScene() : IndicatorScene(TutorialIndicatorType.Mail);

public sealed class IndicatorMenuScene() : IndicatorScene(TutorialIndicatorType.Aquarium, ContentType.Aquarium);

public class IndicatorAbilityScene() : IndicatorScene(TutorialIndicatorType.NormalAbility_Health, ContentType.Character);

/// <summary>The list was scrolled away from what is lit.</summary>
public sealed class IndicatorArrowScene : IndicatorAbilityScene
{
    protected override async Task OpenPanelAsync(LobbyGame game, ContentType panel)
    {
        // The panel has to be opened first, because the scroll is looked up among the navigation's
        // children.
        await base.OpenPanelAsync(game, panel);
        await Frame.Delay(0.5f);
        SingleNavigation.Instance!.GetInChildren<PaperScroll>()!.Factor = 1;
    }
}

public sealed class IndicatorSkillScene() : IndicatorScene(TutorialIndicatorType.ObtainSkill, ContentType.CharacterSkill);

/// <summary>The first bottles hold rods. The others say with which goal they come.</summary>
public class FirstBottlesScene : GalleryScene
{
    protected virtual string Language => "en";

    public override double ShootAt => 3;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        var goals = game.Get<AchievementViewModel>();
        // The index is set before the view model is told of the change, and both come before the
        // page is pushed.
        goals.GetMainAchievementProgressModel.InProgressArrayIndex = 3;
        goals.StateHasChanged(true);
        NavigationHelper.PushPage(ContentType.Gacha);
    }
}

public sealed class FirstBottlesChineseScene : FirstBottlesScene
{
    protected override string Language => "zh";
}
