namespace Assets;

/// <summary>Finds places for rectangles in a sheet: each goes as high up as the outline of those before it allows.</summary>
public sealed class Packer(int width)
{
    /// <summary>A free column between neighbours, or a turned sprite shows a line of the next one.</summary>
    public const int Gap = 1;

    private readonly List<(int X, int Top, int Width)> outline = [(0, 0, width)];

    public int Height { get; private set; }

    public (int X, int Y) Place(int wide, int high)
    {
        wide += Gap;
        high += Gap;
        if (wide > width) throw new InvalidOperationException($"a picture {wide} wide does not fit a texture of {width}");
        var best = (X: 0, Y: int.MaxValue, First: 0);
        for (int first = 0; first < outline.Count && outline[first].X + wide <= width; first++)
        {
            int top = 0, end = outline[first].X + wide;
            for (int i = first; i < outline.Count && outline[i].X < end; i++) top = Math.Max(top, outline[i].Top);
            if (top < best.Y) best = (outline[first].X, top, first);
        }
        Raise(best.First, best.X, best.Y + high, wide);
        Height = Math.Max(Height, best.Y + high);
        return (best.X, best.Y);
    }

    private void Raise(int first, int x, int top, int wide)
    {
        outline.Insert(first, (x, top, wide));
        int end = x + wide, next = first + 1;
        while (next < outline.Count && outline[next].X < end)
        {
            var covered = outline[next];
            int left = covered.X + covered.Width - end;
            if (left > 0) { outline[next] = (end, covered.Top, left); break; }
            outline.RemoveAt(next);
        }
    }
}
