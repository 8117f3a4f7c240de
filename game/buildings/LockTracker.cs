using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Tells why something is locked, at most twice a second.</summary>
public sealed class LockTracker : Component, IFrame
{
    private float ttl;

    public FloatyTextSpawner spawner;
    public float cooldown = 0.5f;
    public AudioClip? denied_sfx = AudioClips.Get("denied");

    /// <summary>Shows the reason over the button that was pressed.</summary>
    public static void Tell(string message, Component button) => VostleUtil.GetLockTracker()?.TrackLock(message, PlaceOf(button), button);

    public static void Tell(BuildingID building, int level, Component button) =>
        VostleUtil.GetLockTracker()?.TrackLock(building, level, PlaceOf(button), button);

    private static Vector2 PlaceOf(Component button) => EngineUtil.GetWorldCenter(button.Get<Rectangle>()!);

    /// <summary>The level as it is counted in tables: one less than the one shown.</summary>
    public void TrackLock(BuildingID building, int level, Vector2 trigger_loc, Component? button = null) =>
        TrackLock($"{BuildingHelpers.GetLocalizedName(building)}\nLVL {level + 1}", trigger_loc, button);

    public void TrackLock(string message, Vector2 trigger_loc, Component? button = null)
    {
        if (ttl > 0) return;
        spawner.Spawn(message, trigger_loc, button);
        EngineUtil.GetAudioPlayer()?.Play(denied_sfx, ignore_pause: true);
        ttl = cooldown;
    }

    public void Frame(float dt)
    {
        if (ttl > 0) ttl -= dt;
    }
}
