using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Tells why something is locked, at most twice a second.</summary>
public sealed class LockTracker : Component
{
    public FloatyTextSpawner spawner;

    public void TrackLock(BuildingID building, int level, Vector2 trigger_loc) { }

    public void TrackLock(string message, Vector2 trigger_loc) { }
}
