using Engine;

namespace Vostle;

public sealed class FastTravelUI : Component
{
    public Action<string>? on_travel;
    public SceneObject forward_travel_container;
    public ConfirmedButton furthest_map_button;
    public QVButton furthest_outpost_button;
    public QVButton first_map_button;
    public QVButton tower_button;
    public QVButton home_button;
    public QVButton tower_home_button;
    public World world;
    public WorldGenerator world_generator;
    public FastTraveler fast_traveler;

    public FastTraveler GetFastTraveler() => fast_traveler;

    public void Sync(WorldChunk chunk) { }

    public void SyncTowerButton() { }

    public void GoToFurthestMap() { }
    public void GoToFurthestOutpost() { }
    public void GoToFirstMap() { }

    public void FadeOut() { }
}
