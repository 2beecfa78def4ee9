using System.Collections.Concurrent;
using NVorbis;

namespace Quellor.Engine.Sound;

/// <summary>The cues of a folder by name. Music is read while it plays; effects are decoded once, ahead of need.</summary>
sealed class SoundShelf
{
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

    /// <summary>Decodes every effect; meant for a worker thread.</summary>
    public void LoadEffects()
    {
        foreach (var cue in _effects.Keys) Effect(cue);
    }

    public Clip? Effect(string cue) =>
        _effects.TryGetValue(cue, out var file) ? _clips.GetOrAdd(cue, _ => new Lazy<Clip?>(() => Decode(file))).Value : null;

    public VorbisReader OpenMusic(string cue) => new(_music[cue]);

    static Dictionary<string, string> Files(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*.ogg").ToDictionary(f => Path.GetFileNameWithoutExtension(f)!)
        : [];

    static Clip? Decode(string file)
    {
        try
        {
            using var reader = new VorbisReader(file);
            var samples = new float[reader.TotalSamples * reader.Channels];
            int read, at = 0;
            while (at < samples.Length && (read = reader.ReadSamples(samples, at, samples.Length - at)) > 0) at += read;
            return new Clip(samples.AsMemory(0, at), reader.Channels, reader.SampleRate);
        }
        catch (Exception error)
        {
            Log.Warning(nameof(SoundShelf), $"{Path.GetFileName(file)} can't be played: {error.Message}");
            return null;
        }
    }
}

sealed record Clip(ReadOnlyMemory<float> Samples, int Channels, int Rate);
