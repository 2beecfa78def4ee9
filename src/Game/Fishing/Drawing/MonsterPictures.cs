using Quellor.Art.Monsters;
using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>The drawn great monsters. Making one takes up to a quarter of a second: a worker does it before it rises.</summary>
sealed class MonsterPictures : IDisposable
{
    readonly Dictionary<string, Monster> _monsters = [];
    readonly Dictionary<string, Task> _making = [];

    /// <summary>None while it isn't ready.</summary>
    public Monster? this[string name] => _monsters.GetValueOrDefault(name);

    /// <summary>The greater form of a lesser monster, and the other way round.</summary>
    public static string TwinOf(string name) => Bestiary.All[Array.FindIndex(Bestiary.All, monster => monster.Name == name) ^ 1].Name;

    public Task PrepareAsync(string name)
    {
        if (_making.TryGetValue(name, out var making)) return making;
        // Known before it is begun: who comes back to no place has been forgotten.
        _making[name] = Task.CompletedTask;
        return _making[name] = MakeAsync(name);
    }

    public void Dispose()
    {
        foreach (var monster in _monsters.Values) monster.Dispose();
        _monsters.Clear();
        _making.Clear();
    }

    async Task MakeAsync(string name)
    {
        var monster = await Worker.RunAsync(Bestiary.All.First(monster => monster.Name == name).Make);
        // Its sea may have been left meanwhile.
        if (_making.ContainsKey(name) && _monsters.TryAdd(name, monster)) return;
        monster.Dispose();
    }
}
