/*
 * Draws sounds as small spectrograms onto one shared picture. Draw writes the name, then asks
 * Spectrum for one column of power per pixel, colours it through the ramp, and puts the waveform
 * below. The caller chooses the places and must leave room for all three parts.
 */
using Engine;

namespace Assets;

/// <summary>Spectrograms, 60 Hz at the bottom and 14 kHz at the top, each with its name above and its waveform below.</summary>
public sealed class SoundSheet(int width, int height)
{
    private const int Window = 2048, Lowest = 60, Highest = 14000, NameHeight = 13, Wave = 24;
    private static readonly uint[] ramp = [0x1a1020, 0x3a2339, 0x98274a, 0xd6464c, 0xe79b2a, 0xffd04f, 0xfff3dc];

    public Picture Picture { get; } = Empty(width, height);

    private static Picture Empty(int width, int height)
    {
        var picture = new Picture(width, height);
        Array.Fill(picture.Pixels, Picture.Pixel(0x281a2c));
        return picture;
    }

    /// <param name="seconds">The time that the full width stands for.</param>
    public void Draw(string name, float[] sound, double seconds, int left, int top, int width, int high)
    {
        TinyText.Draw(Picture, name, left, top, ramp[^1]);
        top += NameHeight;
        // Samples per pixel column. It depends on the given seconds and not on the sound, so a
        // shorter sound leaves the right part without a waveform.
        double pace = seconds / width * Synthesiser.Rate;
        var columns = Enumerable.Range(0, width).AsParallel().AsOrdered().Select(x => Spectrum.Column(sound, (int)(x * pace) - Window / 2, Window)).ToList();
        // Both scales come from this sound alone, so brightness can't be compared between two
        // drawings.
        double loudest = columns.Max(column => column.Max()), peak = Listen.Peak(sound);
        for (int x = 0; x < width; x++)
        {
            for (int y = 0; y < high; y++)
            {
                // Rows are spaced by equal ratios, as pitch is heard. The result is a fractional
                // spectrum line, and the power is blended from its two neighbours.
                double line = Lowest * Math.Pow((double)Highest / Lowest, 1 - (y + 0.5) / high) * Window / Synthesiser.Rate;
                int k = (int)line;
                double power = columns[x][k] + (line - k) * (columns[x][k + 1] - columns[x][k]);
                // The loudest point gets level 1 and one 66 dB weaker gets 0. The tiny addend
                // keeps the logarithm finite in silence.
                Picture[left + x, top + y] = Colour(1 + 10 * Math.Log10(power / loudest + 1e-9) / 66);
            }
            int from = (int)(x * pace), to = Math.Min(sound.Length, (int)((x + 1) * pace) + 1);
            if (from >= to) continue;
            int reach = (int)(Listen.Peak(sound[from..to]) / peak * Wave / 2);
            for (int y = -reach; y <= reach; y++) Picture[left + x, top + high + 2 + Wave / 2 + y] = Picture.Pixel(0x72cbe2);
        }
    }

    private static uint Colour(double level)
    {
        // Staying below 1 keeps the next colour inside the ramp: 0.999 * 6 = 5.994 blends entries
        // 5 and 6.
        double place = Math.Clamp(level, 0, 0.999) * (ramp.Length - 1);
        return Picture.Over(Picture.Pixel(ramp[(int)place]), Picture.Pixel(ramp[(int)place + 1], (int)(place % 1 * 255)));
    }
}
