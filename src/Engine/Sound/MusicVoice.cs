/*
 * Streams music from its reader while it plays. Add resamples it to the output rate by blending
 * the last two frames, and takes new ones from Read, which refills a buffer and rewinds the reader
 * at the end.
 */
using NVorbis;

namespace Quellor.Engine.Sound;

/// <summary>Music runs in a circle without a seam; only its very first start is faded in.</summary>
sealed class MusicVoice(string cue, VorbisReader reader, float volume, float delay) : Voice(cue, volume, delay)
{
    const float FadeSeconds = 0.02f, PaceSeconds = 0.6f;

    readonly float[] _buffer = new float[8192];
    int _filled, _next;
    /// <summary>
    /// Starting at 1 makes the first output frame fetch music before it mixes.
    /// </summary>
    double _part = 1;
    (float L, float R) _last, _now;
    float _fade;
    double _pace = 1;

    /// <summary>Faster and higher than it was written; it changes smoothly.</summary>
    public double Pace { get; set; } = 1;

    protected override void Add(Span<float> output, int rate, float gain)
    {
        // Each block covers a share of the remaining difference: 480 frames at 48000 Hz are 480 /
        // 28800, a sixtieth of it.
        _pace += (Pace - _pace) * Math.Min(1, output.Length / 2 / (PaceSeconds * rate));
        var step = reader.SampleRate * _pace / rate;
        for (var i = 0; i < output.Length; i += 2)
        {
            while (_part >= 1)
            {
                _part -= 1;
                _last = _now;
                if (!Read(out _now))
                {
                    IsOver = true;
                    return;
                }
            }
            _fade = MathF.Min(1, _fade + 1 / (FadeSeconds * rate));
            var part = (float)_part;
            output[i] += (_last.L + (_now.L - _last.L) * part) * gain * _fade;
            output[i + 1] += (_last.R + (_now.R - _last.R) * part) * gain * _fade;
            _part += step;
        }
    }

    bool Read(out (float, float) frame)
    {
        frame = default;
        var channels = reader.Channels;
        if (_next >= _filled)
        {
            _next = 0;
            // Asks for whole frames only, because a frame split between two fills would be read
            // wrongly.
            _filled = reader.ReadSamples(_buffer, 0, _buffer.Length / channels * channels);
            if (_filled == 0)
            {
                reader.SeekTo(0);
                _filled = reader.ReadSamples(_buffer, 0, _buffer.Length / channels * channels);
                // Still nothing after rewinding means there is no music at all; false ends the
                // voice, where another try could go on forever.
                if (_filled == 0) return false;
            }
        }
        frame = (_buffer[_next], _buffer[_next + channels - 1]);
        _next += channels;
        return true;
    }

    public override void Dispose() => reader.Dispose();
}
