namespace Assets;

/// <summary>A leafy mass: round clumps of leaves, lit from the upper left, darker towards the bottom.</summary>
public sealed class Foliage
{
    /// <summary>Clumps that each turn on by this angle spread evenly over a crown.</summary>
    public const float GoldenAngle = 2.39996f;

    private readonly List<(float X, float Y, float Radius, float Bias)> clumps = [];

    public Foliage Clump(float x, float y, float radius, float bias = 0)
    {
        clumps.Add((x, y, radius, bias));
        return this;
    }

    /// <summary>Width and height are those of a leaf. Shade falls from <paramref name="top"/> to <paramref name="bottom"/>.</summary>
    public void Paint(Painting painting, uint[] leaf, float width, float height, int seed, float top, float bottom)
    {
        for (int y = 0; y < painting.Height; y++)
            for (int x = 0; x < painting.Columns; x++)
            {
                var at = Grain.Cluster(x, y, width, height, painting.Period, seed);
                if (LightAt(at.X, at.Y, painting.Period) is not { } light) continue;
                float down = (at.Y - top) / (bottom - top);
                float value = .40f + .42f * light - .22f * (down - .35f) + (at.Luck - .5f) * .20f;
                painting[x, y] = leaf.At((int)(value * leaf.Length));
            }
    }

    /// <summary>The same with the darkest leaf under every lower edge, for crowns that stand out from what is behind them.</summary>
    public void PaintCrown(Painting painting, uint[] leaf, float width, float height, int seed, float top, float bottom)
    {
        var crown = new Painting(painting.Width, painting.Height);
        Paint(crown, leaf, width, height, seed, top, bottom);
        for (int y = 0; y < crown.Height; y++)
            for (int x = 0; x < crown.Width; x++)
            {
                if (!crown.Filled(x, y) || crown.Filled(x, y + 1)) continue;
                bool hair = !crown.Filled(x, y - 1);
                crown[x, y] = hair ? 0 : leaf[0];
            }
        painting.Lay(crown, 0, 0);
    }

    private float? LightAt(float x, float y, int period)
    {
        float nearest = float.MinValue;
        float? light = null;
        foreach (var clump in clumps)
        {
            float right = x - clump.X, down = (y - clump.Y) * 1.12f;
            if (period > 0) right = (right % period + period * 1.5f) % period - period * .5f;
            float rest = clump.Radius * clump.Radius - (right * right + down * down);
            if (rest < 0) continue;
            float toUs = MathF.Sqrt(rest), depth = toUs + clump.Y * .55f + clump.Bias * 10;
            if (depth <= nearest) continue;
            nearest = depth;
            light = -right / clump.Radius * .50f - down / clump.Radius * .70f + toUs / clump.Radius * .28f + clump.Bias;
        }
        return light;
    }
}
