using Engine;

namespace Vostle;

/// <summary>The name of the tower floor.</summary>
public sealed class TowerMapView : Component
{
    public World world;
    public Label floor_title;
    public QVButton home_button;

    public void Init() { }

    public void Sync(WorldChunk chunk) { }
}
