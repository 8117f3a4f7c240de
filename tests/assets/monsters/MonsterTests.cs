/*
 * Checks the monsters' pictures against the character definitions, their stance and size, and how
 * much their outlines overlap. Each recipe is sculpted once into a shared dictionary, which the
 * last two tests read; the first needs only the names of the art.
 */
using Assets;
using Vostle;

namespace Tests;

public class MonsterTests
{
    private const double MostAlike = .85;

    /// <summary>
    /// Each recipe shapes its own clay, so the parallel work shares none; the clay is kept because
    /// its hover height is needed later.
    /// </summary>
    private static readonly Dictionary<string, (Clay Clay, Sculpture Body)> bodies = MonsterArt.Recipes().AsParallel().ToDictionary(recipe => recipe.Key, recipe =>
    {
        var clay = new Clay();
        recipe.Value(clay);
        return (clay, clay.Bake());
    });

    [Fact]
    public void EveryKindHasItsPictureAndRareOnesTheirLooksWhenFused()
    {
        var pictures = new MonsterArt().All().Select(art => art.Name).ToHashSet();
        foreach (var def in CharacterDefStore.GetAll().Values)
        {
            string name = def.personality.ToString().ToLowerInvariant();
            Assert.Contains(name, pictures);
            // The whole rarity pattern binds before the &&, so a dummy of any rarity is expected
            // to have no second look.
            bool changes = def.rarity is CharacterRarity.EPIC or CharacterRarity.LEGENDARY or CharacterRarity.MASTER && !name.Contains("dummy");
            // Fails both ways: when the "_1" picture is missing and when a kind has one that its
            // rarity does not call for.
            Assert.True(changes == pictures.Contains(name + "_1"), $"{name}: looks when fused do not suit its rarity");
        }
    }

    [Fact]
    public void BodiesStandOnTheGroundAndKeepTheirSize()
    {
        foreach (var (name, (clay, body)) in bodies)
        {
            // Rows of the picture below the feet, once the hover height is taken off. With height
            // 40, ground at 44 and a hover of 5 it is 40 - 39 = 1, the value that the message
            // counts as exact.
            double below = body.Picture.Height - (body.Ground.Y - clay.Hovers);
            Assert.True(below is >= 0 and <= 3, $"{name} stands {below - 1} too low");
            Assert.True(body.Picture is { Width: >= 18 and <= 74, Height: >= 18 and <= 68 }, $"{name} is {body.Picture.Width} x {body.Picture.Height}");
            Assert.InRange(body.Ground.X, 0, body.Picture.Width);
        }
    }

    /// <summary>Dummies are meant to be alike.</summary>
    [Fact]
    public void KindsCanBeToldApart()
    {
        var kinds = bodies.Where(kind => !kind.Key.Contains("dummy")).Select(kind => (Name: kind.Key, kind.Value.Body.Materials, Spots: Spots(kind.Value.Body))).ToList();
        // The ordinal comparison takes each pair once and never a kind with itself. Kinds whose
        // first material differs are not compared.
        foreach (var (name, materials, spots) in kinds)
            foreach (var other in kinds.Where(kind => string.CompareOrdinal(kind.Name, name) < 0 && kind.Materials[0] == materials[0]))
            {
                int common = spots.Count(other.Spots.Contains);
                // Shared spots over the spots in either: 100 and 90 with 80 in common give 80 /
                // 110, or 0.73.
                double alike = (double)common / (spots.Count + other.Spots.Count - common);
                Assert.True(alike <= MostAlike, $"{name} looks like {other.Name}: {alike:0.00}");
            }
    }

    /// <summary>The silhouette, seen from the place where it stands.</summary>
    private static HashSet<(int, int)> Spots(Sculpture body) =>
    [
        .. from x in Enumerable.Range(0, body.Picture.Width)
           from y in Enumerable.Range(0, body.Picture.Height)
           where body.Picture[x, y] != 0
           select (x - (int)body.Ground.X, y - (int)body.Ground.Y),
    ];
}
