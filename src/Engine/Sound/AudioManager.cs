namespace Quellor.Engine.Sound;

/// <summary>
/// Plays cues by name on the buses "bgm" and "fx". A missing cue or device means "not started", never a failure. Called on the main
/// thread; the device asks for sound on its own.
/// </summary>
public sealed class AudioManager : IDisposable
{
    // A safety margin: music and a large effect together would else pass full scale.
    const float Headroom = 0.7f;

    readonly Lock _gate = new();
    readonly List<Voice> _voices = [];
    readonly HashSet<string> _muted = [];
    readonly Dictionary<string, float> _volumes = new() { ["bgm"] = 1, ["fx"] = 1 };
    readonly Dictionary<string, long> _startedAt = [];
    readonly SoundShelf _shelf;
    readonly IDisposable? _device;

    public AudioManager(string folder) : this(folder, AudioDevice.TryOpen) { }

    internal AudioManager(string folder, Func<Mixing, IDisposable?> open)
    {
        _shelf = new SoundShelf(folder);
        _device = open(Mix);
        if (_device is not null) new Thread(_shelf.LoadEffects) { IsBackground = true, Name = "Sound effects" }.Start();
    }

    /// <summary>The game's sound, or none: in tests, for instance.</summary>
    public static AudioManager? Current { get; set; }

    /// <summary>1 as the music was written; more is faster and higher.</summary>
    public double MusicPace { get; set; } = 1;

    /// <returns>Whether it was started.</returns>
    public bool Play(string cue, float volume = 1, float pitch = 1, float delay = 0)
    {
        if (_device is null || !_shelf.Has(cue)) return false;

        // Two messages about one blow ask for the same cue in the same frame: it sounds once.
        var frame = Loop.GameLoop.Current.Clock.Frame;
        if (delay == 0 && _startedAt.TryGetValue(cue, out var last) && last == frame) return true;
        _startedAt[cue] = frame;

        Voice voice = _shelf.IsMusic(cue)
            ? new MusicVoice(cue, _shelf.OpenMusic(cue), volume, delay)
            : new EffectVoice(cue, _shelf.Effect(cue), volume, pitch, delay);
        lock (_gate) _voices.Add(voice);
        return true;
    }

    public bool IsPlaying(string cue)
    {
        lock (_gate) return _voices.Exists(v => v.Cue == cue && !v.IsOver);
    }

    public void Stop(string cue) => End(v => v.Cue == cue);

    public void StopBus(string bus) => End(v => Bus(v) == bus);

    public void StopAll() => End(_ => true);

    /// <param name="name">A cue or a bus.</param>
    public void Mute(string name, bool mute = true)
    {
        lock (_gate)
            if (mute) _muted.Add(name);
            else _muted.Remove(name);
    }

    public void SetVolume(string bus, float volume)
    {
        lock (_gate) _volumes[bus] = Math.Clamp(volume, 0, 1);
    }

    public void Dispose()
    {
        _device?.Dispose();
        StopAll();
    }

    string Bus(Voice voice) => _shelf.IsMusic(voice.Cue) ? "bgm" : "fx";

    void End(Predicate<Voice> which)
    {
        lock (_gate)
            for (var i = _voices.Count - 1; i >= 0; i--)
                if (which(_voices[i]))
                {
                    _voices[i].Dispose();
                    _voices.RemoveAt(i);
                }
    }

    void Mix(Span<float> output)
    {
        output.Clear();
        lock (_gate)
            for (var i = _voices.Count - 1; i >= 0; i--)
            {
                var voice = _voices[i];
                var bus = Bus(voice);
                var gain = _muted.Contains(voice.Cue) || _muted.Contains(bus) ? 0 : _volumes[bus] * Headroom;
                if (voice is MusicVoice music) music.Pace = MusicPace;
                voice.Mix(output, AudioDevice.Rate, gain);
                if (!voice.IsOver) continue;
                voice.Dispose();
                _voices.RemoveAt(i);
            }
        for (var i = 0; i < output.Length; i++) output[i] = Math.Clamp(output[i], -1, 1);
    }
}
