using Engine;

namespace Vostle;

/// <summary>A value for each family of biomes, held by whoever shows it.</summary>
public abstract class BiomeSynced
{
    private BiomeID known_biome = BiomeID.NONE;
    private int family;

    public Action? on_change;
    public BiomeID current_biome = BiomeID.INTRO;

    public void Init() => SetBiome(BiomeSyncer.current_biome);

    public void Step(float dt) => SetBiome(BiomeSyncer.current_biome);

    public void SetBiome(BiomeID biome)
    {
        if (biome == current_biome) return;
        current_biome = biome;
        on_change.Raise();
    }

    /// <summary>What a list holds for the current family; the fallback when it is too short.</summary>
    protected T Choose<T>(IReadOnlyList<T> values, T fallback)
    {
        // Rows ask in every frame, and the look-up makes garbage.
        if (known_biome != current_biome) (known_biome, family) = (current_biome, BiomeIDHelpers.ToSpriteIndex(current_biome));
        return family < values.Count ? values[family] : fallback;
    }
}

public sealed class BiomeSyncedColour : BiomeSynced
{
    public IReadOnlyList<Rgba> colors = [];

    public Rgba GetColor() => Choose(colors, Rgba.White);
}

public sealed class BiomeSyncedSprite : BiomeSynced
{
    public IReadOnlyList<Sprite?> sprites = [];

    public Sprite? GetSprite() => Choose(sprites, null);
}
