using System.Numerics;

namespace Engine;

/// <summary>
/// The same seed gives the same draws for ever: saved seeds bring back shop offers and quests after any update of the runtime.
/// </summary>
public sealed class SeededRandom : RandomSource
{
    private ulong a, b, c, d;

    /// <summary>A source that nobody needs to repeat, except with the whole game's start seed.</summary>
    public SeededRandom() : this(StartSeed.Next()) { }

    public SeededRandom(long seed)
    {
        ulong state = (ulong)seed;
        (a, b, c, d) = (Mix(ref state), Mix(ref state), Mix(ref state), Mix(ref state));
    }

    public override double NextDouble() => (NextBits() >> 11) * (1.0 / (1ul << 53));

    /// <summary>xoshiro256**</summary>
    private ulong NextBits()
    {
        ulong bits = BitOperations.RotateLeft(b * 5, 7) * 9, shifted = b << 17;
        c ^= a;
        d ^= b;
        b ^= c;
        a ^= d;
        c ^= shifted;
        d = BitOperations.RotateLeft(d, 45);
        return bits;
    }

    /// <summary>splitmix64: seeds that lie side by side start far apart.</summary>
    private static ulong Mix(ref ulong state)
    {
        ulong z = state += 0x9e3779b97f4a7c15;
        z = (z ^ z >> 30) * 0xbf58476d1ce4e5b9;
        z = (z ^ z >> 27) * 0x94d049bb133111eb;
        return z ^ z >> 31;
    }
}
