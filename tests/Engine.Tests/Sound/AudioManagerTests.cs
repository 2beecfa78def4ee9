/*
 * Tests the mixer without a sound device. The factory given to AudioManager keeps the mixing
 * callback in _mix, and Loudest calls it to pull samples and return their peak. Sound time
 * therefore passes only as buffers are pulled, and minutes of music take no waiting.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Sound;

namespace Quellor.Engine.Tests.Sound;

public sealed class AudioManagerTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly AudioManager _audio;
    Mixing _mix = null!;

    public AudioManagerTests() => _audio = new AudioManager(Path.Combine(AppContext.BaseDirectory, "sounds"), mix =>
    {
        _mix = mix;
        return new MemoryStream();
    });

    public void Dispose()
    {
        _audio.Dispose();
        _loop.Dispose();
    }

    [Fact]
    public void An_effect_sounds_once_and_ends()
    {
        Assert.True(_audio.Play("EFFECT_BUTTON_CLICK"));
        Assert.True(_audio.Play("EFFECT_BUTTON_CLICK"));
        var alone = Loudest(0.05);
        // Both plays fall into this buffer, and their sum must not go beyond full scale.
        Assert.InRange(alone, 0.001f, 1);
        Loudest(1);
        Assert.False(_audio.IsPlaying("EFFECT_BUTTON_CLICK"));
        Assert.Equal(0, Loudest(0.1));
    }

    [Fact]
    public void A_long_effect_sounds_from_its_first_beat_once_it_is_decoded()
    {
        Assert.True(_audio.Play("EFFECT_STAR_WAKE"));
        // Play returns true before decoding is done, so buffers stay silent for a while and have
        // to be pulled until something is heard.
        Assert.True(SpinWait.SpinUntil(() => Loudest(0.01) > 0, TimeSpan.FromSeconds(20)));
        Assert.True(_audio.IsPlaying("EFFECT_STAR_WAKE"));
        Loudest(5);
        Assert.False(_audio.IsPlaying("EFFECT_STAR_WAKE"));
    }

    [Fact]
    public void Music_goes_round_until_its_bus_is_stopped()
    {
        Assert.True(_audio.Play("BGM_TITLE"));
        Loudest(95);
        Assert.True(Loudest(2) > 0.01f);
        _audio.Mute("bgm");
        Assert.Equal(0, Loudest(0.5));
        _audio.Mute("bgm", mute: false);
        _audio.StopBus("bgm");
        Assert.False(_audio.IsPlaying("BGM_TITLE"));
    }

    [Fact]
    public void What_is_missing_is_not_started()
    {
        Assert.False(_audio.Play("BGM_NOWHERE"));
        // A factory that returns null stands for a machine without output; Play then reports false
        // even for a sound that exists.
        using var deaf = new AudioManager(Path.Combine(AppContext.BaseDirectory, "sounds"), _ => null);
        Assert.False(deaf.Play("BGM_TITLE"));
    }

    float Loudest(double seconds)
    {
        var buffer = new float[9600];
        var loudest = 0f;
        // Whole buffers are mixed, so the time is rounded up to tenths of a second: 0.01 s asks
        // for 960 values but pulls 9600.
        for (var left = (int)(seconds * 96000); left > 0; left -= buffer.Length)
        {
            _mix(buffer);
            foreach (var sample in buffer) loudest = MathF.Max(loudest, MathF.Abs(sample));
        }
        return loudest;
    }
}
