using System.Collections.Concurrent;
using NVorbis;

namespace Quellor.Engine.Sound;

/// <summary>The cues of a folder by name. Music is read while it plays; effects are decoded once, short ones ahead of need.</summary>
sealed class SoundShelf
{
    /// <summary>Of a file; about a second. The few longer effects would take most of the memory, and some are heard once a week.</summary>
    const long ShortBytes = 12_000;

    readonly Dictionary<string, string> _music;
    readonly Dictionary<string, string> _effects;
    readonly ConcurrentDictionary<string, Lazy<Clip?>> _clips = [];

    public SoundShelf(string folder)
    {
        _music = Files(Path.Combine(folder, "Music"));
        _effects = Files(Path.Combine(folder, "Effects"));
    }

    public bool IsMusic(string cue) => _music.ContainsKey(cue);

    public bool Has(string cue) => IsMusic(cue) || _effects.ContainsKey(cue);

    /// <summary>Decodes every short effect; meant for a worker thread.</summary>
    public void LoadEffects()
    {
        foreach (var (cue, file) in _effects)
            if (IsShort(file)) _ = Effect(cue).Value;
    }

    /// <summary>A long one may take some hundredths of a second to have a value. Nothing in it when the file can't be played.</summary>
    public Lazy<Clip?> Effect(string cue)
    {
        if (_clips.TryGetValue(cue, out var clip) && clip.IsValueCreated) return clip;
        var file = _effects[cue];
        if (clip is null)
        {
            var made = new Lazy<Clip?>(() => Decode(file));
            clip = _clips.GetOrAdd(cue, made);
            if (clip == made && !IsShort(file)) Task.Run(() => made.Value);
        }
        if (IsShort(file)) _ = clip.Value;
        return clip;
    }

    static bool IsShort(string file) => new FileInfo(file).Length <= ShortBytes;

    public VorbisReader OpenMusic(string cue) => new(_music[cue]);

    static Dictionary<string, string> Files(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*.ogg").ToDictionary(f => Path.GetFileNameWithoutExtension(f)!)
        : [];

    static Clip? Decode(string file)
    {
        try
        {
            using var reader = new VorbisReader(file);
            var (samples, part) = (new short[reader.TotalSamples * reader.Channels], new float[8192 / reader.Channels * reader.Channels]);
            int read, at = 0;
            while (at < samples.Length && (read = Math.Min(reader.ReadSamples(part, 0, part.Length), samples.Length - at)) > 0)
                for (var i = 0; i < read; i++) samples[at++] = (short)Math.Clamp(part[i] * Clip.Full, short.MinValue, short.MaxValue);
            return new Clip(samples.AsMemory(0, at), reader.Channels, reader.SampleRate);
        }
        catch (Exception error)
        {
            Log.Warning(nameof(SoundShelf), $"{Path.GetFileName(file)} can't be played: {error.Message}");
            return null;
        }
    }
}

/// <param name="Samples">Of 16 bits: all effects together take half of what others would.</param>
sealed record Clip(ReadOnlyMemory<short> Samples, int Channels, int Rate)
{
    /// <summary>The loudest sample.</summary>
    public const float Full = short.MaxValue;
}
