/*
 * Holds the colours of the swamp, which its painters share so that stones, trees and water match.
 */
namespace Assets;

public static class SwampColours
{
    /// <summary>
    /// Dark comes first in each ramp. Leaf has seven shades, but the stones and the tree take the
    /// first six and so leave out the brightest.
    /// </summary>
    public static readonly Landscape Land = new()
    {
        Sky = Palette.Ramp("2f5a63 447672 62917e 88aa85 aebf8a ccce93 e3dca4"),
        Cloud = Palette.Ramp("6f978a a3b78f d5d5a2"),
        Mountain = Palette.Ramp("4c7c7a 5f8e80 7fa487 9fb68c c6cc9c"),
        Far = Palette.Ramp("33605f 457568 65906f 8caa7c"),
        Middle = Palette.Ramp("1d3f47 285850 3f7657 6d985a a5ba66"),
        Leaf = Palette.Ramp("1a1f38 24374a 2c5450 4a7a4c 7f9f49 b7bf55 e6dc7c"),
        Bark = Palette.Ramp("221a30 362a42 52405a 6f5a69 92806f b8ab82"),
        Grass = Palette.Ramp("1c3a3c 2a544a 47744b 759549 a5b355 d6d074"),
        Path = Palette.Ramp("3c3347 574a55 77685d 9a8b6b beb383"),
    };

    /// <summary>
    /// Stone is read up to index 5 as the lightest edge of the tombs.
    /// </summary>
    public static readonly uint[] Stone = Palette.Ramp("362f4a 524a62 746a78 988f88 c0b894 e4ddb0"),
        Iron = Palette.Ramp("1f1b34 332e4c 4f4a62 77737c"),
        Wood = Palette.Ramp("2c2038 4a3446 6c4c50 94705c c29c70");
}
