using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Dresses the maps of one biome: subclasses list what places what.</summary>
public abstract partial class ChunkGenerator
{
    /// <summary>From the origin, over the width.</summary>
    public readonly List<Func<Vector2, float, CryptoRandom, List<ChunkResident>>> generators = [];

    public List<ChunkResident> Generate(Vector2 pos, float width, int seed)
    {
        var random = new CryptoRandom();
        return [.. generators.SelectMany(generate => generate(pos, width, random))];
    }
}
