namespace Quellor.Engine.Ui;

/// <summary>Who wants to know of something, in the order in which they asked. The list may change while it is told.</summary>
public sealed class Listeners
{
    Action[] _all = [];

    public void Add(Action listener) => _all = [.. _all, listener];

    public void Remove(Action listener)
    {
        var index = Array.LastIndexOf(_all, listener);
        if (index >= 0) _all = [.. _all[..index], .. _all[(index + 1)..]];
    }

    /// <summary>Takes all of them off. Hand the result to <see cref="Restore"/> to put them back.</summary>
    public IReadOnlyList<Action> Clear()
    {
        var all = _all;
        _all = [];
        return all;
    }

    public void Restore(IReadOnlyList<Action> listeners) => _all = [.. listeners];

    public void Tell()
    {
        foreach (var listener in _all) listener();
    }
}
