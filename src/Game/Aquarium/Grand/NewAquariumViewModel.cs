/*
 * Builds the list of great tanks from master data, opens those that have an entry in the
 * repository, and passes later changes on to the views. Initialize has to run before
 * InitializeFinally, which walks the list it builds; until then the list is empty and lookups give
 * null, 0 or no fish. Open and Change end in HasChanged, so the notice and the listeners follow
 * each of them. Fish move in and out through use cases taken from the container.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App.Clocks;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>The great tanks. This file holds who lives in them and what changes; what they make stands beside it.</summary>
public sealed partial class NewAquariumViewModel : AquariumViewModelBase, ICatchBonus
{
    [Inject] readonly NewAquariumRepository _repository = null!;
    [Inject] readonly NewAquariumSetting _setting = null!;
    [Inject] readonly TimeManager _timeManager = null!;
    [Inject] readonly IContentAccess _contents = null!;
    [Inject] readonly Container _container = null!;

    public IReadOnlyList<NewAquariumModel> Aquariums { get; private set; } = [];

    BigInteger ICatchBonus.EnergyOfLife => GetObjectAbilities(AquariumAbilityType.IncreaseObtainAmount);

    public override void Initialize()
    {
        List<NewAquariumModel> tanks = [];
        foreach (var row in NewAquarium.Manager)
        {
            // An ornament belongs to the tank whose Index equals its AquariumIndex. A tank without
            // a heart, or with five ornaments or more, is logged and left out, so Find gives null
            // for its number.
            NewAquariumSubObject[] ornaments = [.. NewAquariumSubObject.Manager.Where(ornament => ornament.AquariumIndex == row.Index)];
            if (NewAquariumMainObject.Manager.TryGetItemByIndex(row.Index, out var heart) && ornaments.Length <= 4) tanks.Add(new(row, heart, ornaments));
            else Log.Error(nameof(NewAquariumViewModel), $"Tank {row.Index} lacks its heart, or has {ornaments.Length} ornaments: it stays away.");
        }
        Aquariums = tanks;
    }

    public override void InitializeFinally()
    {
        // A tank without a repository entry stays in the list unopened, which is how it can still
        // be offered for sale.
        foreach (var tank in Aquariums)
            if (_repository.Find(tank.Index) is { } entry) tank.Open(entry, Fishes.GetFish);
    }

    public NewAquariumModel? Find(int aquariumIndex)
    {
        for (var i = 0; i < Aquariums.Count; i++)
            if (Aquariums[i].Index == aquariumIndex) return Aquariums[i];
        return null;
    }

    /// <summary>Of all tanks together.</summary>
    public BigInteger GetObjectAbilities(AquariumAbilityType type)
    {
        // Summed as int over the whole list and turned into a BigInteger only on return.
        var sum = 0;
        for (var i = 0; i < Aquariums.Count; i++) sum += Aquariums[i].Bonus(type);
        return sum;
    }

    public override int GetMaxFishesInCurrentAquarium(int aquariumIndex) => Find(aquariumIndex)?.Places ?? 0;

    public override IReadOnlyList<FishData> GetAssignedFishModels(int aquariumIndex) => Find(aquariumIndex)?.Fishes ?? [];

    /// <summary>Bought, a moment ago.</summary>
    internal void Open(NewAquariumModel tank)
    {
        // The entry must already be in the repository, since nothing here handles its absence. The
        // tank opens first; then its first product falls due one Cycle from now.
        tank.Open(_repository.Find(tank.Index)!, Fishes.GetFish);
        SetNextProduct(tank, TimeHelper.UtcNow.AddSeconds(tank.Cycle));
        HasChanged();
    }

    /// <summary>Whatever makes room on a full pile sets its tank to work anew, and not for the time that it stood still.</summary>
    internal void Change(NewAquariumModel tank, Action change)
    {
        // Has to be read before the change runs, for afterwards the old state is gone. Full before
        // and roomy after means a whole Cycle from now; a pile that wasn't full keeps the due time
        // it had.
        var stoodStill = tank.IsPileFull;
        change();
        if (stoodStill && !tank.IsPileFull) SetNextProduct(tank, TimeHelper.UtcNow.AddSeconds(tank.Cycle));
        HasChanged();
    }

    protected override void MoveIn(int aquariumIndex, FishData fish)
    {
        // Expects a number that is in the list; an unknown one isn't caught here.
        var tank = Find(aquariumIndex)!;
        _container.Resolve<NewAquariumAssignFishUseCase>().Execute(tank, fish);
    }

    /// <summary>It leaves nothing behind that it had for the player.</summary>
    protected override void MoveOut(int aquariumIndex, int fishIndex)
    {
        // Callers know the fish by its index, the use case by its position in the tank, hence the
        // translation.
        var tank = Find(aquariumIndex)!;
        _container.Resolve<NewAquariumWithdrawFishUseCase>().Execute(tank, tank.PositionOf(fishIndex));
    }

    void HasChanged()
    {
        ShowNotice();
        StateHasChanged(false);
    }
}
