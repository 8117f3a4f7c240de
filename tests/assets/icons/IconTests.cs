/*
 * Checks that icons can be told apart, stand out from their tiles and keep to the palette. The
 * first two tests gather one family or size and pass it to CanBeToldApart, which compares pairs
 * through Alike. The contrast test measures brightness along the drawn edges, and the palette test
 * looks up each distinct pixel in a set of allowed colours.
 */
using System.Reflection;
using Assets;
using Engine;

namespace Tests;

public class IconTests
{
    /// <summary>
    /// The first is a share of pixels from 0 to 1, the second a mean difference on a brightness
    /// scale from 0 to 255.
    /// </summary>
    private const double MostAlike = 0.85, Faintest = 50;

    public static TheoryData<string> Families => [.. TraitFamily.All.Select(family => family.Name)];

    [Theory, MemberData(nameof(Families))]
    public void TraitsOfAFamilyCanBeToldApart(string family) =>
        CanBeToldApart([.. TraitArt.Traits.Where(trait => trait.Section == family).Select(trait => (trait.Name, TraitArt.Tile(TraitFamily.Of(family), trait.Rows)))]);

    [Theory, InlineData("small_"), InlineData("medium_"), InlineData("large_"), InlineData("mega_"), InlineData("revive_"), InlineData("lesser_"), InlineData("greater_")]
    public void ItemsOfASizeCanBeToldApart(string size) =>
        CanBeToldApart([.. new ItemArt().All().Where(item => item.Name.StartsWith(size)).Select(item => (item.Name, item.Draw()))]);

    private static void CanBeToldApart((string Name, Picture Icon)[] icons)
    {
        // With fewer than two icons the loops compare nothing, so a misspelt family or prefix
        // would pass unnoticed.
        Assert.True(icons.Length > 1);
        for (int i = 0; i < icons.Length; i++)
            for (int j = 0; j < i; j++)
                Assert.True(Alike(icons[i].Icon, icons[j].Icon) <= MostAlike, $"{icons[i].Name} looks like {icons[j].Name}");
    }

    /// <summary>Somebody who sees no colours still sees the picture.</summary>
    [Fact]
    public void PicturesStandOffTheirTiles()
    {
        foreach (var trait in TraitArt.Traits)
        {
            var tile = TraitArt.Tile(TraitFamily.Of(trait.Section), trait.Rows);
            // Places outside the 10 x 10 grid count as not drawn, so a shape that touches the
            // border has edges there too.
            bool Drawn(int x, int y) => x is >= 0 and < 10 && y is >= 0 and < 10 && trait.Rows[y][x] != '.';
            // Pairs each drawn cell with each undrawn neighbour. The grid starts at pixel (2, 2)
            // of the tile, so a neighbour at column 10 is read from pixel column 12.
            var edges = from x in Enumerable.Range(0, 10)
                        from y in Enumerable.Range(0, 10)
                        where Drawn(x, y)
                        from step in ((int X, int Y)[])[(1, 0), (-1, 0), (0, 1), (0, -1)]
                        where !Drawn(x + step.X, y + step.Y)
                        select Math.Abs(Brightness(tile[x + 2, y + 2]) - Brightness(tile[x + 2 + step.X, y + 2 + step.Y]));
            // Average throws when there are no edges, so a trait with nothing drawn fails as well.
            Assert.True(edges.Average() >= Faintest, $"{trait.Name} can hardly be seen");
        }
    }

    [Fact]
    public void IconsUseOnlyThePalette()
    {
        // Takes the public colour ramps and skips fields of other types, then adds each family's
        // deep colour and 0 for empty pixels.
        var colours = typeof(Palette).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => field.GetValue(null)).OfType<uint[]>().SelectMany(ramp => ramp)
            .Concat(TraitFamily.All.Select(family => family.Deep)).Append(0u).ToHashSet();
        IArtSource[] icons = [new TraitArt(), new ItemArt(), new SignArt(), new RarityArt(), new TeamArt(), new ProductArt(), new NavigationArt()];
        foreach (var art in icons.SelectMany(source => source.All()))
            Assert.All(art.Draw().Pixels.Distinct(), pixel => Assert.True(colours.Contains(pixel), $"{art.Name} holds {pixel:x8}"));
    }

    /// <summary>The share of pixels with nearly the same colour.</summary>
    private static double Alike(Picture a, Picture b)
    {
        int all = 0, same = 0;
        for (int y = 0; y < Math.Max(a.Height, b.Height); y++)
            for (int x = 0; x < Math.Max(a.Width, b.Width); x++)
            {
                // Places empty in both would make small icons on large canvases look alike, so
                // only those filled in either count.
                if (!a.Full(x, y) && !b.Full(x, y)) continue;
                all++;
                // Pixels are read only where both are full. With 100 places counted and 85 the
                // same, the share is 0.85, which still passes.
                if (a.Full(x, y) && b.Full(x, y) && Distance(a[x, y], b[x, y]) < 40) same++;
            }
        return (double)same / all;
    }

    /// <summary>
    /// The straight-line distance over the three colour bytes: differences of 20, 20 and 20 give
    /// 34.6 and count as the same, while 30, 30 and 0 give 42.4 and do not.
    /// </summary>
    private static double Distance(uint a, uint b) =>
        Math.Sqrt(((int[])[0, 8, 16]).Sum(shift => Math.Pow((int)(a >> shift & 255) - (int)(b >> shift & 255), 2)));

    private static double Brightness(uint colour) => 0.3 * (colour & 255) + 0.59 * (colour >> 8 & 255) + 0.11 * (colour >> 16 & 255);
}
