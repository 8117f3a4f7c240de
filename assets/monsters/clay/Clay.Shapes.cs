/*
 * Turns ovals, limbs, tubes and outlines into dots on the canvas. Each shape describes itself by a
 * bounding box and a function that gives the relief at a point, or null outside; Model walks the
 * box, samples each pixel and writes or recolours its dot. What it writes also depends on the
 * state set in advance by Part, Tint, Clip, Join and Flat, so a part must be begun before any
 * shape. The light stored here is what Bake later sorts into tones.
 */
namespace Assets;

public sealed partial class Clay
{
    private const int Samples = 4;
    /// <summary>
    /// Has a length of about 1 and points to the upper right and towards us, so LightOn stays
    /// between about -1 and 1.
    /// </summary>
    private static readonly (double X, double Y, double Z) sun = (.4135, .7089, .5711);

    /// <summary>Where a surface leans to (0, 0: straight at us) and how far it stands out.</summary>
    private readonly record struct Relief(double X, double Y, double Height);

    /// <summary>Heads, bellies, joints. The angle turns against the clock.</summary>
    public Clay Oval(double x, double y, double radiusX, double radiusY, double angle = 0)
    {
        double cos = Math.Cos(angle * Math.PI / 180), sin = Math.Sin(angle * Math.PI / 180);
        // No turned oval reaches further than its larger radius, so this box fits every angle.
        double large = Math.Max(radiusX, radiusY), small = Math.Min(radiusX, radiusY);
        return Model((x - large, y - large), (x + large, y + large), (px, py) =>
        {
            double dx = px - x, dy = py - y;
            // The offset is turned into the oval's own axes and divided by its radii, so the rim
            // lies at distance 1. With radii 4 and 2 and offset (2, 0), u is .5, distance .25 and
            // the height 1.73; the lean is then turned back to the canvas.
            double u = (dx * cos + dy * sin) / radiusX, v = (-dx * sin + dy * cos) / radiusY, distance = u * u + v * v;
            return distance > 1 ? null : new Relief(u * cos - v * sin, u * sin + v * cos, Math.Sqrt(1 - distance) * small);
        });
    }

    /// <summary>A straight limb that grows thinner: arms, legs, poles.</summary>
    public Clay Limb((double X, double Y, double Radius) from, (double X, double Y, double Radius) to)
    {
        double reach = Math.Max(from.Radius, to.Radius);
        return Model((Math.Min(from.X, to.X) - reach, Math.Min(from.Y, to.Y) - reach),
            (Math.Max(from.X, to.X) + reach, Math.Max(from.Y, to.Y) + reach), (x, y) => OnLimb(x, y, from, to));
    }

