using Engine;

namespace Assets;

/// <summary>What the shop praises on its first page: the goods among rays, and beside them a large word. Narrow pages show only the middle 160 of it.</summary>
public sealed class BannerArt : IArtSource
{
    private const int Width = 212, Height = 58, Goods = 56, Words = 142;

    private static readonly uint[] ink = Palette.Ink, gold = Palette.Gold;

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        yield return new(Shelves.Gui, "showcase_frame", Frame) { Border = 4 };
        yield return new(Shelves.Gui, "highlight", Highlight) { Border = 3 };
        yield return Banner("showcase_gems", Palette.Violet, "GEMS", "heaps of them", Named("gems_massive"));
        yield return Banner("showcase_monsters", Palette.Blue, "WHO", "is in the box?", Named("monster_pack_high", isLarge: true));
        yield return Banner("showcase_potions", Palette.Green, "FRESH", "just brewed", Named("large_atk_potion", isLarge: true));
        yield return Banner("showcase_starter", gold, "START", "with a wyvern", Monster(Monsters.RedWyvern));
        yield return Banner("showcase_sets", Palette.Red, "TODAY", "three at once", Monster(Monsters.Phoenix));
        yield return Banner("gems_flash_sale_banner_portrait", Palette.Red, "+50%", "more gems", Named("gems_massive"));
        yield return Banner("gacha_flash_sale_banner_portrait", Palette.Red, "-50%", "Monster boxes", Named("monster_pack_high", isLarge: true));
        yield return Banner("warps_flash_sale_banner_portrait", Palette.Red, "-30%", "Time warps", Named("warp_large", isLarge: true));
        yield return new(Shelves.Gui, "offerwall_box_icon", Present);
        yield return new(Shelves.Gui, "santa_gems_pile", Holiday);
    }

    private static Func<Picture> Named(string name, bool isLarge = false) => () =>
    {
        var picture = new TreasureArt().All().Concat(new ProductArt().All()).Concat(new ItemArt().All()).First(art => art.Name == name).Draw();
        return isLarge ? picture.Doubled() : picture;
    };

    private static Func<Picture> Monster(Action<Clay> recipe) => () => MonsterArt.Sculpt(recipe).Picture;

    private static Art Banner(string name, uint[] ramp, string heading, string line, Func<Picture> draw) => new(Shelves.Gui, name, () =>
    {
        var banner = new Picture(Width, Height);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                bool isRay = (int)(MathF.Atan2(y - 34, x - Goods + 0.5f) / MathF.Tau * 18 + 100.5f) % 2 == 0;
                float glow = MathF.Pow((x - Goods) / 46f, 2) + MathF.Pow((y - 30) / 34f, 2);
                banner[x, y] = glow < 1 ? isRay ? ramp[2] : Palette.Mix(ramp[2], ramp[1], 0.5f) : isRay ? ramp[1] : Palette.Mix(ramp[1], ramp[0], 0.5f);
            }
        var goods = draw();
        banner.Lay(goods, Goods - goods.Width / 2, Height - 3 - Math.Max(goods.Height, (Height - 6 + goods.Height) / 2));
        var star = SignArt.Sign("star");
        foreach (var (x, y) in ((int, int)[])[(28, 6), (80, 8), (86, 42)]) banner.Lay(star, x, y);
        var large = FontArt.Write("bold", heading, gold[3]).Doubled().Ringed(ink[0], corners: true);
        var small = FontArt.Write("bold", line, Palette.Text).Ringed(ink[0], corners: true);
        banner.Lay(large, Words - large.Width / 2, 12);
        banner.Lay(small, Words - small.Width / 2, 35);
        return banner;
    });

    /// <summary>Gold around whatever is praised.</summary>
    private static Picture Frame()
    {
        const int size = 12;
        var frame = new Picture(size, size);
        frame.Stepped(0, 0, size, size, ink[0], 2, 1);
        frame.Stepped(1, 1, size - 2, size - 2, gold[2], 1);
        frame.Row(2, 1, size - 4, gold[4]);
        frame.Row(2, size - 2, size - 4, gold[1]);
        for (int y = 2; y < size - 2; y++)
            for (int x = 2; x < size - 2; x++) frame[x, y] = x is 2 or size - 3 || y is 2 or size - 3 ? ink[0] : 0;
        return frame;
    }

    /// <summary>Flashes over what one shall look at.</summary>
    private static Picture Highlight()
    {
        const int size = 10;
        var light = new Picture(size, size);
        light.Stepped(0, 0, size, size, Palette.Text, 2, 1);
        for (int y = 1; y < size - 1; y++)
            for (int x = 1; x < size - 1; x++)
                if (!(x is 1 or size - 2 && y is 1 or size - 2)) light[x, y] = Palette.Clear(Palette.Text, 70);
        return light;
    }

    private static Picture Present() => new NavigationArt().All().First(static art => art.Name == "nav_ads").Draw();

    private static Picture Holiday()
    {
        var heap = Named("gems_massive")();
        heap.Lay(Drawing.Picture("....RRr.ww/...RRRrrww/..RRRRrr../.RRRRRrrr./wwwwwwwwww/.wwwwwwww.").Outlined(), 13, 0);
        return heap;
    }
}
