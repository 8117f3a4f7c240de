using System.Collections.Concurrent;

namespace Engine;

/// <summary>One period of a wave, with as many partials as fit below the highest that a recording holds: none folds back as a wrong tone.</summary>
internal sealed class WaveTable
{
    private const int Size = 4096;
    private const double Highest = Synthesiser.Rate * 0.45;
    private static readonly ConcurrentDictionary<(Wave, int), WaveTable> tables = new();

    private readonly float[] values = new float[Size + 1];

    /// <summary>A pulse is the difference of two saws, so it has no constant part.</summary>
    public static WaveTable For(Wave wave, double hertz)
    {
        int partials = 1;
        while (wave != Wave.Sine && partials < 400 && Next(partials) * hertz < Highest) partials = Next(partials);
        return tables.GetOrAdd((wave, partials), _ => new WaveTable(partials, wave switch
        {
            Wave.Sine => _ => 1,
            Wave.Triangle => k => k % 2 == 0 ? 0 : (k % 4 == 1 ? 0.81 : -0.81) / (k * k),
            _ => k => 0.5 / k * Math.Cos(Math.PI / 2 * k / (partials + 1)),
        }));
    }

    /// <summary>Neighbouring notes share a table.</summary>
    private static int Next(int partials) => partials + 1 + partials / 8;

    private WaveTable(int partials, Func<int, double> level)
    {
        for (int k = 1; k <= partials; k++)
            if (level(k) is var part && part != 0)
                for (int i = 0; i <= Size; i++) values[i] += (float)(part * Math.Sin(Math.Tau * k * i / Size));
    }

    public static double Wrap(double phase) => phase - Math.Floor(phase);

    /// <param name="phase">One period is 1.</param>
    public float this[double phase]
    {
        get
        {
            double place = Wrap(phase) * Size;
            int i = (int)place;
            return values[i] + (float)(place - i) * (values[i + 1] - values[i]);
        }
    }
}
