/*
 * Draws projectiles, impacts and other attack effects pixel by pixel. All lists them: single
 * pictures get a function of their own, while animations go through Effects.Frames, which gets a
 * number of frames and a function from frame to picture. Some of these turn the frame into a time
 * from 0 to just below 1, others use it to look up a table, so the counts in the list and the
 * tables in the methods have to agree. No drawing keeps state, and each frame is computed from its
 * number alone.
 */
using Engine;

namespace Assets;

/// <summary>
/// What blows and some traits send at their foes. Everything that flies looks to the left. The game moves it along the feet of the monsters, or
/// below: pivots lift it.
/// </summary>
public sealed class AttackArt : IArtSource
{
    private static readonly uint[] rose = Palette.Rose, steel = Palette.Steel;

    public string Texture => "main";

    /// <summary>
    /// Pivots follow the size of the pictures: a rock is 20 + 2 * kind wide, and its pivot lies at
    /// 10 + kind. The first five frames of underlick_end repeat underlick; the next five hold the
    /// last rise and let the tongue sink by 1 to 5 steps.
    /// </summary>
    public IEnumerable<Art> All() =>
    [
        .. Effects.Frames("hit_spark", 4, null, HitSpark),
        new(Shelves.World, "bolt_warrior", () => Bolt(Palette.Steel)),
        new(Shelves.World, "bolt_mage", () => Bolt(Palette.Violet)),
        new(Shelves.World, "sonic_boom", () => Waves(20, 40, 2, Palette.Blue)) { Pivot = (10, 38) },
        new(Shelves.World, "wall_of_sound", () => Waves(30, 64, 3, Palette.Violet)) { Pivot = (15, 42) },
        new(Shelves.World, "spectre", Spectre) { Pivot = (19, 28) },
        new(Shelves.World, "laser_beam", Beam) { Pivot = (1, 0.5f) },
        new(Shelves.World, "concussion", Shock) { Pivot = (12, 30) },
        .. Effects.Frames("concussion_impact", 7, (20, 43), frame => Burst(frame / 7f)),
        .. Enumerable.Range(0, 3).Select(kind => new Art(Shelves.World, $"rock_{kind}", () => Rock(kind)) { Pivot = (10 + kind, 38 + kind) }),
        .. Effects.Frames("rockfall_impact", 8, (24, 40), frame => Dust(frame / 8f)),
        .. Effects.Frames("underlick", 5, (20, 60), frame => Tongue(frame, 0)),
        .. Effects.Frames("underlick_end", 10, (20, 60), frame => Tongue(Math.Min(frame, 4), Math.Max(0, frame - 4))),
        new(Shelves.World, "bubble_large", () => Bubble(11)),
        new(Shelves.World, "bubble_small", () => Bubble(6)),
    ];

    /// <summary>Four long rays and four short ones, which leave the middle and go out.</summary>
    private static Picture HitSpark(int frame)
    {
        var spark = new Picture(25, 25);
        // The stretch of each ray that is drawn, by frame: it grows from the middle, then its
        // inner end follows.
        int from = ((int[])[0, 0, 5, 9])[frame], to = ((int[])[4, 9, 11, 12])[frame];
        for (int ray = 0; ray < 8; ray++)
        {
            var (down, right) = MathF.SinCos(ray / 8f * MathF.Tau + 0.25f);
            // Short rays reach 0.65 of the long ones. In the last frame that is 7.8, less than the
            // start at 9, so only the four long rays remain.
            float end = ray % 2 == 0 ? to : to * 0.65f;
            for (float way = from; way <= end; way += 0.5f)
            {
                int thick = way < end * 0.5f && frame < 3 ? 2 : 1;
                spark.Fill((int)MathF.Round(12 + right * way), (int)MathF.Round(12 + down * way), thick, thick, way < end * 0.6f ? Palette.Text : Palette.Gold[3]);
            }
        }
        return frame < 3 ? spark.Ringed(Palette.Gold[1]) : spark;
    }

    /// <summary>A bright head with a tail.</summary>
    private static Picture Bolt(uint[] ramp)
    {
        var bolt = new Picture(19, 9);
        // Two lines of tail: a straight one in row 4 and one that jumps between rows 3 and 5. The
        // head is painted afterwards, over their start.
        for (int x = 1; x < 8; x++) bolt[x + 9, 4] = bolt[x + 7, x % 2 == 0 ? 3 : 5] = ramp[3];
        bolt.Ball(5, 4.5f, 3.6f, 3.6f, [ramp[2], ramp[3], ramp[4], Palette.Text]);
        return bolt.Ringed(ramp[0]);
    }

