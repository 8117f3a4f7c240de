/*
 * Adds up the power spectra of many overlapping windows, so that shares of the energy can be asked
 * for by frequency. The constructor does the costly work once; Share and Whistle only read the
 * summed lines. Column also serves callers that need a single moment.
 */
using System.Numerics;
using Engine;

namespace Assets;

/// <summary>How the energy of a sound is spread over its frequencies.</summary>
public sealed class Spectrum
{
    private const int Size = 4096;
    private const double Width = (double)Synthesiser.Rate / Size;
    private readonly double[] lines = new double[Size / 2];
    private readonly double sum;

    public Spectrum(float[] sound)
    {
        // Windows overlap by three quarters up to 1,024,000 samples; beyond that the step grows,
        // which holds the count near 1000.
        int step = Math.Max(Size / 4, sound.Length / 1000);
        // The first window is centred on sample 0 and the last ones reach past the end, so the
        // edges aren't lost to the fading of the window.
        var columns = Enumerable.Range(0, sound.Length / step + 3).AsParallel().AsOrdered().Select(k => Column(sound, k * step - Size / 2, Size)).ToList();
        foreach (var column in columns)
            for (int i = 0; i < lines.Length; i++) lines[i] += column[i];
        sum = lines.Sum();
    }

    /// <summary>
    /// The upper bound is excluded, so bands that touch never count a line twice.
    /// </summary>
    public double Share(double from, double to) => lines.Where((_, i) => i * Width >= from && i * Width < to).Sum() / sum;

    /// <summary>The largest share of the energy that a band one semitone wide holds above 3 kHz: a whistle that hurts in time.</summary>
    public double Whistle()
    {
        double worst = 0;
        // The factor is half a semitone, so each band spans a whole one and overlaps the next by
        // half.
        for (double hertz = 3000; hertz < Synthesiser.Rate / 2; hertz *= 1.0293) worst = Math.Max(worst, Share(hertz / 1.0293, hertz * 1.0293));
        return worst;
    }

    /// <summary>The power of each line around one moment; line k stands for k * rate / size hertz.</summary>
    public static double[] Column(float[] sound, int start, int size)
    {
        var data = new Complex[size];
        // Places outside the sound stay zero. The raised cosine fades the window out at its ends,
        // which keeps a cut wave from smearing over all lines.
        for (int i = Math.Max(0, -start); i < size && start + i < sound.Length; i++) data[i] = sound[start + i] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / size));
        Transform(data);
        return [.. data.Take(size / 2).Select(line => line.Real * line.Real + line.Imaginary * line.Imaginary)];
    }

    /// <summary>
    /// Fourier transform in place; the length must be a power of two.
    /// </summary>
    private static void Transform(Complex[] data)
    {
        // Puts the data in bit-reversed order, which the merging below needs. With 8 values, 1
        // (001) changes places with 4 (100); i < j swaps each pair only once.
        for (int i = 1, j = 0; i < data.Length; i++)
        {
            int bit = data.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (data[i], data[j]) = (data[j], data[i]);
        }
        for (int size = 2; size <= data.Length; size *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.Tau / size);
            for (int start = 0; start < data.Length; start += size)
            {
                var angle = Complex.One;
                for (int k = start; k < start + size / 2; k++, angle *= turn)
                {
                    var even = data[k];
                    var odd = data[k + size / 2] * angle;
                    (data[k], data[k + size / 2]) = (even + odd, even - odd);
                }
            }
        }
    }
}
