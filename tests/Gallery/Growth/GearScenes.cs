/*
 * Shows the equipment panel with its gear, relics and outfits, and two scenes outside it:
 * recommended gear in the lobby and the popup for new outfits. GearScene.Prepare fills the box,
 * and derived scenes call it before adding their own state, since they build on its pieces. Tab
 * picks the sheet, and ShowAsync presses something once the panel is open. The last scenes derive
 * from GalleryScene directly and set up their own lobby.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Growth;

/// <summary>Half a box of gear, with something better waiting.</summary>
public class GearScene : GrowthScene
{
    protected override ContentType Content => ContentType.Equipment;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var gear = game.Get<EquipmentViewModel>();
        for (var grade = 0; grade < 13; grade++)
            for (var type = 1; type <= 3; type++)
            {
                // The index is the type times 1000 plus the grade, so grade 10 of type 1 is 1010.
                // The amount runs from 1 to 9: grade 5 gives 1 + 35 % 9 = 9, grade 9 gives 1 + 63
                // % 9 = 1.
                var piece = gear.ObtainEquipmentToGlobalIndex(type * 1000 + grade, 1 + grade * 7 % 9);
                // Higher grades get lower levels, from 20 at grade 0 down to 8 at grade 12.
                piece.ChangeLevel(20 - grade);
            }
        // Grade 10 is worn although 1011 and 1012 are in the box, which is the better gear that
        // waits.
        gear.EquipEquipment(gear.GetEquipmentModelByGlobalIndex(1010), true);
        // Relics 4000 to 4016 come in amounts of 1 to 4, by the remainder: 4003 gives 4, 4004
        // gives 1. The last two items are outfits.
        game.Get<GetItemUseCase>().Execute([.. Enumerable.Range(4000, 17).Select(relic => new ItemBase(relic, relic % 4 + 1)), new ItemBase(9001, 1), new ItemBase(9011, 1)]);
    }
}

/// <summary>Everything that could be fused has just been.</summary>
public sealed class GearFusedScene : GearScene
{
    public override double ShootAt => 3;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        // Presses the first PaperButton found below the gear sheet, so the order of the sheet's
        // children matters here.
        SingleNavigation.Instance!.GetInChildren<EquipmentGearSheet>()!.GetInChildren<PaperButton>()!.Submit();
    }
}

/// <summary>Lures have a word of their own below the grid.</summary>
public sealed class GearLureScene : GearScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        SingleNavigation.Instance!.GetInChildren<EquipmentGearSheet>()!.ManuallyChangeEquipmentTypeTab((int)EquipmentType.Lure);
    }
}

/// <summary>A reel at its highest level can transcend.</summary>
public sealed class GearTranscendScene : GearScene
{
    protected override string Language => "zh";

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var gear = game.Get<EquipmentViewModel>();
        // The same piece that the base has put on, there at level 10.
        var rod = gear.GetEquipmentModelByGlobalIndex(1010);
        rod.IncreaseTranscendenceLevel();
        // MaxLevel is read after the transcendence has gone up, so the level meets the limit that
        // holds then.
        rod.ChangeLevel(rod.MaxLevel);
    }
}

public class RelicsScene : GearScene
{
    protected override int Tab => 1;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // Nine of the relics get a level, falling with their index: index 3 gives 17.
        foreach (var relic in game.Get<ArtifactViewModel>().Artifacts.Values.Take(9)) relic.ChangeLevel(20 - relic.ItemIndex);
    }
}

/// <summary>Ten relics were drawn in the panel, with a ticket.</summary>
public sealed class RelicsDrawnScene : RelicsScene
{
    public override double ShootAt => 9;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // Pays for the draw that ShowAsync sets off; without the ticket the button would have to
        // be paid otherwise.
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.ArtifactGacha10Ticket, 1);
    }

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.4);
        // Counts from 0, so this is the second draw button.
        SingleNavigation.Instance!.GetInChildren<GachaButtonController>()!.GachaButtons[1].Submit();
    }
}

public class OutfitsScene : GearScene
{
    protected override int Tab => 2;
}

/// <summary>An outfit that the player doesn't own tells where it hangs.</summary>
public sealed class OutfitWantedScene : OutfitsScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.4);
        var cells = new List<AvatarCellView>();
        SingleNavigation.Instance!.GetAllInChildren(cells);
        // Relies on at least one outfit not being owned; Find would give null otherwise and the
        // call would fail.
        cells.Find(cell => !cell.Avatar.IsOwned)!.Submit();
    }
}

/// <summary>Better pieces have turned up while fishing.</summary>
public sealed class RecommendedGearScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop) =>
        new LobbyGame(loop, before: game => game.Get<GetItemUseCase>().Execute([new ItemBase(1004, 1), new ItemBase(3009, 1)]));
}

/// <summary>New clothes behind the ship's curtain.</summary>
public class NewOutfitScene : GalleryScene
{
    public override double ShootAt => 4;

    protected virtual string Language => "en";

    public override void Build(UiObject root, GameLoop loop)
    {
        new LobbyGame(loop, Language);
        ShowAsync().Forget();
    }

    static async Task ShowAsync()
    {
        await Frame.Delay(0.5);
        // Passes the eighth and ninth rows of the table, so the popup has two outfits to show.
        NavigationHelper.PushPopup(Popup.ObtainAvatarPopup, NavigationHelper.SpawnParam(ObtainAvatarPopupController.CharacterAvatarParamKey, CharacterAvatar.Manager.Skip(7).Take(2).ToList()));
    }
}

public sealed class NewOutfitChineseScene : NewOutfitScene
{
    protected override string Language => "zh";
}