    /// <summary>Bows of sound, the first one the strongest.</summary>
    private static Picture Waves(int width, int height, int bows, uint[] ramp)
    {
        var waves = new Picture(width, height);
        for (int bow = 0; bow < bows; bow++)
            for (int y = 0; y < height; y++)
            {
                // Runs from -1 to 1 along a bow, each bow being 22 percent shorter than the one
                // before. Rows outside are skipped, since the root below would be no number there.
                float half = (height / 2f - 1) * (1 - bow * 0.22f), up = (y + 0.5f - height / 2f) / half;
                if (MathF.Abs(up) >= 1) continue;
                float bend = 1 - MathF.Sqrt(1 - up * up), thickest = 5 - bow;
                int x = bow * 9 + (int)MathF.Round(8 * bend);
                // Outer edge less inner edge. Both edges meet at 8 towards the ends, so a bow
                // thins from 5 pixels in its middle, or 4 for the second, to the minimum of 1.
                // Bows are 9 apart, which two fit into a width of 20 and three into 30.
                int thick = Math.Max(1, bow * 9 + (int)MathF.Round(thickest + (8 - thickest) * bend) - x);
                waves.Row(x + 1, y, thick, ramp[3]);
                waves.Row(x + 1, y, thick / 2, ramp[4]);
                if (thick > 3) waves.Dot(x + thick, y, ramp[2]);
            }
        return waves.Ringed(ramp[0]);
    }

    private static Picture Spectre()
    {
        uint[] mist = [Palette.Violet[3], Palette.Violet[4], Palette.Ink[7], Palette.Ink[7]];
        var ghost = new Picture(38, 26);
        // From the tip of the tail to the front, so that each larger ball covers the smaller one
        // behind it. Head, hands and face come last.
        for (int i = 9; i >= 0; i--) ghost.Ball(14 + i * 2.4f, 12 + MathF.Sin(i * 0.7f) * 2.5f, 8 - i * 0.72f, 8 - i * 0.75f, mist);
        ghost.Ball(9, 11, 8.5f, 9, mist);
        ghost.Ball(5, 18, 3, 2.4f, mist);
        ghost.Ball(14, 20, 3, 2.4f, mist);
        ghost.Grid(3, 7, "kk...kk/kkk.kkk/.kk..kk/......./..kkk../..kkk../...k...");
        return ghost.Ringed(Palette.Violet[0]);
    }

    /// <summary>One pixel that the game stretches from the caster to the target.</summary>
    private static Picture Beam()
    {
        var beam = new Picture(1, 1);
        beam[0, 0] = Palette.Red[3];
        return beam;
    }

    private static Picture Shock()
    {
        var shock = new Picture(24, 14);
        // Odd rows are three pixels shorter, which frays the tail: row 6 is 13 long, row 7 only
        // 10. The ball then covers its left end.
        for (int y = 2; y < 12; y++) shock.Row(8, y, 14 - Math.Abs(y * 2 - 13) - y % 2 * 3, Palette.Gold[y is > 4 and < 9 ? 4 : 3]);
        shock.Ball(7, 7, 6.5f, 6.5f, [Palette.Ink[1], Palette.Steel[0], Palette.Steel[1], Palette.Steel[2]]);
        shock.Fill(3, 3, 2, 2, Palette.Steel[4]);
        return shock.Outlined();
    }

    /// <summary>A jagged flash that grows, breaks open from its middle and leaves sparks.</summary>
    private static Picture Burst(float time)
    {
        var burst = new Picture(40, 40);
        // The reach stays below the half width of 20 while time is below 1. The hole starts at a
        // quarter of the time and grows faster than the flash: at 2/7 it is about 0.3 of the
        // reach, at 6/7 all of it, so the last frame shows sparks only.
        float reach = 9 + 11 * MathF.Sqrt(time), hollow = time < 0.25f ? 0 : reach * MathF.Min(1, (time - 0.1f) * 1.6f);
        for (int y = 0; y < 40; y++)
            for (int x = 0; x < 40; x++)
            {
                float right = x + 0.5f - 20, down = y + 0.5f - 20, distance = MathF.Sqrt(right * right + down * down);
                // Eight points around the circle. The edge lies at the full reach on a point and
                // at 0.52 of it between two; adding 1 to the turn keeps the remainder positive.
                float spike = MathF.Abs((MathF.Atan2(down, right) / MathF.Tau + 1) * 8 % 1 - 0.5f) * 2, edge = reach * (0.52f + 0.48f * spike * spike);
                if (distance < edge && distance >= hollow) burst[x, y] = distance < edge * 0.6f ? Palette.Text : Palette.Gold[distance < edge * 0.8f ? 4 : distance < edge - 1.2f ? 3 : 2];
            }
        for (int i = 0; i < 8 && time > 0.4f; i++)
        {
            // The half step puts the sparks in the gaps between the points.
            var (down, right) = MathF.SinCos((i + 0.5f) / 8 * MathF.Tau);
            burst.Spark(20 + right * reach * 0.85f, 20 + down * reach * 0.85f, time < 0.8f ? 2 : 1, Palette.Gold);
        }
        return burst;
    }

