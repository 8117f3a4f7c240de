namespace Assets;

/// <summary>The stickers on the young tree. One can be peeled: it is bright and lifts a corner now and then. The others belong to the tree.</summary>
public static class ForestApple
{
    // 0 to 4: the apple, 5 to 9: its leaf.
    private const string Apple = "......88.../.....087.../..222.0222./.2433222221/.2432222221/.2322222221/.2222222211/.1222222211/..12222211./...112211..";

    public static Painting Plain(Landscape land, uint[]? skin = null) => Paint([.. (skin ?? Palette.Red).Towards(land.Leaf[4], .30f), .. Palette.Green]).Grounded(land.Leaf[1]);

    public static Painting Peelable(int frame) => Peelable(frame, Palette.Red);

    public static Painting Peelable(int frame, uint[] skin) => Paint([.. skin, .. Palette.Green]).Peelable(lifted: frame switch { 5 or 7 => 1, 6 => 2, _ => 0 });

    private static Painting Paint(uint[] colours)
    {
        var apple = new Painting(11, 10);
        apple.Stamp(0, 0, Apple, colours);
        return apple;
    }
}
