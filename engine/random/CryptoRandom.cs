using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Draws that no player can foretell: hits, misses, gold. All instances share one source.</summary>
public sealed class CryptoRandom : RandomSource
{
    private const double Step = 1.0 / (1L << 32);

    /// <summary>Draws in place of the platform's generator when the game must repeat, or a test steers it.</summary>
    public static RandomSource? StandIn { get; set; }

    /// <summary>From 0 to below 1, in steps of 2^-32.</summary>
    public override double NextDouble()
    {
        if (StandIn is { } source) return Math.Floor(source.NextDouble() / Step) * Step;
        Span<byte> bytes = stackalloc byte[4];
        RandomNumberGenerator.Fill(bytes);
        return BinaryPrimitives.ReadUInt32LittleEndian(bytes) * Step;
    }
}
