/*
 * Draws the moving and fillable parts of the home base as pixel pictures. All hands out entries
 * that pair a name with a function, so a picture is drawn only when its function is called. The
 * private methods each start from a new Picture and paint back to front, later strokes covering
 * earlier ones. No state is shared but the colour ramps, which are only read here, and a frame
 * number of -1 selects the resting version of a brew or of the scales.
 */
using Engine;

namespace Assets;

/// <summary>What moves or is filled on the screens of the home base: brews, machines, pipes, sockets.</summary>
public sealed class WorkshopArt : IArtSource
{
    /// <summary>
    /// Ramps run from dark at index 0 to light at the end; copper is the wood ramp under another
    /// name.
    /// </summary>
    private static readonly uint[] ink = Palette.Ink, steel = Palette.Steel, copper = Palette.Wood;

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        for (int i = 0; i < 8; i++)
        {
            // The functions run later and would all see the loop's one shared i, by then 8. The
            // copy gives each function its own frame.
            int frame = i;
            yield return new(Shelves.Gui, $"brewing_bottle_{frame}", () => Brewing(Potions.Draw("medium", "unknown"), frame, Palette.Green));
            yield return new(Shelves.Gui, $"brewing_scroll_{frame}", () => Brewing(Scrolls.Draw(greater: true, "unknown"), frame, Palette.Violet));
            // Only four frames, since the table of tilts in Scales has four entries.
            if (frame < 4) yield return new(Shelves.Gui, $"merchant_on_{frame}", () => Scales(frame));
        }
        yield return new(Shelves.Gui, "merchant_off", () => Scales(-1));
        yield return new(Shelves.Gui, "clickable_bottle", () => Brewing(Potions.Draw("medium", "hp"), -1, []));
        yield return new(Shelves.Gui, "clickable_scroll", () => Brewing(Scrolls.Draw(greater: true, "banish"), -1, []));
        foreach (string size in (string[])["small", "medium", "large", "mega"]) yield return new(Shelves.Gui, size + "_preview_icon", () => Potions.Draw(size, "unknown"));
        yield return new(Shelves.Gui, "minor_preview_icon", () => Scrolls.Draw(greater: false, "unknown"));
        yield return new(Shelves.Gui, "major_preview_icon", () => Scrolls.Draw(greater: true, "unknown"));
        yield return new(Shelves.Gui, "pipe", () => Pipe(copper)) { Tiled = true };
        yield return new(Shelves.Gui, "pipe_joint", () => Joint(copper));
        yield return new(Shelves.Gui, "steel_pipe", () => Pipe(steel)) { Tiled = true };
        yield return new(Shelves.Gui, "steel_pipe_joint", () => Joint(steel));
        yield return new(Shelves.Gui, "pipe_disc", Disc);
        yield return new(Shelves.Gui, "well_copper", () => CopperWell()) { Border = 7 };
        // In place of a button, which stands on a lip of three rows.
        yield return new(Shelves.Gui, "well_copper_raised", () => CopperWell(room_below: 3)) { Border = 9 };
        yield return new(Shelves.Gui, "tank", Tank);
    }

    /// <summary>Sparks rise from it while it brews; a frame below 0 is the finished thing.</summary>
    private static Picture Brewing(Picture thing, int frame, uint[] sparks)
    {
        var brew = new Picture(26, 25);
        // Centred across and set on the lowest row, so things of different sizes stand on the same
        // ground.
        brew.Lay(thing, (26 - thing.Width) / 2, 25 - thing.Height);
        for (int i = 0; frame >= 0 && i < 4; i++)
        {
            // The four sparks are two steps of life apart and start again after eight, so frame 7
            // leads back into frame 0. In frame 0 their lives are 0, 2, 4 and 6 and their rows 18,
            // 14, 10 and 6. A spark is small when new and from life 6 on. With frame -1 the loop
            // never starts, which is why callers may then pass an empty ramp.
            int life = (frame + i * 2) % 8;
            brew.Spark(5 + i * 5 + life % 2, 18 - life * 2, life is 0 or > 5 ? 1 : 2, sparks);
        }
        return brew;
    }

    /// <summary>The merchant's scales swing while he buys; a frame below 0 is grey.</summary>
    private static Picture Scales(int frame)
    {
        var metal = frame < 0 ? Palette.Grey : Palette.Gold;
        // The tilt is how many rows the right end sinks and the left end rises. The pans below use
        // the same number and so stay on the beam: at tilt 2 the beam's left end is at row 2, its
        // right end at row 6, and the chains start at rows 3 and 7.
        int tilt = frame < 0 ? 0 : ((int[])[-2, 0, 2, 0])[frame];
        var scales = new Picture(22, 18);
        scales.Fill(10, 2, 2, 14, metal[2]);
        scales.Column(10, 2, 14, metal[3]);
        scales.Fill(7, 15, 8, 2, metal[2]);
        for (int x = 2; x < 20; x++)
        {
            int y = 4 + (int)MathF.Round((x - 10.5f) / 9 * tilt);
            scales.Dot(x, y, metal[4]);
            scales.Dot(x, y + 1, metal[2]);
        }
        foreach (var (x, y) in ((int, int)[])[(2, 5 - tilt), (19, 5 + tilt)])
        {
            scales.Column(x, y, 5, metal[1]);
            scales.Row(x - 2, y + 5, 5, metal[3]);
            scales.Row(x - 1, y + 6, 3, metal[1]);
        }
        return scales.Outlined();
    }

    /// <summary>The light runs along its upper half.</summary>
    private static Picture Pipe(uint[] metal)
    {
        var (dark, shade, body, light, shine) = Shades(metal);
        var pipe = new Picture(8, 9);
        // Every column is the same, so the picture can be repeated along its length without a
        // seam.
        foreach (var (y, colour) in ((int, uint)[])[(0, ink[0]), (1, shade), (2, shine), (3, light), (4, body), (5, body), (6, shade), (7, dark), (8, ink[0])])
            pipe.Row(0, y, 8, colour);
        return pipe;
    }

    /// <summary>
    /// Four rows taller than a pipe, so that it stands out over the pipe's edges.
    /// </summary>
    private static Picture Joint(uint[] metal)
    {
        var (dark, _, body, _, shine) = Shades(metal);
        var joint = new Picture(6, 13);
        joint.Fill(0, 0, 6, 13, ink[0]);
        joint.Fill(1, 1, 4, 11, body);
        joint.Row(1, 1, 4, shine);
        joint.Row(1, 11, 4, dark);
        return joint;
    }

    /// <summary>
    /// Counts from the light end, so ramps of different lengths give matching shades. A ramp needs
    /// at least five colours, or the index from the end throws.
    /// </summary>
    private static (uint dark, uint shade, uint body, uint light, uint shine) Shades(uint[] metal) => (metal[^5], metal[^4], metal[^3], metal[^2], metal[^1]);

    /// <summary>Carries a plus or an arrow between two places on the pipe.</summary>
    private static Picture Disc()
    {
        var disc = new Picture(20, 20);
        disc.Stepped(0, 0, 20, 20, ink[0], 6, 4, 3, 2, 1, 1);
        disc.Stepped(1, 1, 18, 18, copper[3], 5, 3, 2, 1, 1);
        // The light must fit the top row of the copper: 18 wide, less 5 at either end, leaves 8
        // from x = 6.
        disc.Row(6, 1, 8, copper[5]);
        disc.Stepped(3, 3, 14, 14, ink[1], 4, 2, 1, 1);
        return disc;
    }

    /// <summary>
    /// The frame is always drawn in the upper 20 rows; room_below only adds empty rows under it.
    /// </summary>
    private static Picture CopperWell(int room_below = 0)
    {
        const int size = 20;
        var well = new Picture(size, size + room_below);
        well.Stepped(0, 0, size, size, ink[0], 2, 1);
        well.Stepped(1, 1, size - 2, size - 2, copper[2], 1);
        well.Row(2, 1, size - 4, copper[4]);
        well.Stepped(4, 4, size - 8, size - 8, ink[0], 2, 1);
        well.Fill(5, 5, size - 10, size - 10, ink[2]);
        well.Row(6, 5, size - 12, ink[1]);
        return well;
    }

    /// <summary>Green liquid between two steel lids; whoever grows in it is drawn over it.</summary>
    private static Picture Tank()
    {
        const int width = 103, height = 71;
        var liquid = Palette.Ramp("1b4a5a 23636b 2f8080 4aa38f 8fd3b4");
        var tank = new Picture(width, height);
        tank.Stepped(0, 0, width, height, ink[0], 3, 1, 1);
        // The liquid reaches under both lids, which are painted later and hide its ends. Rows 11
        // and 12 stay in sight as the dark gap above the surface at row 13. Below that the shade
        // is brightest around x = 43 and fades to both sides: at x = 43, y = 14 the sum is about
        // 1.73 before the grain is added, at x = 99 only about 0.12.
        for (int y = 8; y < height - 10; y++)
            for (int x = 3; x < width - 3; x++)
                tank[x, y] = y < 13 ? Palette.Mix(liquid[0], ink[0], 0.5f)
                    : y == 13 ? liquid[4]
                    : liquid[Math.Clamp((int)(1.6f - MathF.Abs(x - width * 0.42f) / width * 3 + y / (float)height * 0.7f + Grain.Cluster(x, y, 5, 9, width, 4).Luck * 0.5f), 0, 3)];
        foreach (var (x, y) in ((int, int)[])[(12, 30), (16, 52), (width - 14, 24), (width - 18, 44), (width - 11, 56)])
        {
            tank.Fill(x, y, 2, 2, liquid[4]);
            tank[x, y] = Palette.Text;
        }
        // Two streaks of light on the glass, painted over the liquid and kept clear of the lids.
        tank.Column(6, 15, height - 30, liquid[4]);
        tank.Column(8, 15, 10, liquid[4]);
        foreach (int y in (int[])[1, height - 11])
        {
            tank.Stepped(1, y, width - 2, 10, ink[0], 1);
            tank.Fill(2, y + 1, width - 4, 8, steel[2]);
            tank.Row(2, y + 1, width - 4, steel[4]);
            tank.Row(2, y + 2, width - 4, steel[3]);
            tank.Fill(2, y + 7, width - 4, 2, steel[1]);
            for (int x = 8; x < width - 6; x += 14) tank.Fill(x, y + 4, 2, 2, steel[0]);
        }
        return tank;
    }
}
