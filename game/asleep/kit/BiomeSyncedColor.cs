using Engine;

namespace Vostle;

/// <summary>One colour for each family of biomes.</summary>
public sealed class BiomeSyncedColor : BiomeFollower
{
    public IReadOnlyList<Rgba> colors = [];

    protected override bool Apply(int family)
    {
        if (family >= colors.Count) return false;
        Get<Image>()!.Color = colors[family];
        return true;
    }
}
