using Engine;

namespace Vostle;

/// <summary>Names the floor of the tower, or the map of an event's world.</summary>
public sealed class TowerMapView : Component
{
    public World world;
    public Label floor_title;
    public QVButton? home_button;
    public PlayScene play_scene;

    public void Init()
    {
        if (floor_title == null) return;
        if (world.GetCurrentChunk() is { } chunk) Sync(chunk);
        world.on_change_chunk += (chunk, _) =>
        {
            Owner.Active = chunk.idx.world_id == WorldID.TOWER || WorldDataHelpers.IsAether(chunk.idx.world_id);
            Sync(chunk);
        };
    }

    public void Sync(WorldChunk chunk) => floor_title.Text = $"{WorldIDHelpers.GetLocalizedString(chunk.idx.world_id)} {chunk.idx}";
}
