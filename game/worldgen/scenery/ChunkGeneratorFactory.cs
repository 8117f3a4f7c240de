namespace Vostle;

public static class ChunkGeneratorFactory
{
    public static ChunkGenerator? Get(BiomeID biome) => null;
}
