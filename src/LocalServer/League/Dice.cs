namespace Quellor.LocalServer.League;

/// <summary>Chance that comes out the same for the same question, today and in every later version of the game.</summary>
readonly struct Dice(params ReadOnlySpan<int> question)
{
    readonly ulong _seed = Mix(question);

    /// <summary>From 0 up to 1.</summary>
    public double this[int throwNumber] => (Stir(_seed + (ulong)throwNumber * 0x9E3779B97F4A7C15) >> 11) / (double)(1UL << 53);

    public int Choose(int throwNumber, int count) => (int)(this[throwNumber] * count);

    public ulong Bits(int throwNumber) => Stir(_seed ^ Stir((ulong)throwNumber + 1));

    static ulong Mix(ReadOnlySpan<int> numbers)
    {
        var seed = 0x5EA5UL;
        foreach (var number in numbers) seed = Stir(seed ^ (uint)number);
        return seed;
    }

    static ulong Stir(ulong x)
    {
        x += 0x9E3779B97F4A7C15;
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        return x ^ (x >> 31);
    }
}
