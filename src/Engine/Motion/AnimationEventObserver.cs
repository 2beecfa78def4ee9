using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Motion;

/// <summary>What the events of an object's clips do, by their keys.</summary>
public sealed class AnimationEventObserver : Component
{
    readonly Dictionary<string, Action> _eventHandlerDic = [];
    event Action<string>? Called;

    public AnimationEventObserver(Animator animator) => animator.ClipEvent += OnAnimationEvent;

    /// <summary>The first handler of a key stays until it is taken away.</summary>
    public void Register(string key, Action handler)
    {
        if (!_eventHandlerDic.TryAdd(key, handler)) Log.Verbose(nameof(AnimationEventObserver), key + "는 이미 등록되어 있는 키 이다");
    }

    public void Unregister(string key)
    {
        if (!_eventHandlerDic.Remove(key)) Log.Verbose(nameof(AnimationEventObserver), key + "는 등록되지 않은 키이다.");
    }

    public void OnAnimationEvent(string key)
    {
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(nameof(AnimationEventObserver), "Call Event : " + key);
        _eventHandlerDic.GetValueOrDefault(key)?.Invoke();
        Called?.Invoke(key);
    }

    /// <summary>Until the key is called the next time. It may have a handler as well.</summary>
    public async Task WaitForEventAsync(string key, CancellationToken token = default)
    {
        var hasCome = false;
        void Note(string called) => hasCome |= called == key;
        Called += Note;
        try
        {
            await Frame.Until(() => hasCome, token);
        }
        finally
        {
            Called -= Note;
        }
    }
}
