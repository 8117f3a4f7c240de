using Engine;

namespace Vostle;

public sealed class MapFrame : Component
{
    public Sprite outpost_spr;
    public Sprite boss_spr;
    public Sprite travel_spr;
    public Image bg;
    public WorldChunkIndex chunk_idx;
    public WorldChunkDef chunk_def;

    public void Init(WorldChunkIndex chunk_idx, WorldChunkDef chunk_def, bool is_current_chunk, bool is_ulterbrink, bool is_furthest_chunk)
    {
        this.chunk_idx = chunk_idx;
        this.chunk_def = chunk_def;
    }
}
