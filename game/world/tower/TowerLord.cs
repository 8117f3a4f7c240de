using Engine;

namespace Vostle;

/// <summary>Refills the tower's keys and lets the tower grow.</summary>
public sealed class TowerLord : Component, IFrame
{
    public WorldGenerator world_generator;
    public FastTravelUI fast_travel_ui;
    public bool is_upgrade_pending;

    public void Frame(float dt) { }

    public void OnBeatTowerLevel(WorldChunkIndex wci) { }
}
