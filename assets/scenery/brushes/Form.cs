/*
 * Collects solids in a list and turns them into pixels. Ball, Limb and Curve only add parts and
 * return the form for chaining; the paint methods then ask, for each pixel or cluster, which part
 * is nearest and turn its light into a step of the ramp. Painting leaves the parts unchanged, so
 * one form can be painted repeatedly. At least one part must be there first, since the bounds of
 * an empty list throw. Here y grows downwards.
 */
using static System.MathF;

namespace Assets;

/// <summary>
/// Trees, rocks, skulls, beasts: solid parts that melt into one body, lit from the upper left.
/// Each part takes a bias (lighter or darker than the rest) and a depth (what is nearer covers what is farther).
/// </summary>
public sealed class Form
{
    /// <summary>
    /// Answers for one point of the painting: light and depth of the surface there, or nothing if
    /// the solid misses it.
    /// </summary>
    private delegate (float Light, float Depth) Solid(float x, float y);

    /// <summary>
    /// The lowest possible depth loses against whatever is found, and marks pixels to leave
    /// untouched.
    /// </summary>
    private static readonly (float, float) nothing = (0, float.MinValue);
    /// <summary>
    /// Each box must enclose its whole solid: Nearest asks no part outside its box, so a tight one
    /// would cut the shape off.
    /// </summary>
    private readonly List<(float Left, float Top, float Right, float Bottom, Solid At)> parts = [];

    /// <summary>
    /// Offsets are measured in radii, which must therefore be above zero. With radii 10 and 5 the
    /// centre bulges by 5; half-way to the right edge the bulge is 5 * Sqrt(.75), about 4.3.
    /// </summary>
    public Form Ball(float x, float y, float radiusX, float radiusY, float bias = 0, float depth = 0) =>
        Add(x - radiusX, y - radiusY, x + radiusX, y + radiusY, (atX, atY) =>
        {
            float right = (atX - x) / radiusX, down = (atY - y) / radiusY, distance = right * right + down * down;
            return distance > 1 ? nothing : (Light(right, down) + bias, depth + Sqrt(1 - distance) * Min(radiusX, radiusY));
        });

    public Form Limb((float X, float Y, float Radius) from, (float X, float Y, float Radius) to, float bias = 0, float depth = 0)
    {
        // Despite its name, length is the square of the length, as the projection below needs it.
        float widest = Max(from.Radius, to.Radius), alongX = to.X - from.X, alongY = to.Y - from.Y, length = alongX * alongX + alongY * alongY;
        return Add(Min(from.X, to.X) - widest, Min(from.Y, to.Y) - widest, Max(from.X, to.X) + widest, Max(from.Y, to.Y) + widest, (atX, atY) =>
        {
            // Finds the nearest place on the axis, 0 to 1; clamping rounds the ends, and a limb
            // without length becomes a ball. From (0, 0, 4) to (10, 0, 2), the point (5, 1) gives
            // t = .5 and radius 3.
            float t = length < 1e-6f ? 0 : Math.Clamp(((atX - from.X) * alongX + (atY - from.Y) * alongY) / length, 0, 1);
            float radius = from.Radius + (to.Radius - from.Radius) * t;
            float right = (atX - from.X - alongX * t) / radius, down = (atY - from.Y - alongY * t) / radius, distance = right * right + down * down;
            return distance > 1 ? nothing : (Light(right, down) + bias, depth + Sqrt(1 - distance) * radius);
        });
    }

    /// <summary>A limb that bends through all given points.</summary>
    public Form Curve(float bias, float depth, params IReadOnlyList<(float X, float Y, float Radius)> path)
    {
        (float X, float Y, float Radius) Point(int i) => path[Math.Clamp(i, 0, path.Count - 1)];
        // Radii stay at .5 or more, so that thin tips neither vanish nor cause a division by zero.
        // A path of one point adds nothing, an empty one throws.
        var last = path[0] with { Radius = Max(.5f, path[0].Radius) };
        for (int i = 0; i < path.Count - 1; i++)
            for (int step = 1; step <= 6; step++)
            {
                float t = step / 6f;
                // Point repeats the first and last place where a neighbour is missing, so the
                // curve still reaches both ends.
                var (before, from, to, after) = (Point(i - 1), Point(i), Point(i + 1), Point(i + 2));
                // The radius goes straight from one point to the next, since the spline could
                // overshoot.
                var next = (Between(before.X, from.X, to.X, after.X, t), Between(before.Y, from.Y, to.Y, after.Y, t),
                    Max(.5f, from.Radius + (to.Radius - from.Radius) * t));
                Limb(last, next, bias, depth);
                last = next;
            }
        return this;
    }

    public Form Curve(params IReadOnlyList<(float X, float Y, float Radius)> path) => Curve(0, 0, path);

    /// <summary>Polished: shaded pixel by pixel, for metal, bone, glass and everything small.</summary>
    public Painting PaintSmooth(Painting painting, uint[] ramp, float middle = .42f, float gain = .42f) =>
        Paint(painting, ramp, null, 0, middle, gain, 0, null);

