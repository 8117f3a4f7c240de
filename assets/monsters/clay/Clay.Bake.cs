/*
 * Turns the modelled dots into a cropped picture. Light becomes tones, stray tones are smoothed,
 * tones become colours through Ramps, and then lines between parts and an outline are drawn before
 * the empty margin is cut off. The steps read the dots but leave them unchanged, passing tones and
 * colours along in arrays of the same layout, where colour 0 means empty.
 */
using Engine;

namespace Assets;

public sealed partial class Clay
{
    /// <summary>
    /// Steps in the flat dot array: 1 is a column, Width a row. The order matters, because the line
    /// and outline loops stop at the first match; an outline pixel asks the dot below it first.
    /// </summary>
    private static readonly int[] neighbours = [-1, 1, -Width, Width], outlineSources = [Width, -1, 1, -Width];

    /// <summary>The finished picture, cut to its size.</summary>
    public Sculpture Bake()
    {
        int[] tones = Tidy(Tidy(Shade()));
        var colours = new uint[dots.Length];
        for (int i = 0; i < dots.Length; i++)
            if (dots[i].Part != null) colours[i] = dots[i].Fixed != 0 ? dots[i].Fixed : Ramps.Of(dots[i].Material)[tones[i]];
        DrawInnerLines(colours);
        return Crop(DrawOutline(colours));
    }

    /// <summary>Light to tones; a part directly above casts one pixel of shadow.</summary>
    private int[] Shade()
    {
        var tones = new int[dots.Length];
        for (int i = Width; i < dots.Length; i++)
        {
            if (!IsShaped(i)) continue;
            // Tone 0 is not given here, as it belongs to the lines. A light of .6 gives 3, the
            // base colour.
            int tone = dots[i].Light switch { < -.05 => 1, < .42 => 2, < .86 => 3, < .975 => 4, _ => 5 };
            // The shadow lowers 3 to 2, but tone 1 stays, or it would turn into line colour.
            tones[i] = tone > 1 && CoversWithLine(i - Width, dots[i]) ? tone - 1 : tone;
        }
        return tones;
    }

    /// <summary>A pixel alone among other tones takes theirs: lone pixels are what makes computed pictures look noisy.</summary>
    private int[] Tidy(int[] tones)
    {
        // Changes go into a copy, so the result does not depend on the scan order; the second pass
        // in Bake then sees the first one's result.
        int[] tidy = [.. tones];
        for (int i = Width; i < dots.Length - Width; i++)
        {
            // Highlights may stand alone.
            if (!IsShaped(i) || tones[i] == 5) continue;
            int same = 0, others = 0, other = 0;
            foreach (int step in neighbours)
            {
                if (dots[i + step].Part != dots[i].Part) continue;
                if (tones[i + step] == tones[i]) same++;
                else (others, other) = (others + 1, tones[i + step]);
            }
            // The last differing neighbour wins. A 3 with 2 at left, right and above but 4 below
            // becomes 4; with a single differing neighbour it stays 3.
            if (same == 0 && others >= 2) tidy[i] = other;
        }
        return tidy;
    }

    private void DrawInnerLines(uint[] colours)
    {
        for (int i = Width; i < dots.Length - Width; i++)
        {
            var dot = dots[i];
            // Hand-set pixels without a line, such as faces, are not darkened by a part that
            // covers their neighbours.
            if (dot.Part == null || (dot.Fixed != 0 && !dot.Part.Lined)) continue;
            foreach (int step in neighbours)
            {
                if (!CoversWithLine(i + step, dot)) continue;
                // The line lies on the covered part and in its material, so the covering part
                // keeps its full width.
                colours[i] = Ramps.Of(dot.Material)[dots[i + step].Part!.Soft ? 1 : 0];
                break;
            }
        }
    }

    /// <summary>One dark pixel around everything, tinted by what it surrounds.</summary>
    private uint[] DrawOutline(uint[] colours)
    {
        uint[] outlined = [.. colours];
        for (int i = Width; i < dots.Length - Width; i++)
        {
            if (dots[i].Part != null) continue;
            foreach (int step in outlineSources)
            {
                // Fails for empty dots as well as for glowing parts.
                if (dots[i + step].Part is not { Glowing: false }) continue;
                outlined[i] = Ramps.Of(dots[i + step].Material)[0];
                break;
            }
        }
        return outlined;
    }

    private Sculpture Crop(uint[] colours)
    {
        // The bounds start inside out, so the first coloured pixel sets them all.
        int left = Width, right = 0, top = Height, bottom = 0;
        for (int i = 0; i < colours.Length; i++)
        {
            if (colours[i] == 0) continue;
            (left, right) = (Math.Min(left, i % Width), Math.Max(right, i % Width));
            (top, bottom) = (Math.Min(top, i / Width), Math.Max(bottom, i / Width));
        }
        var picture = new Picture(right - left + 1, bottom - top + 1);
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
                picture[x, y] = colours[(top + y) * Width + left + x];
        // Ground is counted in rows from the picture's top. A picture 60 high with Hovers 6 gives
        // 65, below its last row.
        double feet = Hovers > 0 ? picture.Height - 1 + Hovers : GroundY - top;
        return new(picture, (CentreX - left, feet), FindBreathRow(top, picture.Height))
        {
            Materials = [.. dots.Where(dot => dot.Part != null && dot.Fixed == 0).CountBy(dot => dot.Material).OrderByDescending(count => count.Value).Select(count => count.Key)],
        };
    }

    /// <summary>The row that vanishes when the body sinks: about a third above the feet, where it spoils no face.</summary>
    private int FindBreathRow(int top, int height)
    {
        int usual = height * 2 / 3;
        // For a height of 60 the rows 27 to 50 compete. The fewest face pixels win, then the
        // nearest to 40. The height must be at least 3, or there is no row to pick.
        return Enumerable.Range(height * 45 / 100, height * 4 / 10)
            .OrderBy(row => dots.Skip((top + row) * Width).Take(Width).Count(dot => dot.Fixed != 0 && dot.Part is { Lined: false }))
            .ThenBy(row => Math.Abs(row - usual))
            .First();
    }

    private bool IsShaped(int i) => dots[i].Part != null && dots[i].Fixed == 0;

    /// <summary>
    /// Melted is read from the covering dot, so inside a joint there is neither line nor shadow.
    /// The dot below must have a part.
    /// </summary>
    private bool CoversWithLine(int i, Dot below) =>
        dots[i].Part is { Lined: true } cover && cover.Order > below.Part!.Order && !dots[i].Melted;
}
