using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tutorial.Guide;
using Quellor.Game.Tutorial.Lessons;

namespace Quellor.Gallery.Tutorial;

/// <summary>The cat in the lobby: it says something, and points.</summary>
public abstract class GuideScene : GalleryScene
{
    protected virtual string Language => "en";

    public override double ShootAt => 2.6;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, true);
        var guide = new GuideView();
        SingleNavigation.Instance!.UpperViewGroup.AddChild(guide);
        ShowAsync(guide).Forget();
    }

    protected abstract Task ShowAsync(GuideView guide);
}

public class GuideWelcomeScene : GuideScene
{
    protected override async Task ShowAsync(GuideView guide)
    {
        await Frame.Delay(1);
        guide.Say("DESC_TUTORIAL_01_02", CatMood.Cheering, Surroundings.Find<MainAchievementController>(SingleNavigation.Instance));
    }
}

public sealed class GuideDoorScene : GuideScene
{
    protected override string Language => "zh";

    protected override async Task ShowAsync(GuideView guide)
    {
        await Frame.Delay(1);
        guide.Say("DESC_TUTORIAL_04_01", CatMood.Startled, Surroundings.Door(ContentType.Gacha));
    }
}

public sealed class GuidePawScene : GuideScene
{
    protected override async Task ShowAsync(GuideView guide)
    {
        await Frame.Delay(1);
        guide.Point(Surroundings.Door(ContentType.Character), isFree: false);
    }
}

/// <summary>The first draw is a present.</summary>
public sealed class GuideFreeScene : GuideScene
{
    protected override async Task ShowAsync(GuideView guide)
    {
        await NavigationHelper.PushPageAsync(ContentType.Gacha);
        await Frame.Delay(0.5);
        guide.Point(Surroundings.View<GachaPageController>("GachaPage")!.GachaButtons[1], isFree: true);
    }
}

public class HelpBookScene : GuideScene
{
    protected virtual int Page => 0;

    protected override async Task ShowAsync(GuideView guide)
    {
        var book = (TutorialPopupController)(await NavigationHelper.PushPopupAsync(Popup.TutorialPopup))!;
        for (var i = 0; i < Page; i++) book.ChangePage(i + 1);
    }
}

public sealed class HelpBookEndScene : HelpBookScene
{
    protected override string Language => "zh";
    protected override int Page => 5;
}
