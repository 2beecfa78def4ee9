using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// Writes records behind the game's back, in the order given. What could not be written (a full disk) waits and goes
/// out with the next pass, together with what has changed since, so that the files always show one moment of play.
/// </summary>
public sealed class SaveWriter(EasyFile files)
{
    readonly Lock _queue = new();
    readonly Lock _disk = new();
    Dictionary<string, byte[]> _waiting = [];
    bool _isOnItsWay;

    /// <summary>Why the last pass failed; null after a good one.</summary>
    public Exception? Failure { get; private set; }

    public void Write(IReadOnlyDictionary<string, byte[]> changed)
    {
        lock (_queue)
        {
            foreach (var (name, json) in changed) _waiting[name] = json;
            if (_waiting.Count == 0 || _isOnItsWay) return;
            _isOnItsWay = true;
        }

        Task.Run(WriteUnlessDone);
    }

    /// <summary>Somebody may have waited for the disk before this worker came: it has nothing left to do, not even to try a failed pass again.</summary>
    void WriteUnlessDone()
    {
        lock (_disk)
            if (_isOnItsWay) Flush();
    }

    /// <summary>Returns when everything given so far is on the disk, or has failed to get there.</summary>
    public bool Flush()
    {
        lock (_disk)
        {
            Dictionary<string, byte[]> taken;
            lock (_queue) (taken, _waiting, _isOnItsWay) = (_waiting, [], false);
            if (taken.Count == 0) return Failure is null;
            try
            {
                files.Save(taken);
                Failure = null;
            }
            catch (Exception error)
            {
                Failure = error;
                Log.Error("SaveWriter", $"not saved, will be tried again: {error.GetBaseException().Message}");
                lock (_queue)
                    foreach (var (name, json) in taken) _waiting.TryAdd(name, json);
            }

            return Failure is null;
        }
    }

    /// <summary>Puts other content in place of everything given so far, or fails and leaves the files alone.</summary>
    public void Replace(IReadOnlyDictionary<string, byte[]> content)
    {
        lock (_disk)
        {
            files.Save(content);
            lock (_queue) _waiting = [];
        }
    }

    /// <summary>Forgets what waits, and removes the files.</summary>
    public void Delete(IReadOnlyList<string> names)
    {
        lock (_disk)
        {
            lock (_queue) _waiting = [];
            files.Delete(names);
        }
    }
}
