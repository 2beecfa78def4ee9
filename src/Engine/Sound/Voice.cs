namespace Quellor.Engine.Sound;

/// <summary>One sounding cue. Mixes itself into the output at its own pitch.</summary>
abstract class Voice(string cue, float volume, float delay) : IDisposable
{
    double _wait = delay;

    public string Cue { get; } = cue;
    public bool IsOver { get; protected set; }

    /// <param name="output">Left and right by turns; the voice adds itself.</param>
    public void Mix(Span<float> output, int rate, float gain)
    {
        if (_wait > 0)
        {
            var skip = Math.Min(output.Length / 2, (int)(_wait * rate) + 1);
            _wait -= skip / (double)rate;
            output = output[(skip * 2)..];
        }
        if (output.Length > 0) Add(output, rate, gain * volume);
    }

    protected abstract void Add(Span<float> output, int rate, float gain);

    public virtual void Dispose() { }
}
