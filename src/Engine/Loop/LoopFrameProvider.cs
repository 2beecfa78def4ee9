/*
 * Moves each registered stream item once per Run, which GameLoop.Step calls after the waits, and
 * keeps those whose MoveNext returns true.
 */
using R3;

namespace Quellor.Engine.Loop;

/// <summary>Drives the streams that count frames.</summary>
sealed class LoopFrameProvider(Clock clock) : FrameProvider
{
    readonly List<IFrameRunnerWorkItem> _items = [];
    readonly List<IFrameRunnerWorkItem> _fresh = [];

    public override long GetFrameCount() => clock.Frame;

    public override void Register(IFrameRunnerWorkItem item) => _fresh.Add(item);

    public void Run()
    {
        // An item registered during the pass stays in _fresh until the next Run, so the list
        // doesn't grow while it is walked.
        _items.AddRange(_fresh);
        _fresh.Clear();
        var kept = 0;
        for (var i = 0; i < _items.Count; i++)
        {
            var item = _items[i];
            // Stays false when MoveNext throws, so a failing item is logged and dropped.
            var stays = false;
            try
            {
                stays = item.MoveNext(clock.Frame);
            }
            catch (Exception error)
            {
                Log.Error("Stream", error);
            }
            if (stays) _items[kept++] = item;
        }
        _items.RemoveRange(kept, _items.Count - kept);
    }
}
