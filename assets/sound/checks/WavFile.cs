/*
 * Writes samples between -1 and 1 as an uncompressed WAV file; all channels must be at least as
 * long as the first, which sets the length.
 */
using Engine;

namespace Assets;

/// <summary>A file that any player opens: 16 bits a sample.</summary>
public static class WavFile
{
    public static void Save(string path, params float[][] channels)
    {
        const int frameBits = 16;
        int frames = channels[0].Length, frameBytes = channels.Length * frameBits / 8;
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // Counts the bytes after this field: 36 of header, then the samples.
        file.Write(36 + frames * frameBytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels.Length);
        file.Write(Synthesiser.Rate);
        file.Write(Synthesiser.Rate * frameBytes);
        file.Write((short)frameBytes);
        file.Write((short)frameBits);
        file.Write("data"u8);
        file.Write(frames * frameBytes);
        // Channels alternate within each frame. Clamping keeps louder samples from wrapping round
        // in 16 bits.
        for (int i = 0; i < frames; i++)
            foreach (var channel in channels) file.Write((short)Math.Round(Math.Clamp(channel[i], -1, 1) * short.MaxValue));
    }
}
