/*
 * Paints three pictures that share one forest and differ in colours, shift and who stands there.
 * All only lists them: Scene wraps each painter in a function, and the painting happens when that
 * function is called. Each painter begins with Land, which sets a tree near either edge, and then
 * puts monsters, coins or sparks on top.
 */
namespace Assets;

/// <summary>What the land itself looks like while something special goes on, for the dialogs that tell of it. As large as the looks through the portal.</summary>
public sealed class EventArt : IArtSource
{
    private const int Width = 250, Height = 130, Sill = Height + 18;

    public string Texture => "aether_splashes";

    public IEnumerable<Art> All() => [Scene("accursed", Accursed), Scene("dummy_daze", DummyDaze), Scene("wealthy_weekend", WealthyWeekend)];

    private static Art Scene(string name, Func<Vista> paint) => new("aether_splashes", name, () => paint().Picture);

    private static Vista Land(Landscape land, int shift) => Vista.Forest(Width, Height, Sill, land, shift)
        .Stand(LeafyTree.LowCrowned(land).Picture, 6, 194)
        .Stand(LeafyTree.HighCrowned(land).Picture, 246, 194);

    /// <summary>The same wood, on a night on which one should stay at home.</summary>
    private static Vista Accursed()
    {
        // A ramp of a single colour. The day's colours move towards it by differing parts, from
        // 0.42 for the path to 0.66 for the far wood, while sky and clouds get ramps of their own.
        uint night = Palette.Ramp("3a1440")[0];
        var day = ForestColours.Forest;
        return Land(new()
        {
            Sky = Palette.Ramp("1f1233 34173f 57204c 852c50 b8414e dd6a4a f5a35c"), Cloud = Palette.Ramp("47203f 7a2c4c b04a48"),
            Mountain = day.Mountain.Towards(night, 0.62f), Far = day.Far.Towards(night, 0.66f), Middle = day.Middle.Towards(night, 0.55f),
            Leaf = day.Leaf.Towards(night, 0.55f), Bark = day.Bark.Towards(night, 0.5f), Grass = day.Grass.Towards(night, 0.5f), Path = day.Path.Towards(night, 0.42f),
        }, 60).Monster("ghost", 78, 44).Monster("war_turtle", 130, 38).Monster("mantis", 186, 42, mirrored: true);
    }

    private static Vista DummyDaze() => Land(ForestColours.Forest, 130)
        .Monster("lesser_dummy_rare", 66, 44).Monster("lesser_dummy_epic", 106, 37).Monster("lesser_dummy_legendary", 146, 45).Monster("lesser_dummy_master", 188, 38);

    /// <summary>Whoever runs loses more than he can carry.</summary>
    private static Vista WealthyWeekend()
    {
        var vista = Land(ForestColours.Forest with { Sky = Palette.Ramp("5f7fb8 86a0c9 b7b6cf e3c3bd f6d3a6 fbe3ac fff0cc") }, 200);
        vista.Monster("slime", 62, 42).Monster("rat", 198, 41);
        // Listed from the highest foot to the lowest, so that nearer heaps cover farther ones:
        // foot 54 ends at row 148 - 54 = 94, foot 41 at row 107.
        foreach (var (x, foot) in ((int, int)[])[(115, 54), (139, 54), (103, 47), (127, 48), (151, 47), (115, 41), (139, 41)]) Put("coins_large", x, foot);
        Put("coins_small", 88, 39);
        Put("coins_small", 168, 38);
        // Sizes go 1, 2, 3 in turn, which gives four dots, four pluses and four stars.
        for (int i = 0; i < 12; i++) vista.Picture.Spark(86 + Grain.Chance(i, 3, 4) * 80, Sill - 82 + Grain.Chance(i, 4, 4) * 40, 1 + i % 3, Palette.Gold);
        return vista;

        void Put(string heap, int x, int foot)
        {
            // Single throws unless exactly one treasure has this name, so a heap renamed there
            // must be renamed here too.
            var picture = new TreasureArt().All().Single(art => art.Name == heap).Draw();
            vista.Lay(picture, x - picture.Width / 2, Sill - foot - picture.Height);
        }
    }
}
