using Engine;

namespace Vostle;

/// <summary>A picture of the interface that has another wood or light in each family of biomes.</summary>
public sealed class BiomeImage : Image
{
    private static readonly string[] families = ["forest", "city", "swamp", "underworld"];

    private readonly Sprite[] sprites;

    public BiomeImage(string name)
    {
        sprites = [.. families.Select(family => Skin.Sprite($"{name}_{family}"))];
        Sprite = sprites[0];
    }

    protected override void Created() => Owner.Add(new BiomeSyncedImage { sprites = sprites });
}
