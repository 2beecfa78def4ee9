/*
 * Keeps the background fish swimming past and draws the points where other fish appear.
 * ContainFish takes in a whole group, ContainFishOne a single successor, and each fish taken in
 * gets its own SwimPastAsync loop. The loops share _environmentFishes: a fish missing from it
 * stops after its current pass, and a null marks a place that waits for the next fish.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Holds the fish that only pass by, and knows where the others appear.</summary>
public class GameFishContainer : SceneObject
{
    const int Side = 100;

    [Inject] readonly FishSetting _fishSetting = null!;
    [Inject] readonly GameEnvironmentViewController _gameEnvironmentViewController = null!;

    List<GameFishController?> _environmentFishes = [];

    /// <summary>One place for each; it is empty when no other fish came after the last.</summary>
    public IReadOnlyList<GameFishController?> EnvironmentFishes => _environmentFishes;

    public Vector2 GetRandomSpawnPoint() => new(Util.RandomRange(-50, 40), SwimHeight());

    public Vector2 GetRandomSpawnPointSecretSea() => new(Util.RandomRange(-60f, -10f), Util.RandomRange(15f, 20f));

    public Vector2 GetBigFishSpawnPoint() => new(-60, 15);

    public void ContainFish(List<GameFishController> fishes)
    {
        // Copied, so that emptying a place later leaves the caller's list as it was.
        _environmentFishes = [.. fishes];
        foreach (var fish in fishes) Take(fish, Util.RandomRange(-Side, Side));
        foreach (var fish in fishes) SwimPastAsync(fish).Forget();
    }

    public void ContainFishOne(GameFishController fish)
    {
        // Fills the first place that SwimPastAsync emptied, so the list keeps its length.
        var place = _environmentFishes.IndexOf(null);
        if (place >= 0) _environmentFishes[place] = fish;
        Take(fish, Util.RandomBool() ? -Side : Side);
        SwimPastAsync(fish).Forget();
    }

    /// <summary>Hands all fish over and forgets them.</summary>
    public IReadOnlyList<GameFishController?> ClearFishes()
    {
        // The caller gets the old list, null places included; loops still running miss their fish
        // in the new one and end.
        var fishes = _environmentFishes;
        _environmentFishes = [];
        return fishes;
    }

    void Take(GameFishController fish, int x)
    {
        AddChild(fish);
        fish.SetEnvironmentMoveCount();
        fish.WorldPosition = new(x, SwimHeight());
    }

    /// <summary>To one side, through the middle and out at the other side, a few times; then another fish follows.</summary>
    async Task SwimPastAsync(GameFishController fish)
    {
        while (fish.EnvironmentMoveCount < fish.MaxEnvironmentMoveCount)
        {
            var from = Util.RandomBool() ? Side : -Side;
            Vector2[] way =
            [
                new(from, SwimHeight()),
                new(Util.RandomRange(-60f, -10f), Util.RandomRange(15f, 30f)),
                new(-from, SwimHeight()),
            ];
            await fish.DoPathMovement(way, _fishSetting.EnvironmentFishArrivalSecondsBoundOnSwimming.Draw(), Easing.Linear, fish.Life);
            // The fish may have died or been cleared during the wait; without this check IndexOf
            // below could give -1, which is no index.
            if (!fish.IsAlive || !_environmentFishes.Contains(fish)) return;
            fish.EnvironmentMoveCount++;
        }
        // Emptied before a successor is asked for, so that ContainFishOne can find the place.
        _environmentFishes[_environmentFishes.IndexOf(fish)] = null;
        _gameEnvironmentViewController.DespawnEnvironmentFishOne(fish);
        await _gameEnvironmentViewController.CreateEnvironmentFishOne();
    }

    static int SwimHeight() => Util.RandomRange(24, 32);
}
