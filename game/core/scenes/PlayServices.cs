/*
 * Assembles the play_root object with the components that the scene needs once, and tells whether
 * a given component is one of the listed kinds. Make always creates a fixed set, then fills in
 * those types from the first list that are not known yet. IsOne checks both lists, but not the
 * fixed set.
 */
using Engine;

namespace Vostle;

/// <summary>What the play scene has once and everybody looks for.</summary>
internal static class PlayServices
{
    /// <summary>They come with the templates of the interface. One that has no template yet stands in the scene, unseen.</summary>
    private static readonly Type[] parts =
    [
        typeof(WorkArea), typeof(MapView), typeof(TowerMapView), typeof(FastTravelUI), typeof(TapBattery), typeof(TravelModifierControls),
        typeof(NotificationsView), typeof(SystemMessages), typeof(TransitionOverlay), typeof(DropMessages), typeof(QuickSlots), typeof(GlobalStatusEffectsView),
    ];

    /// <summary>
    /// Recognised by IsOne but not created by Make, so they have to come from elsewhere.
    /// </summary>
    private static readonly Type[] others = [typeof(World), typeof(VostleCamera), typeof(MovementControls), typeof(FloatyTextSpawner), typeof(TutorialDialogue)];

    /// <summary>
    /// Compares exact runtime types: a subclass of a listed type doesn't count.
    /// </summary>
    public static bool IsOne(Component component) => parts.Contains(component.GetType()) || others.Contains(component.GetType());

    public static SceneObject Make(Services known)
    {
        var play = new SceneObject("play_root", "scene_root")
        {
            new QVIAPCatalogHost(), new LayoutSelector(),
            new PlayScene
            {
                interim_clip = AudioClips.Get("home"),
                cloud_conflict_overlay_fab = Templates.Has("cloud_conflict_overlay") ? Templates.Get("cloud_conflict_overlay") : null,
            },
            new SpawnBoxSyncer(), new PeelablePayoutHost(), new WorldGenerator(), new ResurrectionTracker(), new BlessingSystem(), new BuildingHost(),
            new AetherEventHost(), new AccursedEventHost(), new GoldEventRunner(), new TowerLord(), new TutorialRunner(), new OnboardingHelper(), new OnboardingNotifications(), new StalemateDetector(), new HouseAdRunner(), new ShopOverlayLauncher(), new LockTracker(),
            new NotificationHub(), new CloudSavior(), new BGMusic(), new BiomeSyncer(), new RoutineHost(), new OfflineProgress(),
        };
        // Asking first avoids a second instance of a part that a template brought. A type added to
        // the list must be a Component with a public parameterless constructor, or this fails at
        // run time.
        foreach (var part in parts)
            if (!known.Has(part)) play.Add((Component)Activator.CreateInstance(part)!);
        return play;
    }
}
