using Quellor.Art.Tanks;
using Quellor.Engine.Loop;
using Quellor.Game.Foundation;

namespace Quellor.Game.Aquarium.Tanks;

/// <param name="Slot">What takes another's place has its slot.</param>
/// <param name="State">Looks different when this is another one.</param>
readonly record struct TankNeed(int Slot, int State, Func<TankThing> Make);

/// <summary>
/// Keeps in a tank what should be there. New things are painted on a worker, one after the other, and appear when they are ready.
/// </summary>
sealed class TankFilling(TankScene tank)
{
    readonly Dictionary<int, (int State, TankThing Thing)> _things = [];
    IReadOnlyList<TankNeed> _needs = [];
    bool _isWorking, _isOver;

    public TankThing? this[int slot] => _things.GetValueOrDefault(slot).Thing;

    /// <summary>Before anybody looks.</summary>
    public void Fill(IReadOnlyList<TankNeed> needs)
    {
        foreach (var need in needs) Put(need, need.Make());
    }

    public void Change(IReadOnlyList<TankNeed> needs)
    {
        _needs = needs;
        foreach (var slot in _things.Keys.Except(needs.Select(need => need.Slot)).ToArray()) Take(slot);
        if (!_isWorking) MakeAsync().Forget();
    }

    /// <summary>The tank is gone; what still comes is thrown away.</summary>
    public void End() => _isOver = true;

    async Task MakeAsync()
    {
        _isWorking = true;
        try
        {
            while (!_isOver && _needs.FirstOrDefault(IsMissing) is { Make: not null } need)
            {
                var thing = await Worker.RunAsync(need.Make);
                // Somebody may have changed their mind meanwhile.
                if (_isOver || !_needs.Any(other => (other.Slot, other.State) == (need.Slot, need.State)))
                {
                    thing.Dispose();
                    continue;
                }
                if (thing is TankPiece piece) piece.Age = 0;
                Take(need.Slot);
                Put(need, thing);
            }
        }
        finally
        {
            _isWorking = false;
        }
    }

    bool IsMissing(TankNeed need) => !_things.TryGetValue(need.Slot, out var there) || there.State != need.State;

    void Put(TankNeed need, TankThing thing)
    {
        _things[need.Slot] = (need.State, thing);
        tank.Add(thing);
    }

    void Take(int slot)
    {
        if (_things.Remove(slot, out var old)) tank.Remove(old.Thing);
    }
}
