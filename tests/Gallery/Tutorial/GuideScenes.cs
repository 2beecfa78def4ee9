/*
 * Shows the tutorial's cat, its pointing paw and the help book in the lobby. GuideScene's Build
 * makes the game, opens all contents and adds cat and paw to the upper layer, then starts
 * ShowAsync without waiting for it. Subclasses say or point at something there, after a delay that
 * lets the lobby appear.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tutorial.Flows;
using Quellor.Game.Tutorial.Guide;

namespace Quellor.Gallery.Tutorial;

/// <summary>The cat in the lobby: it says something, and points.</summary>
public abstract class GuideScene : GalleryScene
{
    readonly TutorialDialogController _cat = new();

    protected PawIndicator Paw { get; } = new();

    protected virtual string Language => "en";

    public override double ShootAt => 2.6;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        // The scenes point at doors of the lobby, so every content is opened first.
        foreach (var content in Enum.GetValues<ContentType>()) game.Get<ViewContentManager>().SetOpenState(content, true);
        SingleNavigation.Instance!.UpperViewGroup.AddChild(_cat);
        SingleNavigation.Instance.UpperViewGroup.AddChild(Paw);
        ShowAsync().Forget();
    }

    protected abstract Task ShowAsync();

    /// <summary>
    /// Shows a single line with its mood and, if given, a control to light up; the caller goes on
    /// without waiting for the dialog.
    /// </summary>
    protected void Say(string term, CatMood mood, Selectable? lit) => _cat.ShowDialogAsync(new([term], [mood], lit)).Forget();
}

public class GuideWelcomeScene : GuideScene
{
    protected override async Task ShowAsync()
    {
        await Frame.Delay(1);
        Say("DESC_TUTORIAL_01_02", CatMood.Cheering, Places.GoalCard());
    }
}

public sealed class GuideDoorScene : GuideScene
{
    protected override string Language => "zh";

    protected override async Task ShowAsync()
    {
        await Frame.Delay(1);
        Say("DESC_TUTORIAL_04_01", CatMood.Startled, Places.Door(ContentType.Gacha));
    }
}

public sealed class GuidePawScene : GuideScene
{
    protected override async Task ShowAsync()
    {
        await Frame.Delay(1);
        // Hands over a function, not the door itself, so the paw can look the target up for
        // itself.
        Paw.Point(static () => Places.Door(ContentType.Character));
    }
}

/// <summary>The first draw is a present.</summary>
public sealed class GuideFreeScene : GuideScene
{
    protected override async Task ShowAsync()
    {
        await NavigationHelper.PushPageAsync(ContentType.Gacha);
        await Frame.Delay(0.5);
        // Gives null while the page isn't found, instead of failing. The second button is the
        // target.
        Paw.Point(static () => Places.View<GachaPageController>(Places.Bottles)?.GachaButtons[1]);
        Paw.IsFree = true;
    }
}

public class HelpBookScene : GuideScene
{
    protected virtual int Page => 0;

    protected override async Task ShowAsync()
    {
        var book = (TutorialPopupController)(await NavigationHelper.PushPopupAsync(Popup.TutorialPopup))!;
        // Turns the pages one by one, as a reader would: a Page of 5 calls ChangePage with 1 to 5,
        // and 0 leaves the book at its opening page.
        for (var i = 0; i < Page; i++) book.ChangePage(i + 1);
    }
}

public sealed class HelpBookEndScene : HelpBookScene
{
    protected override string Language => "zh";
    protected override int Page => 5;
}
