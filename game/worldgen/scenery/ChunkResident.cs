using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A piece of scenery at its place on a map.</summary>
public sealed class ChunkResident(ChunkResidentDef def, Vector2 pos)
{
    public readonly ChunkResidentDef def = def;
    public readonly Vector2 starting_position = pos;

    public SceneObject? Create(WorldChunk chunk) => null;
}
