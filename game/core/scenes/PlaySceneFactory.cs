/*
 * Builds the play scene in code: components are made first, linked through their fields, and then
 * placed into scene objects. Many instances are used twice, once as a reference in another
 * component and once in the tree, and both uses must share one object. The world and the interface
 * go under the shared root, while the two cameras and play_root are yielded to whoever enumerates
 * the scene.
 */
using Engine;

namespace Vostle;

/// <summary>The game itself: the world above, the interface below.</summary>
[Content]
public static class PlaySceneFactory
{
    /// <summary>
    /// Hands over the builder without running it. Build is an iterator, so even calling it creates
    /// nothing until its result is enumerated.
    /// </summary>
    public static void Register() => Scenes.Register("play", Build);

    private static IEnumerable<SceneObject> Build()
    {
        var root = RootTemplate.GetOrMake();
        var world = new World
        {
            world_character_fab = Templates.Get("world/character"), world_chunk_fab = Templates.Get("world/chunk"), item_view_fab = Templates.Get("world/item"),
        };
        var generator = new WorldGenerator { world = world, accursed_event_host = new() };
        var messages = new SystemMessages { system_message_line_fab = Templates.Get("world/system_message") };
        var controls = new MovementControls();
        var travel = new TravelModifierControls { world = world, world_generator = generator };
        var cover = new Image { Color = Rgba.Hex(0x1a1020) };
        // One overlay serves both the generator, which gets it here, and the "cover" object, which
        // places it in the tree below.
        var overlay = generator.transition_overlay = new() { bg = cover };
        // Anchors from 0 to 1 stretch the strip over the full width, and the pivot at 0 lets its
        // 291 units grow upwards from the lower edge. "cover" leaves out the same 291 at its
        // bottom, so both numbers must change together.
        var bottom = new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(1, 0), Pivot = new(0.5f, 0), SizeOffset = new(0, 291) };
        var scene = new PlayScene
        {
            world = world, world_generator = generator, controls = controls, travel_modifier_controls = travel,
            map = new() { world = world }, tower_map = new() { world = world }, fast_travel_ui = new() { world = world, world_generator = generator },
            tap_battery = new(), offline_progress = new(), building_host = new(), notification_hub = new(), notifications = new(), work_area = new(),
            bottom_gui_container = bottom, bgm_clip = AudioClips.Get("forest"), interim_clip = AudioClips.Get("home"),
        };
        // Only possible now, because the battery is created inside the scene's initializer.
        controls.tap_battery = scene.tap_battery;

        var view = new SceneObject("main_camera")
        {
            new Camera { IsMain = true }, new CameraController { root_go = root }, new Follower { factor = 0.1f }, new VostleCamera { world = world }, new Smooth(),
            new SceneObject("touch") { new TouchBox { Layer = Layer.Bottom }, controls },
        };
        var gui_camera = new SceneObject("gui_camera", "gui_cam") { new Camera { HalfHeight = 4.5f } };

        root.Add(new SceneObject("world") { world });
        root.Add(new SceneObject("gui", "scene_canvas")
        {
            new Rectangle(), new Canvas { Order = 10 }, new Group(),
            new SceneObject("hp_bar_container") { Rectangle.Fill() },
            new SceneObject("floating_text_container") { Rectangle.Fill() },
            new SceneObject("messages") { Rectangle.At(36, 56, 220, 60), new Column { Spacing = 2 }, messages },
            new SceneObject("cover") { Rectangle.Fill(bottom: 291), overlay, new SceneObject("bg", active: false) { Rectangle.Fill(), cover } },
            new SceneObject("bottom") { bottom, new Image { Color = Rgba.Hex(0x3a2739) } },
        });

        // By the first yield, the root already has its world and interface.
        yield return view;
        yield return gui_camera;
        yield return new SceneObject("play_root")
        {
            scene, new SpawnBoxSyncer { world_generator = generator, system_messages = messages }, generator, generator.accursed_event_host,
            travel, scene.map, scene.tower_map, scene.fast_travel_ui, scene.tap_battery, scene.offline_progress, scene.building_host,
            scene.notification_hub, scene.notifications, scene.work_area, new ResurrectionTracker(), new GoldEventRunner(), new BGMusic(),
            new LayoutPlaces { view = view.Get<VostleCamera>()! },
        };
    }
}
