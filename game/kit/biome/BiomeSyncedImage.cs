using Engine;

namespace Vostle;

/// <summary>Gives the image beside it another picture in each family of biomes.</summary>
public sealed class BiomeSyncedImage : BiomeFollower
{
    public IReadOnlyList<Sprite> sprites = [];

    protected override bool Apply(int family)
    {
        if (family >= sprites.Count) return false;
        Get<Image>()!.Sprite = sprites[family];
        return true;
    }
}
