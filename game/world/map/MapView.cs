using Engine;

namespace Vostle;

/// <summary>The strip of maps, with a mark for the leader.</summary>
public sealed class MapView : Component, IFrame
{
    public Template map_frame_fab;
    public Rectangle cursor;
    public AnimatedImage cursor_sparkles;
    public Rectangle frame_container;
    public World world;
    public PlayScene play_scene;
    public Label map_idx_text;
    public Label highest_map_idx_text;
    public Label highest_outpost_idx_text;
    public readonly Dictionary<WorldChunkIndex, MapFrame> frames = [];

    public void Init() { }

    public void Frame(float dt) { }

    public void Sync(WorldChunk chunk) { }
}
