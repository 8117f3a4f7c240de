namespace Engine;

/// <summary>Loudness as broadcasters measure it, in LUFS: highs count more, rumble less. One channel counts as both.</summary>
public static class Loudness
{
    /// <summary>Of a whole piece: blocks of 0.4 s, silence left out.</summary>
    public static double Of(params float[][] channels)
    {
        var quarters = Blocks(0.1, channels);
        var blocks = Enumerable.Range(0, Math.Max(1, quarters.Length - 3)).Select(i => quarters.Skip(i).Take(4).Average()).ToList();
        var heard = blocks.Where(power => Level(power) > -70).ToList();
        if (heard.Count == 0) return Level(0);
        double gate = Level(heard.Average()) - 10;
        return Level(heard.Where(power => Level(power) > gate).Average());
    }

    /// <summary>Of the loudest stretch: what counts for a short effect.</summary>
    public static double Peak(double seconds, params float[][] channels)
    {
        var blocks = Blocks(0.01, channels);
        int count = (int)Math.Round(seconds / 0.01);
        return Level(Enumerable.Range(0, blocks.Length).Max(i => blocks.Skip(i).Take(count).Sum()) / count);
    }

    /// <summary>Decibels between the quietest and the loudest stretch of a piece.</summary>
    public static double Range(double seconds, params float[][] channels)
    {
        var levels = Blocks(seconds, channels).SkipLast(1).Select(Level).ToList();
        return levels.Max() - levels.Min();
    }

    private static double Level(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    private static double[] Blocks(double seconds, float[][] channels)
    {
        int size = (int)(seconds * Synthesiser.Rate);
        var blocks = new double[channels[0].Length / size + 1];
        foreach (var channel in channels)
        {
            var shelf = EarFilter.Shelf();
            var pass = EarFilter.Pass();
            for (int i = 0; i < channel.Length; i++)
            {
                double value = pass.Next(shelf.Next(channel[i]));
                blocks[i / size] += value * value * 2 / channels.Length / size;
            }
        }
        return blocks;
    }
}
