namespace Assets;

/// <summary>What moves through the opening story's lands: the falling star, the light where it fell, and the dark that creeps out of it.</summary>
public static class StoryLights
{
    public const int StarFrames = 3, GlowFrames = 2, DarkFrames = 2;

    private const int StarWidth = 120, StarHeight = 232, GlowWidth = 150, GlowHeight = 76, DarkWidth = 170, DarkHeight = 150;
    /// <summary>How far the tail leans to the right for each pixel up.</summary>
    private const float lean = 0.42f;

    private static readonly uint[] dark = Palette.Ramp("1a1020 211429 2a1836 3a2050 50307f");

    public static IEnumerable<Art> All() =>
    [
        .. Frames("comet", StarFrames, FallingStar), .. Frames("crater_light", GlowFrames, CraterLight), .. Frames("creeping_dark", DarkFrames, CreepingDark),
    ];

    private static IEnumerable<Art> Frames(string name, int count, Func<int, Painting> paint) =>
        Enumerable.Range(0, count).Select(frame => new Art("story", $"{name}_{frame}", () => paint(frame).Picture));

    /// <summary>The head is in the lower left corner. Its fire flickers from frame to frame.</summary>
    private static Painting FallingStar(int frame)
    {
        const float headX = 14, headY = StarHeight - 14, radius = 11;
        var star = new Painting(StarWidth, StarHeight);
        for (int y = 0; y < StarHeight; y++)
            for (int x = 0; x < StarWidth; x++)
            {
                float up = headY - y, across = (x - headX - up * lean) / MathF.Sqrt(1 + lean * lean);
                float flicker = (Grain.Chance(y / 7, frame, x < headX + up * lean ? 3 : 4) - .5f) * 5 * Math.Min(1, Math.Max(0, up) / 60);
                float half = up < 0 ? MathF.Sqrt(Math.Max(0, radius * radius - up * up)) : (radius + flicker) * (1 - up / StarHeight);
                float from = MathF.Abs(across) / half;
                if (half > 1 && from < 1) star[x, y] = from < .3f ? Palette.Text : from < .58f ? Palette.Gold[4] : from < .8f ? Palette.Blue[3] : Palette.Blue[2];
            }
        return star;
    }

    /// <summary>A dome of cold light with rays in it, which stands behind the hedge.</summary>
    private static Painting CraterLight(int frame)
    {
        const float middle = GlowWidth / 2f;
        var light = new Painting(GlowWidth, GlowHeight);
        for (int y = 0; y < GlowHeight; y++)
            for (int x = 0; x < GlowWidth; x++)
            {
                float right = (x + .5f - middle) / middle, up = (GlowHeight - y) / (float)GlowHeight, angle = MathF.Atan2(up, right);
                float far = MathF.Sqrt(right * right + up * up) * (1.25f + .25f * MathF.Sin(angle * 14 + frame * MathF.PI));
                // Leaves of the hedge stand before its foot.
                if (far < 1 && Grain.Cluster(x, y, 5, 4, 0, 9).Luck < (GlowHeight - y) / 9f) light[x, y] = far < .22f ? Palette.Text : far < .42f ? Palette.Clear(Palette.Blue[4], 200) : far < .68f ? Palette.Clear(Palette.Blue[3], 120) : Palette.Clear(Palette.Violet[3], 70);
            }
        return light;
    }

    /// <summary>It comes from the left, highest at its back. In the second frame its eyes are closed.</summary>
    private static Painting CreepingDark(int frame)
    {
        var (bank, cloud) = (new Painting(DarkWidth, DarkHeight), new Foliage());
        for (int x = 0; x < DarkWidth - 20; x += 13)
            for (int up = 14; up <= 14 + (1 - MathF.Pow(x / (float)DarkWidth, 1.5f)) * (DarkHeight - 50); up += 12)
                cloud.Clump(x + Grain.Chance(x, up, 5) * 8, DarkHeight - up - Grain.Chance(x, up, 6) * 8, 13 + Grain.Chance(x, up, 7) * 8);
        cloud.Paint(bank, dark, 5, 3.4f, 6, 10, DarkHeight);
        if (frame == 0)
            foreach (var (x, y) in ((int, int)[])[(34, 62), (78, 96), (112, 118), (18, 108)])
            {
                bank.Fill(x, y, 3, 2, Palette.Red[3]);
                bank.Fill(x + 7, y, 3, 2, Palette.Red[3]);
                (bank[x + 2, y - 1], bank[x + 7, y - 1]) = (Palette.Red[2], Palette.Red[2]);
            }
        return bank;
    }
}
