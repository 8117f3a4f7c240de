namespace Assets;

/// <summary>The shelves that many folders put pictures on. Others, like a biome's, are named where their pictures are drawn.</summary>
public static class Shelves
{
    public const string Gui = "gui_atlas";

    /// <summary>Monsters, items, and the signs that float over them.</summary>
    public const string Characters = "characters_atlas";

    /// <summary>Effects and props that every world shows.</summary>
    public const string World = "world";
}
