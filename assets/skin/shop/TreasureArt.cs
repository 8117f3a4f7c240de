using Engine;

namespace Assets;

using static Material;

/// <summary>Things that are worth something, modelled like the monsters: gems from a single stone to a full chest, piles of coins, the signs of the shop's pages.</summary>
public sealed class TreasureArt : IArtSource
{
    private const int Width = 37, Height = 34;

    /// <summary>The stones of each heap, back row first: middle, tip above the ground, size.</summary>
    private static readonly (int X, int Tip, float Size)[][] heaps =
    [
        [(18, 3, 1.7f)],
        [(18, 11, 1.3f), (10, 2, 1.3f), (25, 2, 1.3f)],
        [(11, 11, 1.2f), (24, 12, 1.2f), (7, 1, 1.2f), (29, 1, 1.2f), (18, 1, 1.5f)],
        [(10, 15, 1.1f), (26, 15, 1.1f), (18, 17, 1.3f), (13, 11, 1.2f), (23, 11, 1.2f)],
        [(7, 15, 1.1f), (29, 15, 1.1f), (14, 17, 1.3f), (23, 17, 1.2f), (10, 11, 1.2f), (26, 11, 1.2f), (18, 11, 1.4f)],
    ];

    public string Texture => "main";

    public IEnumerable<Art> All() =>
    [
        .. ((string[])["tiny", "small", "medium", "large", "massive"]).Select((amount, i) => new Art(Shelves.Gui, "gems_" + amount, () => Heap(i))),
        Sign("coins_small", clay => Stack(clay, 0, 3)),
        Sign("coins_large", clay =>
        {
            foreach (var (x, coins) in ((int, int)[])[(-5, 5), (6, 4), (-11, 2), (12, 2), (0, 3)]) Stack(clay, x, coins);
        }),
        Sign("tower_key", clay => clay.Part(Gold).Limb((0, 3, 2), (0, 20, 2)).Limb((0, 4, 1.8), (7, 4, 1.8)).Limb((0, 10, 1.8), (6, 10, 1.8)).Oval(0, 27, 9, 8).Cut(0, 27, 4.5, 3.5)),
        Sign("shop_deals", clay => clay.Part(Red).Polygon((-8, 7), (-1, 16), (8, 16), (8, 7), (0, 0)).Tint(Orange).Oval(4.5, 12.5, 2, 2).Grid(3, 14, "KK/KK").Grid(-5, 9, "W..W/..W./.W../W..W")),
        Sign("shop_boosts", clay => clay.Part(Gold, .1).Polygon((2, 18), (7, 18), (3, 11), (8, 11), (-3, 0), (0, 8), (-5, 8))),
        Sign("shop_monsters", Paw),
        new(Shelves.Gui, "shop_aether", () => Drawing.Picture("FFFFFFFFFFFFFFFFFF/FEEEEEEEEkEEEEEEEf/EFffwwffffffFfffff/.FfwwwwffkfFFFfff./.Fwwwwwwffffffff../.FfwwwwffkfFFFfff./FFfwffwffffffffffe/Fffffffffkfffffffe/eeeeeeeeeeeeeeeeee").Outlined()),
    ];

    private static Art Sign(string name, Action<Clay> recipe) => new(Shelves.Gui, name, () => MonsterArt.Sculpt(recipe).Picture);

    private static void Stack(Clay clay, double x, int coins)
    {
        for (int i = 0; i < coins; i++) clay.Part(Gold, i == coins - 1 ? .15 : -.05).Oval(x, 2 + i * 2.6, 5.5, 2.4);
    }

    private static void Paw(Clay clay)
    {
        clay.Part(Fur).Blob((-6, 1), (0, 3), (6, 1), (7, 6), (3, 9.5), (-3, 9.5), (-7, 6));
        foreach (var (x, y) in ((double, double)[])[(-7, 11), (-2.5, 14), (2.8, 14), (7.3, 11)]) clay.Part(Fur).Oval(x, y, 2.3, 3);
    }

    private static Picture Gem(double size) => MonsterArt.Sculpt(clay =>
    {
        void Facet(double light, bool edge, params (double X, double Y)[] corners)
        {
            clay.Part(Blue).Flat(light);
            if (!edge) clay.Soft();
            clay.Polygon([.. corners.Select(corner => (corner.X * size, corner.Y * size))]);
        }
        Facet(.7, true, (-5, 5.5), (-3, 8.5), (3, 8.5), (5, 5.5), (0, 0));
        Facet(.95, false, (-5, 5.5), (-3, 8.5), (0, 8.5), (-1.7, 5.5));
        Facet(1, false, (-3, 8.5), (0, 8.5), (-1.7, 5.5));
        Facet(.9, false, (-5, 5.5), (-1.7, 5.5), (0, 0));
        Facet(.2, false, (1.7, 5.5), (5, 5.5), (0, 0));
    }).Picture;

    private static Picture Heap(int size)
    {
        var heap = new Picture(Width, Height);
        void Put(Picture thing, int middle, int foot) => heap.Lay(thing, middle - thing.Width / 2, Height - 1 - foot - thing.Height);
        void Model(int foot, Action<Clay> recipe) => Put(MonsterArt.Sculpt(recipe).Picture, 18, foot);

        if (size == 4) Model(10, clay => clay.Part(Wood, -.25).Polygon((-15, 0), (15, 0), (15, 12), (10, 16), (-10, 16), (-15, 12)).Part(Gold).Limb((-14, 12, 1), (14, 12, 1)));
        foreach (var (x, tip, scale) in heaps[size]) Put(Gem(scale), x, tip);
        if (size == 3) Model(0, clay => clay.Part(Tan).Blob((-11, 1), (11, 1), (13, 8), (9, 13), (-9, 13), (-13, 8)).Part(Gold).Limb((-9, 12, 1.2), (9, 12, 1.2)));
        if (size == 4) Model(0, Chest);
        return heap;
    }

    private static void Chest(Clay clay) => clay
        .Part(Wood).Polygon((-16, 0), (16, 0), (16, 13), (-16, 13))
        .Part(Gold).Polygon((-16, 11), (16, 11), (16, 13), (-16, 13))
        .Part(Gold).Polygon((-16, 0), (-13, 0), (-13, 12), (-16, 12))
        .Part(Gold).Polygon((13, 0), (16, 0), (16, 12), (13, 12))
        .Part(Gold, .1).Polygon((-3, 5), (3, 5), (3, 11), (-3, 11))
        .Grid(-1, 9, "KK/KK");
}
