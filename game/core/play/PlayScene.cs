/*
 * Holds references to the world, its generator, the controls, views and hosts, so that code with
 * the scene at hand can reach them. The shown fields are filled from outside, as PlaySceneFactory
 * does in an initializer.
 */
using Engine;

namespace Vostle;

/// <summary>Starts the game's services and holds what they share.</summary>
[HookOrder(6)]
public sealed partial class PlayScene : Component, IFrame
{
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
    public WorkArea work_area;
    /// <summary>
    /// PlaySceneFactory puts this same instance under "bottom", so a change here moves the strip
    /// itself.
    /// </summary>
    public Rectangle bottom_gui_container;
    public Image fullscreen_overlay;
    public Template wheel_of_woe_fab;

    /// <summary>None until the scene has started.</summary>
    public AchievementSystem? achievements;
    public AdBoostSystem? ad_boost_system;

    public void Frame(float dt) { }
}
