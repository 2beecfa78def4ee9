using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Motion;

/// <summary>
/// Plays one of several named clips at a time. It only counts time and calls out the clips' events: whoever draws asks for the
/// state and its time, so a run without a picture goes the same way.
/// </summary>
public sealed class Animator(params AnimationClip[] clips) : Component
{
    AnimationClip? _clip;
    int _nextEvent;
    int _plays;
    bool _left;

    public string State => _clip?.Name ?? "";

    /// <summary>Seconds since the state began, also over several rounds.</summary>
    public double Time { get; private set; }

    public double Speed { get; set; } = 1;

    /// <summary>The clip's last pose stands; nothing follows by itself.</summary>
    public bool IsOver => _clip is { Loops: false, Next: null } clip && Time >= clip.Seconds;

    /// <summary>A clip reached one of its events.</summary>
    public event Action<string>? ClipEvent;

    /// <summary>A state is left, because it ended or because another was played.</summary>
    public event Action<string>? StateExit;

    /// <summary>Starts a state, from its beginning also when it plays already.</summary>
    public void Play(string state)
    {
        var next = Array.Find(clips, c => c.Name == state) ?? throw new KeyNotFoundException($"{Owner?.Name} has no animation \"{state}\"");
        var left = _left ? null : _clip;
        (_clip, Time, _nextEvent, _left) = (next, 0, 0, false);
        var play = ++_plays;
        if (left is not null) StateExit?.Invoke(left.Name);
        if (play == _plays) Call(0);
    }

    protected override void OnUpdate()
    {
        if (_clip is not { } clip || IsOver) return;
        var play = _plays;
        var time = Time + GameLoop.Current.Clock.Delta * Speed;
        while (clip.Loops && clip.Seconds > 0 && Math.Floor(time / clip.Seconds) > Math.Floor(Time / clip.Seconds))
        {
            Call(clip.Seconds);
            if (play != _plays) return;
            Time = (Math.Floor(Time / clip.Seconds) + 1) * clip.Seconds;
            _nextEvent = 0;
        }
        Time = time;
        Call(clip.Loops && clip.Seconds > 0 ? time % clip.Seconds : time);
        if (play != _plays || clip.Loops || time < clip.Seconds) return;
        if (clip.Next is { } next) Play(next);
        else
        {
            _left = true;
            StateExit?.Invoke(clip.Name);
        }
    }

    /// <summary>Calls the events up to a moment of the clip. One of them may play another state: the rest is then dropped.</summary>
    void Call(double upTo)
    {
        var play = _plays;
        while (play == _plays && _nextEvent < _clip!.Events.Count && _clip.Events[_nextEvent].At <= upTo)
            ClipEvent?.Invoke(_clip.Events[_nextEvent++].Key);
    }
}