    /// <summary>
    /// Rough: one shade for each cluster of the given size. The step of the ramp is middle + gain * light + grain * chance + more,
    /// as a part of the ramp's length.
    /// </summary>
    public Painting Paint(Painting painting, uint[] ramp, float width, float height, int seed,
        float middle = .42f, float gain = .42f, float grain = .18f, Func<float, float, float>? more = null) =>
        Paint(painting, ramp, (width, height), seed, middle, gain, grain, more);

    /// <summary>Rock: shaded like rough things, but with a clean outline, since a stone has facets and no leaves.</summary>
    public Painting PaintHewn(Painting painting, uint[] ramp, float width, float height, int seed, float middle = .42f, float gain = .44f, float grain = .18f)
    {
        // Painted apart, so that Filled tells what this form covers and not what was in the
        // painting before.
        var rough = new Painting(painting.Width, painting.Height);
        Paint(rough, ramp, width, height, seed, middle, gain, grain);
        var outline = PaintSmooth(new(painting.Width, painting.Height), ramp, middle, gain);
        // The smooth version decides which pixels count, the rough one their colour. Clusters that
        // spill over the outline are dropped, and holes they leave at the edge take the smooth
        // shade.
        for (int y = 0; y < painting.Height; y++)
            for (int x = 0; x < painting.Width; x++)
                if (outline.Filled(x, y)) painting[x, y] = rough.Filled(x, y) ? rough[x, y] : outline[x, y];
        return painting;
    }

    /// <summary>
    /// The loop behind all paint methods. Without a cluster each pixel is sampled at its centre
    /// with a luck of .5, which cancels the grain.
    /// </summary>
    private Painting Paint(Painting painting, uint[] ramp, (float Width, float Height)? cluster, int seed,
        float middle, float gain, float grain, Func<float, float, float>? more)
    {
        // A pixel takes the light of its cluster's centre, which may lie some way off, so the area
        // grows by two clusters on each side.
        var (marginX, marginY) = cluster ?? (0, 0);
        int left = (int)Floor(parts.Min(part => part.Left) - 2 * marginX) - 1, right = (int)Ceiling(parts.Max(part => part.Right) + 2 * marginX) + 1;
        int top = Math.Max(0, (int)Floor(parts.Min(part => part.Top) - 2 * marginY) - 1);
        int bottom = Math.Min(painting.Height, (int)Ceiling(parts.Max(part => part.Bottom) + 2 * marginY) + 2);
        // A form at least as wide as the period visits each column once. A narrower one keeps its
        // bounds, so x can be negative or beyond the period when it reaches the painting.
        bool goesRound = painting.Period > 0 && right - left >= painting.Period;
        if (goesRound) (left, right) = (0, painting.Period);
        else if (painting.Period == 0) (left, right) = (Math.Max(0, left), Math.Min(painting.Width, right));

        for (int y = top; y < bottom; y++)
            for (int x = left; x < right; x++)
            {
                var at = cluster is { } size ? Grain.Cluster(x, y, size.Width, size.Height, painting.Period, seed) : new(x + .5f, y + .5f, .5f);
                var (light, depth) = Nearest(at.X, at.Y);
                // Looks one period to either side for parts that cross the seam: with a period of
                // 64, the pixel at 2 also finds a part at 66.
                if (goesRound)
                    foreach (int round in (ReadOnlySpan<int>)[-painting.Period, painting.Period])
                        if (Nearest(at.X + round, at.Y) is var other && other.Depth > depth) (light, depth) = other;
                if (depth == float.MinValue) continue;
                // With the default .42, .42 and .18, light .5 and luck .75 give .42 + .21 + .045 =
                // .675, which is step 5 of a ramp of 8.
                float value = middle + gain * light + (at.Luck - .5f) * grain + (more?.Invoke(at.X, at.Y) ?? 0);
                painting[x, y] = ramp.At((int)(value * ramp.Length));
            }
        return painting;
    }

    private (float Light, float Depth) Nearest(float x, float y)
    {
        (float Light, float Depth) nearest = nothing;
        // Only a greater depth replaces what was found, so of two equal parts the one added first
        // wins.
        foreach (var part in parts)
            if (x >= part.Left && x <= part.Right && y >= part.Top && y <= part.Bottom && part.At(x, y) is var found && found.Depth > nearest.Depth) nearest = found;
        return nearest;
    }

    private Form Add(float left, float top, float right, float bottom, Solid at)
    {
        parts.Add((left, top, right, bottom, at));
        return this;
    }

    /// <summary>
    /// Takes offsets in radii; the root is how far the surface faces us. Upper left (-.5, -.7)
    /// gives about .95, lower right (.5, .7) about -.53. Max keeps rounding at the rim from making
    /// the root NaN.
    /// </summary>
    private static float Light(float right, float down) => -.5f * right - .7f * down + .42f * Sqrt(Max(0, 1 - right * right - down * down));

    // Catmull-Rom: goes through b at t = 0 and through c at t = 1.
    private static float Between(float a, float b, float c, float d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
