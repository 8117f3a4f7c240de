/*
 * Draws the wooden interface frame once for each biome, from the colour table at the top. All
 * crosses the table's rows with the drawing methods, puts the biome into each name and adds one
 * golden well that belongs to no biome. The methods lay flat shapes first and then grain, edges
 * and rivets over them, so their strokes can't be reordered freely. Grain supplies the irregular
 * wood, grass and leaves from fixed seeds.
 */
using Engine;

namespace Assets;

/// <summary>Everything made of the frame's wood, which changes with the biome: panels, wells, the planks behind them, the plant on top.</summary>
public sealed class FrameArt : IArtSource
{
    /// <summary>
    /// Wood is read up to index 4 and Leaves up to 2; Green[1..4] gives just three shades, since
    /// the end of a range is left out. An empty Grass gives a blank overhang, but the entry is
    /// still listed.
    /// </summary>
    private static readonly (string Biome, uint[] Wood, uint[] Leaves, uint[] Grass)[] biomes =
    [
        ("forest",     Palette.Wood,                                             Palette.Green[1..4],                     ForestColours.Forest.Grass),
        ("city",       Palette.Ramp("1f2440 36416a 54668f 7d93b1 aabfc9 dde6d6"), Palette.Ramp("7a3547 b1503f dd8242"), []),
        ("swamp",      Palette.Ramp("1b2b2f 2d4a42 4d6e4c 7d9355 b1b869 e2db93"), Palette.Ramp("2c5450 4a7a4c 7f9f49"), SwampColours.Land.Grass),
        ("underworld", Palette.Ramp("1e1420 3a2030 63303c 97463f ce7446 f6b365"), Palette.Ramp("4a2547 73304b a8434a"), []),
    ];

    private static readonly uint[] ink = Palette.Ink;

    public string Texture => "main";

    public IEnumerable<Art> All() => biomes.SelectMany(biome => (Art[])
    [
        new(Shelves.Gui, "panel_" + biome.Biome, () => Panel(biome.Wood)) { Border = 12, Tiled = true },
        new(Shelves.Gui, "well_" + biome.Biome, () => Well(biome.Wood)) { Border = 4 },
        new(Shelves.Gui, "planks_" + biome.Biome, () => Planks(biome.Wood)) { Tiled = true },
        new(Shelves.Gui, "beam_" + biome.Biome, () => Beam(biome.Wood)) { Tiled = true },
        new(Shelves.Gui, "overhang_" + biome.Biome, () => Overhang(biome.Grass)),
        new(Shelves.Gui, "plant_left_" + biome.Biome, () => Plant(biome.Leaves)),
        new(Shelves.Gui, "plant_right_" + biome.Biome, () => Plant(biome.Leaves, seed: 11).Mirrored()),
    ]).Append(new(Shelves.Gui, "well_gold", () => Well([Palette.Gold[0], .. Palette.Gold])) { Border = 4 });

    /// <summary>Rails and posts repeat after 68 pixels, so that the grain is never stretched.</summary>
    private static Picture Panel(uint[] wood)
    {
        // The 12 at each end matches the Border given in All, and the 68 between them is also the
        // period of the grain, so the two have to change together.
        const int period = 68, size = 12 + period + 12;
        var panel = new Picture(size, size);
        panel.Stepped(0, 0, size, size, ink[0], 3, 1, 1);
        panel.Stepped(1, 1, size - 2, size - 2, wood[2], 2, 1);
        for (int y = 1; y < size - 1; y++)
            for (int x = 1; x < size - 1; x++)
            {
                // Only plain wood takes grain. The test spares the dark outline and the empty
                // corners, so the base must be laid in wood[2] first.
                if (panel[x, y] != wood[2]) continue;
                bool rail = y < 6 || y > size - 7;
                // Swapping x and y for the posts turns the long, thin clusters upright, so the
                // grain follows the wood on all four sides.
                float grain = rail ? Grain.Cluster(x, y, 17, 1.6f, period, 7).Luck : Grain.Cluster(y, x, 17, 1.6f, period, 8).Luck;
                panel[x, y] = wood[grain < 0.22f ? 1 : grain > 0.8f ? 3 : 2];
            }
        panel.Row(3, 1, size - 6, wood[4]);
        panel.Column(1, 3, size - 6, wood[3]);
        panel.Row(3, size - 2, size - 6, wood[0]);
        panel.Row(2, size - 3, size - 4, wood[1]);
        panel.Column(size - 2, 3, size - 6, wood[1]);
        // The recess is laid after the grain and hides it in the middle of the panel.
        panel.Stepped(5, 5, size - 10, size - 10, wood[0], 1);
        panel.Stepped(6, 6, size - 12, size - 12, ink[0], 1);
        panel.Fill(7, 7, size - 14, size - 14, ink[2]);
        panel.Row(7, 7, size - 14, ink[1]);
        // Row size - 6 is the recess's dark last row; lightening it afterwards gives the lower
        // rail a lit upper edge.
        panel.Row(6, size - 6, size - 12, wood[3]);
        // Rivets are 7 wide and so stay within the 12 pixels of each corner, clear of the stretch
        // that repeats.
        foreach (int x in (int[])[0, size - 7])
            foreach (int y in (int[])[0, size - 7]) Rivet(panel, x, y);
        return panel;
    }