    /// <summary>A smooth tube through all points: tails, necks, horns, tentacles, hair, flames.</summary>
    public Clay Tube(params (double X, double Y, double Radius)[] points)
    {
        const int steps = 8;
        var path = new List<(double X, double Y, double Radius)>();
        for (int i = 0; i + 1 < points.Length; i++)
        {
            // At both ends the missing neighbour is replaced by the end point itself. Bend gives
            // exactly from at t = 0, so the curve passes through the given points.
            var (before, from, to, after) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)]);
            for (int step = 0; step < steps; step++)
            {
                double t = step / (double)steps;
                path.Add((Bend(before.X, from.X, to.X, after.X, t), Bend(before.Y, from.Y, to.Y, after.Y, t),
                    Math.Max(.3, from.Radius + (to.Radius - from.Radius) * t)));
            }
        }
        // The steps stop short of t = 1, so the last point is added here: three points make 17
        // path points and 16 short limbs. A single point makes no limb and draws nothing.
        path.Add(points[^1] with { Radius = Math.Max(.3, points[^1].Radius) });
        // Holds is passed as a separate inside test because it can stop at the first limb hit,
        // while the relief has to compare them all.
        return Model((path.Min(p => p.X - p.Radius), path.Min(p => p.Y - p.Radius)), (path.Max(p => p.X + p.Radius), path.Max(p => p.Y + p.Radius)), Holds, (x, y) =>
        {
            // While this is null the comparison below is false, and the negation lets the first
            // hit in.
            Relief? highest = null;
            for (int i = 0; i + 1 < path.Count; i++)
                if (OnLimb(x, y, path[i], path[i + 1]) is { } relief && !(relief.Height <= highest?.Height)) highest = relief;
            return highest;
        });

        bool Holds(double x, double y)
        {
            for (int i = 0; i + 1 < path.Count; i++)
                if (OnLimb(x, y, path[i], path[i + 1]) != null) return true;
            return false;
        }
    }

    /// <summary>A smooth closed shape through 5 to 12 points: torsos, skulls, snouts. It makes the silhouettes.</summary>
    public Clay Blob(params (double X, double Y)[] points)
    {
        const int steps = 6;
        int count = points.Length;
        var edge = new List<(double X, double Y)>();
        for (int i = 0; i < count; i++)
        {
            // The indices wrap round, which closes the curve without a seam; adding count keeps
            // the first one from going negative.
            var (before, from, to, after) = (points[(i + count - 1) % count], points[i], points[(i + 1) % count], points[(i + 2) % count]);
            for (int step = 0; step < steps; step++)
            {
                double t = step / (double)steps;
                edge.Add((Bend(before.X, from.X, to.X, after.X, t), Bend(before.Y, from.Y, to.Y, after.Y, t)));
            }
        }
        // The bevel is how far from the edge the surface still curves. A blob 10 by 14 gets 5 and
        // is round to its middle.
        double width = edge.Max(p => p.X) - edge.Min(p => p.X), height = edge.Max(p => p.Y) - edge.Min(p => p.Y);
        return Outline(edge, Math.Max(2, Math.Min(width, height) / 2));
    }

    /// <summary>A shape with hard corners: armour, hats, crystals, rags, spikes.</summary>
    public Clay Polygon(params (double X, double Y)[] points) => Outline(points, 4);

    /// <summary>
    /// The corners decide what is inside; the denser edge points only serve the relief, which needs
    /// them close together to lean smoothly.
    /// </summary>
    private Clay Outline(IReadOnlyList<(double X, double Y)> corners, double bevel)
    {
        var edge = new List<(double X, double Y)>();
        for (int i = 0; i < corners.Count; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Count]);
            // Points lie about .7 apart: a side of length 5 gets 7 steps. Very short sides still
            // get one.
            int steps = Math.Max(1, (int)(Math.Sqrt(Square(to.X - from.X) + Square(to.Y - from.Y)) / .7));
            for (int step = 0; step < steps; step++)
                edge.Add((from.X + (to.X - from.X) * step / steps, from.Y + (to.Y - from.Y) * step / steps));
        }
        return Model((corners.Min(p => p.X), corners.Min(p => p.Y)), (corners.Max(p => p.X), corners.Max(p => p.Y)), (x, y) => Drawing.Inside(corners, x, y), (x, y) =>
        {
            double leanX = 0, leanY = 0, nearest = double.MaxValue;
            foreach (var point in edge)
            {
                // The .05 keeps the distance above zero for a point right on the edge, where the
                // weight would be infinite.
                double dx = point.X - x, dy = point.Y - y, square = dx * dx + dy * dy + .05, distance = Math.Sqrt(square);
                nearest = Math.Min(nearest, distance);
                // One over the fifth power of the distance: a point twice as far pulls 32 times
                // less, so the surface leans to the nearest edge.
                double weight = 1 / (square * square * distance);
                leanX += dx * weight;
                leanY += dy * weight;
            }
            // With bevel 4 and the edge 2 away, tilt is .5 and the height 3.46; from 4 inwards the
            // surface is flat. The 1e-9 avoids dividing by zero where the pulls cancel out.
            double length = Math.Sqrt(leanX * leanX + leanY * leanY) + 1e-9, tilt = Math.Clamp(1 - nearest / bevel, 0, 1);
            return new Relief(leanX / length * tilt, leanY / length * tilt, Math.Sqrt(1 - tilt * tilt) * bevel);
        });
    }

    private Clay Model((double X, double Y) least, (double X, double Y) most, Func<double, double, Relief?> surface) =>
        Model(least, most, (x, y) => surface(x, y) != null, surface);

    /// <summary>Puts a shape onto the canvas: a pixel belongs to it when half of its samples lie inside.</summary>
    private Clay Model((double X, double Y) least, (double X, double Y) most, Func<double, double, bool> inside, Func<double, double, Relief?> surface)
    {
        if (part is not { } current) throw new InvalidOperationException("start a part before its shapes");
        // The box gets a pixel of margin and is cut to the canvas, so shapes beyond its border
        // lose those pixels without an error.
        int left = Math.Max(0, (int)Math.Floor(least.X + CentreX) - 1), right = Math.Min(Width - 1, (int)Math.Ceiling(most.X + CentreX) + 1);
        int top = Math.Max(0, (int)Math.Floor(GroundY - most.Y) - 1), bottom = Math.Min(Height - 1, (int)Math.Ceiling(GroundY - least.Y) + 1);
        for (int row = top; row <= bottom; row++)
            for (int column = left; column <= right; column++)
            {
                // The pixel's centre, with y turned upwards: column 64 and row 107 give (.5, .5).
                double x = column - CentreX + .5, y = GroundY - row - .5;
                // The relief is taken at the middle of the covered samples, since the centre of an
                // edge pixel may lie outside the shape.
                if (!window.Shows(x, y) || Middle(inside, x, y) is not { } middle || surface(middle.X, middle.Y) is not { } relief) continue;
                ref var dot = ref dots[row * Width + column];
                if (tinting != Tinting.Off)
                {
                    // Tinting changes only material and light of dots already there, and adds
                    // lighter to the light they have. It never fills empty ground or hand-set
                    // pixels.
                    bool reached = tinting == Tinting.Everything ? dot.Part != null : dot.Part == current;
                    if (!reached || dot.Fixed != 0) continue;
                    dot.Material = material;
                    dot.Light += lighter;
                    continue;
                }
                // Within one part the higher surface wins, so its shapes merge; at equal height
                // the later one does. Dots of other parts are replaced whatever their height.
                if (dot.Part == current && dot.Height > relief.Height) continue;
                // An even light replaces lighter too. Without Join the radius is 0 and no dot
                // melts.
                dot = new()
                {
                    Part = current,
                    Material = material,
                    Light = evenLight ?? LightOn(relief) + lighter,
                    Height = relief.Height,
                    Melted = Square(x - joint.X) + Square(y - joint.Y) < Square(joint.Radius),
                };
            }
        return this;
    }

    /// <summary>The middle of that part of a pixel which lies inside, if it is at least half.</summary>
    private static (double X, double Y)? Middle(Func<double, double, bool> inside, double x, double y)
    {
        const double near = .5 / Samples;
        // A shortcut for the many pixels outside: if none of the four innermost samples is hit,
        // the pixel is dropped without counting the rest.
        if (!inside(x - near, y - near) && !inside(x + near, y + near) && !inside(x - near, y + near) && !inside(x + near, y - near)) return null;

        int hits = 0;
        double sumX = 0, sumY = 0;
        for (int across = 0; across < Samples; across++)
            for (int down = 0; down < Samples; down++)
            {
                double atX = x - .5 + (across + .5) / Samples, atY = y - .5 + (down + .5) / Samples;
                if (!inside(atX, atY)) continue;
                hits++;
                sumX += atX;
                sumY += atY;
            }
        // 8 of the 16 hits are enough, 7 are not. If just the left half is inside, the middle lies
        // .25 left of the centre.
        return hits * 2 < Samples * Samples ? null : (sumX / hits, sumY / hits);
    }

    /// <summary>
    /// The third part of the direction follows from the lean, as all three have length 1. Leaning
    /// nowhere gives .5711, the base tone; leaning fully left gives -.4135, the darkest.
    /// </summary>
    private static double LightOn(Relief relief) =>
        relief.X * sun.X + relief.Y * sun.Y + Math.Sqrt(Math.Max(0, 1 - relief.X * relief.X - relief.Y * relief.Y)) * sun.Z;

    private static Relief? OnLimb(double x, double y, (double X, double Y, double Radius) from, (double X, double Y, double Radius) to)
    {
        double dx = to.X - from.X, dy = to.Y - from.Y, length = dx * dx + dy * dy;
        // length is squared here. Clamping gives round ends, and a limb without length becomes a
        // circle. From (0, 0, 2) to (10, 0, 1), the point (5, 1) lies at .5 with radius 1.5.
        double along = length < 1e-6 ? 0 : Math.Clamp(((x - from.X) * dx + (y - from.Y) * dy) / length, 0, 1);
        double radius = from.Radius + (to.Radius - from.Radius) * along;
        double leanX = (x - from.X - dx * along) / radius, leanY = (y - from.Y - dy * along) / radius, distance = leanX * leanX + leanY * leanY;
        return distance > 1 ? null : new Relief(leanX, leanY, Math.Sqrt(1 - distance) * radius);
    }

    /// <summary>The smooth curve from b to c, given the points before and after them.</summary>
    private static double Bend(double a, double b, double c, double d, double t) =>
        .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    private static double Square(double value) => value * value;
}
