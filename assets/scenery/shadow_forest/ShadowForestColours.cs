/*
 * Holds the colour ramps that the shadow forest's scenery hands to its painters.
 */
namespace Assets;

/// <summary>The forest with its colours exchanged: mint sky, magenta leaves, violet grass.</summary>
public static class ShadowForestColours
{
    /// <summary>
    /// The ramps run from dark to light and painters index them by position, so a shortened one can
    /// throw: the islands read Sky[4].
    /// </summary>
    public static readonly Landscape Land = new()
    {
        Sky = Palette.Ramp("1f4c66 2c6a7c 459093 6cb3a4 9acdb0 c8e3bd eef3cf"),
        Cloud = Palette.Ramp("7dbcae b0dabb e6f2cf"),
        Mountain = Palette.Ramp("5b6aa0 7480b2 929fc0 b3c3cd dfe9d3"),
        Far = Palette.Ramp("5d5f9c 7876ab 9a93b8 b9b6c6"),
        Middle = Palette.Ramp("3b2a66 543478 75458a 9c5c98 c07fa6"),
        Leaf = Palette.Ramp("24123e 43195a 6d2775 a23a88 cf5f96 f08fa2 ffcfae"),
        Bark = Palette.Ramp("181634 28284e 3d416c 586289 7d92a4 aecabb"),
        Grass = Palette.Ramp("2a1f55 41307a 5e4798 7b5fab 9c82c0 cbb4d8"),
        Path = Palette.Ramp("58467c 8a76a4 b09cba c2b0c6 d6c8d2"),
    };

    /// <summary>
    /// Red and yellow caps share the same colours here. The field is named like a class, but where
    /// C# expects a type it looks past the field.
    /// </summary>
    public static readonly Mushrooms.Colours Mushrooms = new(Palette.Ramp("123a55 1f6a80 35a3a0 7fdcb4 e4ffd8"), Palette.Ramp("3c1a5e 6d2f8c a84fb0 e283c4 ffd0dc"),
        Palette.Ramp("123a55 1f6a80 35a3a0 7fdcb4 e4ffd8"), Palette.Ramp("4a4a78 7c86a8 b4c6cc e4f0dc"));
}
