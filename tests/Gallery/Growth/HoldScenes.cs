/*
 * Shows the inventory popup with one of its tabs chosen. Prepare hands out relics through the same
 * use case as other items, GrowthScene opens the popup, and ShowAsync then switches the tab.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Growth;

public class HoldScene : GrowthScene
{
    protected override ContentType Content => ContentType.Inventory;
    /// <summary>
    /// Place of the tab in the toggle container, from 0.
    /// </summary>
    protected virtual int Chosen => 3;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // The amount is three times the index, so relic 5 comes 15 times and the numbers in the
        // cells differ.
        foreach (var relic in game.Get<ArtifactViewModel>().Artifacts.Values.Take(17)) game.Get<GetItemUseCase>().Execute(new ItemBase(relic.GlobalIndex, relic.ItemIndex * 3));
    }

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        NavigationHelper.GetViewController<UiObject>("InventorySidePopup")!.GetInChildren<BrinefoldTabToggleContainer>()![Chosen].isOn = true;
    }
}

public sealed class HoldChineseScene : HoldScene
{
    protected override string Language => "zh";
    protected override int Chosen => 0;
}

public sealed class HoldEmptyScene : HoldScene
{
    /// <summary>
    /// Without the base call there are neither relics nor currencies.
    /// </summary>
    protected override void Prepare(LobbyGame game) { }
}