    private static void Rivet(Picture panel, int x, int y)
    {
        panel.Stepped(x, y, 7, 7, ink[0], 1);
        panel.Grid(x + 1, y + 1, ".444./32221/32321/32221/.111.", Palette.Gold);
    }

    /// <summary>
    /// Uses rim[1] to rim[3]. The golden well passes its first shade twice, which moves the ramp by
    /// one, so rim[2] is Gold[1] and the rim turns out a step darker.
    /// </summary>
    private static Picture Well(uint[] rim)
    {
        const int size = 12;
        var well = new Picture(size, size);
        well.Stepped(0, 0, size, size, ink[0], 2, 1);
        well.Stepped(1, 1, size - 2, size - 2, rim[2], 1);
        well.Row(2, 1, size - 4, rim[3]);
        well.Row(2, size - 2, size - 4, rim[1]);
        well.Stepped(2, 2, size - 4, size - 4, ink[0], 1);
        well.Fill(3, 3, size - 6, size - 6, ink[2]);
        well.Row(3, 3, size - 6, ink[1]);
        well.Column(3, 3, size - 6, ink[1]);
        return well;
    }

    /// <summary>Nearly silent: what lies on it matters.</summary>
    private static Picture Planks(uint[] wood)
    {
        const int width = 134, plank = 15, planks = 6;
        uint plain = Palette.Mix(wood[0], ink[1], 0.35f), light = Palette.Mix(wood[1], ink[1], 0.55f), dark = Palette.Mix(wood[0], ink[0], 0.6f);
        var picture = new Picture(width, plank * planks);
        for (int y = 0; y < picture.Height; y++)
        {
            // Each plank gets a single joint, at a column drawn from its row number.
            int row = y / plank, joint = (int)(Grain.Chance(row, 1, 9) * width);
            for (int x = 0; x < width; x++)
            {
                float grain = Grain.Cluster(x, y, 21, 1.7f, width, 61 + row).Luck;
                // The order of the tests matters: seams and joints win over the light upper edge,
                // and that wins over the grain. Seeding the grain with 61 + row gives each plank
                // its own.
                picture[x, y] = y % plank == 0 || x == joint ? ink[0] : y % plank == 1 || grain > 0.8f ? light : grain < 0.24f ? dark : plain;
            }
        }
        return picture;
    }

    /// <summary>The rail that carries the map strip.</summary>
    private static Picture Beam(uint[] wood)
    {
        const int width = 95, height = 22;
        var beam = new Picture(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                float grain = Grain.Cluster(x, y, 19, 1.7f, width, 15).Luck;
                beam[x, y] = y switch
                {
                    0 or height - 1 => ink[0],
                    1 => wood[4],
                    height - 2 => wood[0],
                    _ => wood[grain < 0.24f ? 1 : grain > 0.82f ? 3 : 2],
                };
            }
        return beam;
    }

    /// <summary>Grass of the world that hangs over the rail, so that the world doesn't end in a straight cut.</summary>
    private static Picture Overhang(uint[] ramp)
    {
        const int width = 270;
        var grass = new Picture(width, 7);
        if (ramp.Length == 0) return grass; // pavement and rock end at the edge
        for (int x = 0; x < width; x++)
        {
            // Halving x as a whole number gives neighbouring columns in pairs the same chance, so
            // blades are mostly two wide. With both values between 0 and 1 the length ends between
            // -1 and 4, and anything below 1 leaves a gap.
            int length = (int)(Grain.Smooth(x / 5f, 0, width / 5, 66) * 3.2f + Grain.Chance(x / 2, 0, 67) * 2.6f) - 1;
            if (length <= 0) continue;
            grass.Column(x, 0, length, ramp[1]);
            grass.Dot(x, length - 1, ramp[0]);
            grass.Dot(x, length, ink[0]);
        }
        return grass;
    }

    /// <summary>
    /// Each digit is an index into the three leaf colours. Each row must be 3 characters long, the
    /// width Plant gives a leaf.
    /// </summary>
    private static readonly string[] leaves = [".22/211/110/.0.", "22./112/011/.0.", ".2./210/.0."];

    /// <summary>Creeps from the panel's corner and thins out to nothing. Its first rows hang over the frame's upper edge.</summary>
    private static Picture Plant(uint[] ramp, int seed = 5)
    {
        const int width = 66;
        var plant = new Picture(width, 11);
        // The last leaf starts at column 60, may shift by 1 and is 5 wide with its outline, so it
        // ends exactly at column 65, the picture's last.
        for (int i = 0; i * 4 < width - 5; i++)
        {
            // The limit falls from 1.05 at the corner, where a leaf is certain, to about .14 at
            // the last place, where most are skipped.
            if (Grain.Chance(i, 3, seed) > 1.05f - i * 4f / width) continue;
            string leaf = leaves[(int)(Grain.Chance(i, 6, seed) * leaves.Length)];
            var one = new Picture(3, leaf.Count(letter => letter == '/') + 1);
            one.Grid(0, 0, leaf, ramp);
            plant.Lay(one.Outlined(), i * 4 + (int)(Grain.Chance(i, 4, seed) * 2), (int)(Grain.Chance(i, 5, seed) * 5));
        }
        return plant;
    }
}
