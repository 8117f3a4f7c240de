namespace Assets;

/// <summary>The shelves that many folders put pictures on. Others, like a biome's, are named where their pictures are drawn.</summary>
public static class Shelves
{
    public const string Gui = "gui_atlas";

    /// <summary>Monsters, and what lies or floats beside them in the world.</summary>
    public const string Characters = "characters_atlas";
}
