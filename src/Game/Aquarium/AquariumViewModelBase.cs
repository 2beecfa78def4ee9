using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Aquarium;

/// <summary>Tanks that fish can live in. Of each kind one lives in a tank; another one of its kind may live in the next.</summary>
public abstract class AquariumViewModelBase : ViewModelBase
{
    [Inject] readonly FishViewModel _fishes = null!;
    [Inject] readonly ITrackingManageable _tracking = null!;

    protected FishViewModel Fishes => _fishes;

    public abstract int GetMaxFishesInCurrentAquarium(int aquariumIndex);

    /// <summary>In the order in which they moved in.</summary>
    public abstract IReadOnlyList<FishData> GetAssignedFishModels(int aquariumIndex);

    /// <summary>Call once, at the start of a visit: pays for the absence, and counts on from there.</summary>
    public abstract void CheckOfflineSeconds(double seconds);

    /// <summary>As if so much time had gone by.</summary>
    public abstract void PassTime(double seconds);

    public bool Houses(int aquariumIndex, int fishIndex)
    {
        var fishes = GetAssignedFishModels(aquariumIndex);
        for (var i = 0; i < fishes.Count; i++)
            if (fishes[i].FishTableData.Index == fishIndex) return true;
        return false;
    }

    public bool IsFull(int aquariumIndex) => GetAssignedFishModels(aquariumIndex).Count >= GetMaxFishesInCurrentAquarium(aquariumIndex);

    /// <returns>False when it lives there already, was never caught, or there is no place.</returns>
    public bool AssignFishInAquarium(int aquariumIndex, int fishIndex)
    {
        if (IsFull(aquariumIndex) || Houses(aquariumIndex, fishIndex) || _fishes.GetFish(fishIndex) is not { HasCaught: true } fish) return false;
        MoveIn(aquariumIndex, fish);
        _tracking.AddBehaviourValue(TrackingType.DisplayOnAquarium, CustomIdentifierType.None, 1);
        StateHasChanged(true);
        return true;
    }

    public void WithdrawFish(int aquariumIndex, int fishIndex)
    {
        if (!Houses(aquariumIndex, fishIndex)) return;
        MoveOut(aquariumIndex, fishIndex);
        StateHasChanged(true);
    }

    protected abstract void MoveIn(int aquariumIndex, FishData fish);

    protected abstract void MoveOut(int aquariumIndex, int fishIndex);
}
