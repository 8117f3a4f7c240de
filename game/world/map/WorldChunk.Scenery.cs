using Engine;

namespace Vostle;

public partial class WorldChunk
{
    public List<ChunkResident> residents = [];
    /// <summary>One for each resident; none where it has nothing to show.</summary>
    public readonly List<SceneObject?> resident_views = [];

    public void GenerateScenery()
    {
        var (left, right) = GetLocalEdges();
        residents = ChunkGeneratorFactory.Get(def.biome).Generate(Owner.Position, MathF.Max(GetScreenWidth(), right - left), seed);
        foreach (var resident in residents) resident_views.Add(resident.Create(this));
    }
}
