using Engine;

namespace Vostle;

public static class AtlasProvider
{
    /// <summary>None when the atlas has no such sprite.</summary>
    public static Sprite? Get(string atlas_path, string name) => Sprites.Get(atlas_path, name);
}
