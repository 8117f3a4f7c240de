namespace Engine;

/// <summary>
/// How a standing picture lives. It is drawn in strips, each moved sideways by whole art pixels: that needs no frames, and costs
/// little more than the picture alone.
/// </summary>
public sealed record Breeze
{
    /// <summary>The rows that move, from the picture's top.</summary>
    public int Top { get; init; }

    public int Bottom { get; init; } = int.MaxValue;

    /// <summary>Rows that move together.</summary>
    public int Strip { get; init; } = 4;

    /// <summary>Art pixels to either side at the first and at the last of the rows: grass is held below, whatever hangs above.</summary>
    public float TopReach { get; init; }

    public float BottomReach { get; init; }

    /// <summary>Seconds from one side to the other and back.</summary>
    public float Seconds { get; init; } = 4;

    /// <summary>How much later a strip moves than the one above it, as a share of the whole sway.</summary>
    public float Lag { get; init; }

    /// <summary>Where in its sway the picture begins, as a share, so that neighbours don't move alike.</summary>
    public float Phase { get; init; }

    /// <summary>Art pixels a second, without end.</summary>
    public float Drift { get; init; }

    /// <summary>How much of its light it loses now and then.</summary>
    public float Flicker { get; init; }

    /// <summary>The last column repeats the first: what leaves on one side comes in on the other.</summary>
    public bool IsSeamless { get; init; }

    /// <summary>The place is the picture's upper left corner on the screen, the pixel the size of one of its pixels there.</summary>
    internal void Draw(Batch batch, Sprite sprite, float left, float top, float pixel, Rgba color)
    {
        double now = Clock.Now;
        (left, top) = (MathF.Floor(left + 0.5f), MathF.Floor(top + 0.5f));
        if (Flicker > 0) color = color * Light(now);
        int end = Math.Min(Bottom, sprite.Height);
        DrawStrip(batch, sprite, left, top, pixel, 0, Top, 0, color);
        for (int from = Top; from < end;)
        {
            int shift = ShiftAt(from, end, now), to = from;
            do to = Math.Min(to + Strip, end);
            while (to < end && ShiftAt(to, end, now) == shift);
            DrawStrip(batch, sprite, left, top, pixel, from, to, shift, color);
            from = to;
        }
        DrawStrip(batch, sprite, left, top, pixel, end, sprite.Height, 0, color);
    }

    private int ShiftAt(int row, int end, double now)
    {
        float reach = TopReach + (BottomReach - TopReach) * (row - Top) / Math.Max(1, end - Top);
        double turn = now / Seconds + Phase - (row - Top) / Strip * Lag;
        return (int)Math.Round(reach * Math.Sin(turn * Math.Tau)) + (int)(now * Drift);
    }

    private Rgba Light(double now)
    {
        double turn = (now / Seconds + Phase) * Math.Tau;
        float light = 1 - Flicker * (float)Math.Max(0, Math.Sin(turn) * Math.Sin(turn * 2.7));
        return new(light, light, light);
    }

    private void DrawStrip(Batch batch, Sprite sprite, float left, float top, float pixel, int from, int to, int shift, in Rgba color)
    {
        if (from >= to) return;
        if (!IsSeamless)
        {
            Draw(shift, 0, sprite.Width, color);
            return;
        }
        int period = sprite.Width - 1;
        shift = (shift % period + period) % period;
        if (shift > 0) Draw(0, period - shift, shift, color);
        Draw(shift, 0, sprite.Width - shift, color);

        void Draw(int x, int column, int width, in Rgba color) => batch.DrawPart(
            sprite, left + x * pixel, top - to * pixel, left + (x + width) * pixel, top - from * pixel, color, column, from, width, to - from);
    }
}
