using Engine;

namespace Vostle;

/// <summary>Tells a piece of scenery on which map it stands.</summary>
public sealed class WorldChunkReference : Component
{
    public WorldChunk chunk;
}
