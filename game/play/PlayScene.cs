using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Starts the game's services and holds what they share.</summary>
[HookOrder(6)]
public sealed partial class PlayScene : Component, IFrame, ILate
{
    /// <summary>Free height above the interface from which on the world is raised, and how far at most, in local units.</summary>
    private const float raised_at = 2.21f, most_raised = 0.4f;
    /// <summary>Seconds in which a second press of the back key ends the game.</summary>
    private const double quit_time = 3;

    private WorldCharacter? synced_leader;
    private double quits_until = -1;
    private bool is_restart_due;

    public World world;
    public WorldGenerator world_generator;
    public MovementControls controls;
    public TravelModifierControls travel_modifier_controls;
    public MapView map;
    public TowerMapView tower_map;
    public FastTravelUI fast_travel_ui;
    public TapBattery tap_battery;
    public OfflineProgress offline_progress;
    public BuildingHost building_host;
    public NotificationHub notification_hub;
    public NotificationsView notifications;
    public ShopOverlayLauncher shop_overlay_launcher;
    public WorkArea work_area;
    public TutorialDialogue dialogue;
    public TutorialRunner tutorial_runner;
    public Rectangle bottom_gui_container;
    public Image fullscreen_overlay;
    public Template? wheel_of_woe_fab;
    public AudioClip interim_clip;

    /// <summary>None until the scene has started.</summary>
    public AchievementSystem? achievements;
    public AdBoostSystem? ad_boost_system;

    protected override void Started()
    {
        var profile = VostleUtil.GetProfile();
        // Monsters whose cards went with the last scene would never reach the bag.
        profile.KeepStaleRerolls();
        notification_hub.Init();
        Login();
        Get<SpawnBoxSyncer>()!.Init();
        PlaceWorld(world, profile.data.furthest_map_reached_idx.depth_idx, bottom_gui_container.Height);
        achievements = new();
        achievements.on_achieve += VostleAnalytics.CompleteAchievement;
        achievements.Init(this);
        building_host.Init();
        notifications.Init(this);
        work_area.Init(this);
        tap_battery.Init(this);
        map.Init();
        tower_map.Init();
        fast_travel_ui.on_travel += VostleAnalytics.Embark;
        EngineUtil.GetMainCamera()!.Get<CameraController>()!.on_change_resolution += OnCameraChangeResolution;
        ad_boost_system = new(new NetworkAdShower(), offline_progress);
        offline_progress.Init(this, notification_hub);
        StartMusic(profile);
        TellWhatBecameOfTheSave(profile);
        RunFTUE();
    }

    private void TellWhatBecameOfTheSave(VostleProfileModel profile)
    {
        if (profile.load_notice != "") dialogue.Say(profile.load_notice, -1);
        profile.load_notice = "";
    }

    protected override void Destroyed()
    {
        player_party?.Destroy();
        achievements?.DeInit();
    }

    internal static void PlaceWorld(World world, int depth_idx, float interface_height)
    {
        var (position, bottom) = FindPlaceOfWorld(interface_height);
        world.Init(new(depth_idx, 0, WorldID.REGULAR), position, bottom);
    }

    /// <summary>The world stands on the interface, a little higher where there is room.</summary>
    private static (Vector2 Position, Vector2 Bottom) FindPlaceOfWorld(float interface_height)
    {
        float scale = EngineUtil.GetRootScale(), gui = interface_height * scale;
        float bottom = (gui - Screen.Height * 0.5f) / scale / EngineUtil.pixels_per_unit, free = (Screen.Height - gui) / scale / EngineUtil.pixels_per_unit;
        float raised = free > raised_at ? Math.Min(most_raised, free - raised_at) : 0;
        return (new(0, bottom + raised), new(0, bottom));
    }

    public void Frame(float dt)
    {
        var leader = player_party?.GetLeader();
        if (leader != synced_leader) Follow(leader);
        FollowMusic();
        ad_boost_system?.Step(dt);
        if (!is_restart_due || tutorial_runner.IsAnyActive()) return;
        is_restart_due = false;
        Restart();
    }

    /// <summary>Ends the game when the back key is pressed twice at home, unless it has closed or pressed something in this frame.</summary>
    public void Late(float dt)
    {
        if (!Keys.Down(Key.Escape) || !IsAtHome() || EngineUtil.GetKeyEvents()?.was_back_taken != false) return;
        if (Clock.RealNow < quits_until)
        {
            App.Quit();
            return;
        }
        quits_until = Clock.RealNow + quit_time;
        dialogue.Say("Press again to quit.", quit_time);
    }

    private bool IsAtHome() => world.IsLive && world.GetCurrentChunk()?.idx.IsHome() == true;

    private void Follow(WorldCharacter? leader)
    {
        synced_leader = leader;
        EngineUtil.GetMainCamera()!.Get<Follower>()!.target = leader?.Owner;
    }

    /// <summary>
    /// Restarts the game for another size of the screen, but not during a lesson: in the first one the player would have to begin anew, and others
    /// could leave the game paused. Until then only the world is moved.
    /// </summary>
    private void OnCameraChangeResolution()
    {
        is_restart_due = true;
        (world.Owner.Position, world.bottom_pos) = FindPlaceOfWorld(bottom_gui_container.Height);
        if (player_party is { } party) controls.Init(party, this);
    }

    /// <summary>Loads the whole game anew.</summary>
    private static void Restart() => Scenes.LoadAlone("empty", () =>
    {
        VostleAnalytics.ChangeResolution();
        Scenes.LoadAlone("preloader");
    });
}
