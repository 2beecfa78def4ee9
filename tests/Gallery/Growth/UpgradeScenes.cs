/*
 * Sets up pictures of the character page's growth tabs. Each scene picks its content, tab,
 * language or wealth through overrides, and Prepare changes the view models of the LobbyGame it is
 * handed. The upgrade scenes share the staggered levels set in UpgradesScene.Prepare, so an
 * override there calls the base first and then adds its own state.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;

namespace Quellor.Gallery.Growth;

public class UpgradesScene : GrowthScene
{
    protected override ContentType Content => ContentType.Character;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var character = game.Get<CharacterViewModel>();
        var level = 128;
        // The level drops by nine before each assignment, so the cells get 119, 110, 101 and so
        // on; a cell with a lower MaxLevel gets that maximum instead.
        foreach (var upgrade in character.SetAbilityCellViewData()) upgrade.Level = Math.Min(upgrade.MaxLevel, level -= 9);
    }
}

/// <summary>Early in the game: the other tabs are still closed, and the quest has a long name.</summary>
public sealed class UpgradesEarlyScene : UpgradesScene
{
    protected override bool IsOpen(ContentType content) => content is not (ContentType.License or ContentType.ProskillUpgrade);
    protected override double Wealth => 1200;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var quests = game.Get<AchievementViewModel>().GetMainAchievementProgressModel;
        // Lengths are measured on the localized names, in the language LobbyGame set when it was
        // built, so another language can pick another goal. On a tie the earlier goal wins.
        quests.InProgressArrayIndex = Array.IndexOf(quests.AchievementTableData, quests.AchievementTableData.MaxBy(goal => LocalizeHelper.FromName(goal.NameIndex).Length));
    }
}

/// <summary>The button is held: levels fly by.</summary>
public sealed class UpgradesHeldScene : UpgradesScene
{
    public override double ShootAt => 2.6;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        // Only PointerDown is sent and no release follows, so the button is still held when the
        // picture is taken. The point (80, 32) is local to the button and has to be turned into
        // screen coordinates.
        var button = SingleNavigation.Instance!.GetInChildren<AbilityCellView>()!.GetInChildren<CurrencyButtonModule>()!;
        ((IPressTarget)button).PointerDown(button.ToScreenPoint(new(80, 32)));
    }
}

public sealed class UpgradesChineseScene : UpgradesScene
{
    protected override string Language => "zh";
    protected override double Wealth => 0;
}

public sealed class MasteryScene : GrowthScene
{
    protected override ContentType Content => ContentType.Character;
    protected override int Tab => 2;
}

public sealed class LicenceScene : GrowthScene
{
    protected override ContentType Content => ContentType.Character;
    protected override int Tab => 1;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.FishMedal, 5000);
        // The medals are credited before the three promotions, and the reset runs only after the
        // last of them.
        for (var grade = 0; grade < 3; grade++) game.Get<LicencePromoteUseCase>().Execute(false);
        game.Get<LicenceResetUseCase>().Execute();
        game.Get<LicenceViewModel>().ChangeGradeSlotState(LicenceGradeType.Expert, true);
    }
}
