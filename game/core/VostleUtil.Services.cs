/*
 * Finds components that exist once and remembers them by type. The getters mostly go through Find,
 * which searches the scene only when it has no living component on record; a few read from the
 * play scene or from an object that isn't a component.
 */
using Engine;

namespace Vostle;

public static partial class VostleUtil
{
    /// <summary>
    /// Holds only hits: a failed search leaves no entry, so a component that appears later is found
    /// by the next call.
    /// </summary>
    private static readonly Dictionary<Type, Component> services = [];
    private static VaultSystem? vault;

    // Each is none while its scene is not there.
    public static World? GetWorld() => Find<World>();
    public static PlayScene? GetPlayScene() => Find<PlayScene>();
    public static BuildingHost? GetBuildingHost() => Find<BuildingHost>();
    public static ResurrectionTracker? GetResTracker() => Find<ResurrectionTracker>();
    public static SpawnBoxSyncer? GetSpawnBoxSyncer() => Find<SpawnBoxSyncer>();
    public static BlessingSystem? GetBlessingSystem() => Find<BlessingSystem>();
    public static GoldEventRunner? GetGoldEventRunner() => Find<GoldEventRunner>();
    public static AetherEventHost? GetAetherEventHost() => Find<AetherEventHost>();
    public static AccursedEventHost? GetAccursedEventHost() => Find<AccursedEventHost>();
    public static CloudSavior? GetCloudSavior() => Find<CloudSavior>();
    public static TutorialDialogue? GetDialogue() => Find<TutorialDialogue>();
    /// <summary>
    /// Read through the play scene, so it is null whenever that is.
    /// </summary>
    public static AdBoostSystem? GetAdBoostSystem() => GetPlayScene()?.ad_boost_system;
    public static NotificationHub? GetNotificationHub() => GetPlayScene()?.notification_hub;

    public static ABRunner GetABRunner() => ABRunner.instance;
    /// <summary>
    /// Made on the first call and kept from then on.
    /// </summary>
    public static VaultSystem GetVault() => vault ??= new();

    private static T? Find<T>() where T : Component
    {
        // An entry can outlast its component, hence the Exists check; the next successful search
        // overwrites it.
        if (services.TryGetValue(typeof(T), out var known) && known.Exists()) return (T)known;
        if (Objects.Find<T>() is not { } found) return null;
        services[typeof(T)] = found;
        return found;
    }
}
