/*
 * Holds the forest's two colour sets, which the scenery lists hand to their painters. Painters
 * index the ramps directly, as in Sky[6] or Far[2], so a shorter ramp can break them.
 */
namespace Assets;

public static class ForestColours
{
    /// <summary>
    /// Must stay above Glade, which copies it: static fields are initialised in textual order.
    /// </summary>
    public static readonly Landscape Forest = new()
    {
        Sky = Palette.Ramp("4f9fc4 68b5cc 86c9cf a8d9cf cce6cb ebecc4 fbe9b7"),
        Cloud = Palette.Ramp("a9cfd6 d3e7dc fbf6dc"),
        Mountain = Palette.Ramp("6d93b3 86aabf a3c3c8 c4dacf f2f4de"),
        Far = Palette.Ramp("4c8793 5f9c99 79b29b 9cc8a0"),
        Middle = Palette.Ramp("245a5e 2f7466 43906a 6bac6c 9cc873"),
        Leaf = Palette.Ramp("142c3b 1b4546 24624a 3a8349 66a648 a3c84f e0e46c"),
        Bark = Palette.Ramp("271a2f 3f2839 5c3840 7d4f47 a2704f cb9c63"),
        Grass = Palette.Ramp("1d4a48 29684a 3f8a49 63a94a 93c552 c9dd68"),
        Path = Palette.Ramp("6f5a48 94794f b99b5e d6bd78 ecd899"),
    };

    /// <summary>The outpost stands in the same wood, seen from inside: everything closer and greener.</summary>
    public static readonly Landscape Glade = Forest with { Far = Palette.Ramp("2f6f74 43887c 66a384 97c391") };
}
