/*
 * Shows the page of the great tanks with tanks that are unlocked, levelled and full of produce.
 * CoralTankScene extends CabinScene: its Prepare buys and fills the first tanks, up to the number
 * in Tank, and then sets the purse to fixed amounts, and its ShowAsync visits the last of them.
 * Derived scenes change Tank and Residents, or replace ShowAsync to press a button, watch, or
 * visit a tank that hasn't been unlocked.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Lobby;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;

namespace Quellor.Gallery.Aquarium;

/// <summary>A great tank that has been cared for.</summary>
public class CoralTankScene : CabinScene
{
    protected override ContentType Content => ContentType.NewAquarium;
    protected override int Minutes => 30;
    protected virtual int Tank => 1;
    protected virtual int Residents => 14;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var (purse, tanks, repository) = (game.Get<ICurrencyManageable>(), game.Get<NewAquariumViewModel>(), game.Get<NewAquariumRepository>());
        // The unlocking below is done by the game's own use cases, so the purse is filled first.
        purse.VariateCurrency(CurrencyType.VeskoCoin, 100000);
        // Tank counts from one: 2 prepares the first and the second, not just the second.
        foreach (var tank in tanks.Aquariums.Take(Tank))
        {
            game.Get<NewAquariumUnlockUseCase>().Execute(tank);
            // One group of slots for every six residents, rounded down: 14 give two more groups
            // and 24 give four. The slots have to be there before the fish are assigned.
            for (var i = 0; i < Residents / 6; i++) game.Get<NewAquariumUnlockGroupSlotUseCase>().Execute(tank);
            // Place and level of each sub-object; it is unlocked first and gets its level after
            // that.
            foreach (var (place, level) in new[] { (0, 16), (1, 8), (2, 3) })
            {
                repository.Update(new NewAquariumUnlockSubObjectDto(tank.Index, place));
                repository.Update(new NewAquariumSubObjectLevelDto(tank.Index, place, level, 0));
            }
            repository.Update(new NewAquariumMainObjectLevelDto(tank.Index, 12, 8800));
            foreach (var fish in Catch(game, Residents)) tanks.AssignFishInAquarium(tank.Index, fish);
            // Every fifth fish from the third on has something to collect. With 14 places these
            // are 2, 7 and 12, which bring energy, coins and energy, as even and odd places take
            // turns.
            for (var i = 2; i < tank.Fishes.Count; i += 5)
                repository.Update(new NewAquariumProduceFishRewardDto(tank.Index, i, (int)(i % 2 == 0 ? CurrencyType.EnergyOfLife : CurrencyType.VeskoCoin), 12));
            // What the main object yields depends on the tank's kind: three of each piece of gear,
            // or 640 energy. The else belongs to this if, not to the loop.
            if (tank.MainObject.AquariumProductType == AquariumProductType.Equipment)
                foreach (var gear in new[] { 1009, 2008, 3008, 1007, 2007 }) repository.Update(new NewAquariumProduceObjectRewardDto(tank.Index, gear, 3));
            else repository.Update(new NewAquariumProduceObjectRewardDto(tank.Index, (int)CurrencyType.EnergyOfLife, 640));
        }
        // Adds the difference to the wanted amount, so the purse ends at 1240 coins whatever the
        // unlocking has cost; with 60,000 left, the change is -58,760. The next line does the same
        // for energy.
        purse.VariateCurrency(CurrencyType.VeskoCoin, 1240 - purse.GetCurrencyAmount(CurrencyType.VeskoCoin));
        purse.VariateCurrency(CurrencyType.EnergyOfLife, 8420 - purse.GetCurrencyAmount(CurrencyType.EnergyOfLife));
    }

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        Page.Visit(Tank);
    }
}

public sealed class WreckTankScene : CoralTankScene
{
    protected override int Tank => 2;
    protected override string Language => "zh";
}

public sealed class ShellTankScene : CoralTankScene
{
    protected override int Tank => 3;
    protected override int Residents => 24;
}

public sealed class TankResidentsScene : CoralTankScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        Page.expandFishSlotButton.Submit();
    }
}

/// <summary>Nothing but fish.</summary>
public class WatchScene : CoralTankScene
{
    /// <summary>
    /// Also raises the extra groups of slots in Prepare from two to four.
    /// </summary>
    protected override int Residents => 24;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        Page.Watch(true);
    }
}

public sealed class TankOfferScene : CoralTankScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(1.5);
        // Prepare has unlocked just the first tank here, so the third still shows its offer.
        Page.Visit(3);
    }
}

/// <summary>Thousands of star coins are asked for once more.</summary>
public sealed class TankWantedScene : CoralTankScene
{
    /// <summary>
    /// Later than the other scenes, since the offer has to appear and be pressed before the picture
    /// is taken.
    /// </summary>
    public override double ShootAt => 8;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // Comes on top of the 1240 that Prepare leaves, which makes 6240 coins.
        game.Get<ICurrencyManageable>().VariateCurrency(CurrencyType.VeskoCoin, 5000);
        await Frame.Delay(1.5);
        Page.Visit(3);
        // Whoever plays with the scene may leave the page meanwhile.
        var page = Page;
        // The offer appears some time after the visit, so it is looked for again and again; the
        // page's Life ends the wait if the page goes away first.
        await Frame.Until(() => FindOffer(page) is not null, page.Life);
        FindOffer(page)!.Submit();
    }

    static CurrencyButtonModule? FindOffer(UiObject page)
    {
        var buttons = new List<CurrencyButtonModule>();
        page.GetAllInChildren(buttons);
        // The button is known by its localized text, so the search works in any language. It
        // yields null while the button is missing or not yet usable.
        return buttons.Find(static button => button.IsUsable && button.Text == LocalizeHelper.FromName("NAME_AQUARIUM_OPEN_TANK"));
    }
}

public sealed class GearOfWreckScene : CoralTankScene
{
    protected override int Tank => 2;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await base.ShowAsync(game, loop);
        // Index 1 is the second tank, the one that Tank = 2 has prepared and that the base call
        // has just visited.
        AquariumEquipmentRewardCollectPopupController.Open(game.Get<NewAquariumViewModel>().Aquariums[1]);
    }
}