    private static Picture Rock(int kind)
    {
        int size = 20 + kind * 2;
        var rock = new Picture(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float right = (x + 0.5f) / size * 2 - 1, down = (y + 0.5f) / size * 2 - 1;
                // Cuts the circle into seven sectors, turned a little for each kind. Each sector
                // has one edge and one light, which makes the rock look hewn.
                int facet = (int)((MathF.Atan2(down, right) / MathF.Tau + 1) * 7 + kind * 0.4f) % 7;
                float edge = 0.78f + 0.2f * Grain.Chance(facet, kind, 4), distance = MathF.Sqrt(right * right + down * down);
                if (distance > edge) continue;
                // The core is an even, fairly light face. Around it the light depends on where the
                // middle of the facet points: straight up gives 0.7 and a shade near 3.6, straight
                // down -0.7 and about 0.6.
                float angle = (facet + 0.5f - kind * 0.4f) / 7 * MathF.Tau, light = distance < edge * 0.45f ? 0.25f : -0.5f * MathF.Cos(angle) - 0.7f * MathF.Sin(angle);
                rock[x, y] = steel.At(2.1f + light * 2.2f);
            }
        return rock.Outlined();
    }

    /// <summary>Clouds roll to both sides while chips of stone fly.</summary>
    private static Picture Dust(float time)
    {
        var dust = new Picture(48, 26);
        // Fast at first, then slower: half the time already gives three quarters of the spread.
        float spread = 1 - (1 - time) * (1 - time);
        for (int i = 0; i < 9; i++)
        {
            // Steps of five modulo nine visit each of the nine places from -1 to 1 once, but out
            // of order, so neighbours do not simply overlap from left to right. The radius is full
            // from time 0.15 on and shrinks with the root.
            float side = (i * 5 % 9 - 4) / 4f, radius = (3.6f + 2.6f * Grain.Chance(i, 3, 7)) * MathF.Min(1, 0.7f + time * 2) * MathF.Sqrt(1 - time);
            float up = radius * 0.7f + (1 - MathF.Abs(side)) * 8 * spread * Grain.Chance(i, 5, 7);
            if (radius > 1) dust.Ball(24 + side * (7 + 11 * spread), 24 - up, radius, radius * 0.85f, Palette.Cream, 0.08f);
        }
        for (int i = 0; i < 6; i++)
        {
            // A throw that is highest at time 0.45 and back at its start at 0.9; chips that would
            // be lower than that are left out.
            float side = i - 2.5f, up = (52 + i * 7 % 5 * 6) * time * (0.9f - time);
            if (up < 0) continue;
            var (x, y) = ((int)(24 + side * (3 + 5 * time)), (int)(20 - up));
            dust.Fill(x, y, 3 - i % 2, 3 - i % 2, steel[1]);
            dust.Fill(x, y, 2 - i % 2, 1, steel[3]);
        }
        return dust;
    }

    /// <summary>A mouth opens in the ground; its tongue winds up, licks once and slips back.</summary>
    private static Picture Tongue(int rise, int fall)
    {
        // Length by stage of the rise, less 8 for each step of the fall. After five steps 38 has
        // become -2, the loop does not run and only the mouth remains.
        float length = ((float[])[4, 18, 31, 41, 38])[rise] - fall * 8;
        var tongue = new Picture(38, 50);
        tongue.Ball(19, 45, 14, 4.4f, [Palette.Red[0]]);
        for (int up = 0; up < length; up++)
        {
            // Measured against the greatest length, 41, not the present one, so the tongue keeps
            // its thickness while it grows. The second term rounds the tip.
            float along = up / 41f, half = MathF.Max(1, MathF.Min(6.5f - along * 3.5f, (length - up) * 0.8f));
            // The last factor holds the root still at the mouth and lets the sway set in over the
            // first third.
            float x = 19 + MathF.Sin(along * 6.5f + rise * 0.5f + fall * 0.6f) * (3 + 8 * along) * MathF.Min(1, along * 3);
            int left = (int)MathF.Round(x - half), width = (int)MathF.Round(half * 2);
            tongue.Row(left, 45 - up, width, rose[2]);
            tongue.Row(left, 45 - up, width / 3, rose[3]);
            tongue.Row(left + width - Math.Max(1, width / 4), 45 - up, Math.Max(1, width / 4), rose[1]);
        }
        // The front lip goes over the root, so the tongue seems to come out of the hole.
        tongue.Grid(6, 45, "X.X......................X/XXXX....................XX/.XXXXX..X..XX.X.X..XXXXX./...XXXXXXXXXXXXXXXXXXXX...");
        return tongue.Outlined();
    }

    private static Picture Bubble(int size)
    {
        var blue = Palette.Blue;
        var bubble = new Picture(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float right = x + 0.5f - size / 2f, down = y + 0.5f - size / 2f, distance = MathF.Sqrt(right * right + down * down);
                // Only a rim of 1.2 pixels is drawn and the inside stays empty, so what is behind
                // shows through. The upper left half is the lighter one.
                if (distance < size / 2f && distance > size / 2f - 1.2f) bubble[x, y] = blue[right + down < 0 ? 4 : 3];
            }
        // The glint scales with the bubble: three pixels at (2, 3) for size 11, two at (1, 1) for
        // size 6.
        bubble.Fill(size / 4, size / 4 + size / 8, size / 5 + 1, 1, Palette.Text);
        return bubble;
    }
}
