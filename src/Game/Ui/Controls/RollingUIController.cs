using System.Numerics;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Controls;

/// <summary>
/// A few things in a ring, the first place in front. A press on one rolls the ring by one place, the shorter way to the front; a press
/// on the front one rolls it away.
/// </summary>
public sealed class RollingUIController : UiObject
{
    const float MovementDurationSeconds = 0.35f;

    RollingObject[] _objs = [];
    Vector2[] _places = [];

    /// <summary>Which one stands in front at first. Name it before them.</summary>
    public int StartIndex { init => CurrentIndex = value; }

    /// <summary>In the order of their places, each standing where the template puts it: the first place is in front.</summary>
    public required IReadOnlyList<RollingObject> Objs
    {
        get => _objs;
        init
        {
            _objs = [.. value];
            _places = [.. value.Select(obj => obj.AnchoredPosition)];
            for (var i = 0; i < _objs.Length; i++)
            {
                var index = i;
                _objs[i].Clicked += () => Rolling(PlaceOf(index) > _objs.Length / 2 ? 1 : -1);
                _objs[i].AnchoredPosition = _places[PlaceOf(i)];
                AddChild(_objs[i]);
            }
            Stack();
        }
    }

    /// <summary>Told which one has come to the front.</summary>
    public Action<int>? OnRolling { get; init; }

    /// <summary>Which one stands in front.</summary>
    public int CurrentIndex { get; private set; }

    /// <param name="rollingSide">1: everything moves one place on; -1: one place back.</param>
    public void Rolling(int rollingSide)
    {
        CurrentIndex = Wrap(CurrentIndex - rollingSide);
        for (var i = 0; i < _objs.Length; i++) Tweens.Move(_objs[i], _places[PlaceOf(i)], MovementDurationSeconds).Unscaled();
        Stack();
        OnRolling?.Invoke(CurrentIndex);
    }

    int PlaceOf(int index) => Wrap(index - CurrentIndex);

    int Wrap(int place) => (place + _objs.Length) % _objs.Length;

    /// <summary>The nearer to the front, the higher it lies.</summary>
    void Stack()
    {
        for (var i = 0; i < _objs.Length; i++) _objs[i].Set(i == CurrentIndex);
        foreach (var (obj, _) in _objs.Select((obj, i) => (obj, Far: Math.Min(PlaceOf(i), _objs.Length - PlaceOf(i)))).OrderByDescending(o => o.Far)) obj.MoveToLast();
    }
}
