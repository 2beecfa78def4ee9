/*
 * Feeds the default playback device with stereo floats. TryOpen pins down a way back to the
 * managed object with a GCHandle and passes it to SDL, which calls Fill on its own thread whenever
 * the stream wants more. Fill finds the object again, and Give lets the mixing delegate write a
 * buffer that is then put into the stream.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quellor.Engine.Sound;

/// <summary>Fills a buffer with left and right samples by turns.</summary>
delegate void Mixing(Span<float> output);

/// <summary>The system's sound output; it asks for more on a thread of its own.</summary>
sealed unsafe class AudioDevice : IDisposable
{
    public const int Rate = 48000;

    readonly Mixing _mix;
    /// <summary>
    /// Native code holds only this handle as a pointer; until it is freed, the collector can't take
    /// the object away.
    /// </summary>
    readonly GCHandle _self;
    SDL_AudioStream* _stream;
    float[] _buffer = new float[4096];

    AudioDevice(Mixing mix)
    {
        _mix = mix;
        _self = GCHandle.Alloc(this);
    }

    /// <summary>None where nothing can be heard; the game goes on in silence.</summary>
    public static AudioDevice? TryOpen(Mixing mix)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Log.Warning(nameof(AudioDevice), $"No sound: {SDL_GetError()}");
            return null;
        }
        var device = new AudioDevice(mix);
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        device._stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Fill, GCHandle.ToIntPtr(device._self));
        if (device._stream == null)
        {
            Log.Warning(nameof(AudioDevice), $"No sound: {SDL_GetError()}");
            device.Dispose();
            return null;
        }
        SDL_ResumeAudioStreamDevice(device._stream);
        return device;
    }

    public void Dispose()
    {
        // The stream goes before the handle, since its callback looks the object up through that
        // handle.
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _stream = null;
        if (_self.IsAllocated) _self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(IntPtr self, SDL_AudioStream* stream, int additional, int total)
    {
        // An exception that left a method called from native code would end the process, so it
        // stops here.
        try
        {
            if (additional > 0 && GCHandle.FromIntPtr(self).Target is AudioDevice device) device.Give(stream, additional / sizeof(float));
        }
        catch (Exception error)
        {
            Log.Error(nameof(AudioDevice), error);
        }
    }

    void Give(SDL_AudioStream* stream, int samples)
    {
        // Rounds up to whole left and right pairs: 1023 samples become 1024.
        samples += samples & 1;
        if (_buffer.Length < samples) _buffer = new float[samples];
        _mix(_buffer.AsSpan(0, samples));
        fixed (float* data = _buffer) SDL_PutAudioStreamData(stream, (IntPtr)data, samples * sizeof(float));
    }
}
