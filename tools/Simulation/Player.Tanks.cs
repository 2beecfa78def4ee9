using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Fishing.Catch;

namespace Quellor.Simulation;

/// <summary>Every fish finds a home, and what it earns is taken. Life energy is kept for relics.</summary>
public sealed partial class Player
{
    const int TanksKnown = 26;
    const int MinutesWorthTaking = 60;

    void LookAfterTanks()
    {
        var (cabin, grand) = (game.Get<AquariumViewModel>(), game.Get<NewAquariumViewModel>());
        if (!grand.Aquariums[0].IsOpen) game.Get<NewAquariumUnlockUseCase>().Execute(grand.Aquariums[0]);
        foreach (var fish in game.Get<FishViewModel>().CaughtFishes)
        {
            if (!cabin.IsFull(AquariumViewModel.Tank)) cabin.AssignFishInAquarium(AquariumViewModel.Tank, fish.FishTableData.Index);
            foreach (var tank in grand.Aquariums)
                if (!grand.IsFull(tank.Index)) grand.AssignFishInAquarium(tank.Index, fish.FishTableData.Index);
        }
        if (cabin.StackedCount >= MinutesWorthTaking) game.Get<AquariumGetRewardUseCase>().Execute(1);
        foreach (var tank in grand.Aquariums)
        {
            game.Get<NewAquariumObtainMainObjectRewardUseCase>().Execute(tank);
            for (var i = 0; i < tank.Fishes.Count; i++) game.Get<NewAquariumObtainFishRewardUseCase>().Execute(tank, i);
        }
    }
}
