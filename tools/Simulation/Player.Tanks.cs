/*
 * Fills the tanks, collects what they earn and lets them grow. LookAfterTanks opens the first
 * grand tank if need be, offers the caught fish to the cabin tank and the grand ones, takes the
 * cabin's earnings and passes the open grand tanks to LookAfter. That method collects first and
 * then spends life energy on the heart and the ornaments.
 */
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;

namespace Quellor.Simulation;

/// <summary>Every fish finds a home, and what it earns is taken. Part of the life energy goes back into the tanks; relics get the rest.</summary>
public sealed partial class Player
{
    const int MinutesWorthTaking = 60;
    const double TankShare = 0.3;

    void LookAfterTanks()
    {
        var (cabin, grand) = (_game.Get<AquariumViewModel>(), _game.Get<NewAquariumViewModel>());
        if (!grand.Aquariums[0].IsOpen) _game.Get<NewAquariumUnlockUseCase>().Execute(grand.Aquariums[0]);
        // Whether a tank is full is asked again for each fish, because the fish before it may have
        // taken the last place. The same fish is offered to several tanks.
        foreach (var fish in _game.Get<FishViewModel>().CaughtFishes)
        {
            if (!cabin.IsFull(AquariumViewModel.Tank)) cabin.AssignFishInAquarium(AquariumViewModel.Tank, fish.FishTableData.Index);
            foreach (var tank in grand.Aquariums)
                if (!grand.IsFull(tank.Index)) grand.AssignFishInAquarium(tank.Index, fish.FishTableData.Index);
        }
        // Smaller amounts are left to pile up: at 59 nothing is taken, at 60 it is.
        if (cabin.StackedCount >= MinutesWorthTaking) _game.Get<AquariumGetRewardUseCase>().Execute(1);
        foreach (var tank in grand.Aquariums.Where(tank => tank.IsOpen)) LookAfter(tank);
    }

    void LookAfter(NewAquariumModel tank)
    {
        _game.Get<NewAquariumObtainMainObjectRewardUseCase>().Execute(tank);
        for (var i = 0; i < tank.Fishes.Count; i++) _game.Get<NewAquariumObtainFishRewardUseCase>().Execute(tank, i);

        // Read after collecting, and once per tank. It limits each single purchase, not their sum:
        // with 1000 energy the limit is 300, so a heart for 250 and an ornament for 200 both pass
        // it.
        var budget = Amount(CurrencyType.EnergyOfLife) * TankShare;
        if (ObjectGrowth.Missing(tank.MainObject.ExpGroupIndex, tank.MainLevel) is > 0 and var heart && heart < budget && _game.Get<NewAquariumEnhanceMainObjectUseCase>().Execute(tank)) Note("tank heart");
        // A missing ornament is unlocked and an existing one raised, by one step per place and
        // round. Nothing is done when no experience is missing.
        for (var place = 0; place < tank.SubObjects.Count; place++)
            if (!tank.HasSubObject(place))
            {
                if (tank.SubObjects[place].CurrencyAmountForUnlock < budget && _game.Get<NewAquariumUnlockSubObjectUseCase>().Execute(tank, place)) Note("ornament");
            }
            else if (ObjectGrowth.Missing(tank.SubObjects[place].ExpGroupIndex, tank.SubLevel(place)) is > 0 and var meal && meal < budget && _game.Get<NewAquariumEnhanceSubObjectUseCase>().Execute(tank, place)) Note("ornament");
    }
}
