/*
 * Plays a decoded clip at any pitch by walking through it with a fractional position and blending
 * neighbouring frames.
 */
namespace Quellor.Engine.Sound;

sealed class EffectVoice(string cue, Lazy<Clip?> decoding, float volume, float pitch, float delay) : Voice(cue, volume, delay)
{
    double _at;

    protected override void Add(Span<float> output, int rate, float gain)
    {
        // Until the decoder is done the voice stays silent and doesn't advance, so the audio
        // thread never waits and the effect merely starts late.
        if (!decoding.IsValueCreated) return;
        if (decoding.Value is not { } clip)
        {
            IsOver = true;
            return;
        }
        var samples = clip.Samples.Span;
        var frames = samples.Length / clip.Channels;
        // Clip frames per output frame: 24000 Hz at pitch 1 into 48000 Hz gives 0.5.
        var step = pitch * clip.Rate / rate;
        gain /= Clip.Full;
        for (var i = 0; i < output.Length; i += 2, _at += step)
        {
            var frame = (int)_at;
            if (frame + 1 >= frames)
            {
                IsOver = true;
                return;
            }
            var part = (float)(_at - frame);
            var here = frame * clip.Channels;
            var next = here + clip.Channels;
            // 0 for mono, so both sides read the same sample.
            var right = clip.Channels - 1;
            output[i] += (samples[here] + (samples[next] - samples[here]) * part) * gain;
            output[i + 1] += (samples[here + right] + (samples[next + right] - samples[here + right]) * part) * gain;
        }
    }
}
