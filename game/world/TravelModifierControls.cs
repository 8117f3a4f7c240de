/*
 * Holds the travel and pause toggles with the world they concern; Init stores the generator, and
 * the sync methods leave the controls unchanged.
 */
using Engine;

namespace Vostle;

/// <summary>Push on or hold, run or pause.</summary>
public sealed class TravelModifierControls : Component
{
    public ConfirmedButton travel_mode_toggle;
    public QVToggle pause_toggle;
    public World world;
    public WorldGenerator world_generator;

    public void Init(WorldGenerator world_generator) => this.world_generator = world_generator;

    public void Sync(TravelMode mode, bool do_inform) { }

    public void SyncPauseButton(bool val) { }
}
