using Engine;

namespace Vostle;

/// <summary>The game itself: the world above, the interface below.</summary>
[Content]
public static class PlaySceneFactory
{
    public static void Register()
    {
        Scenes.Register("play", Build);
        PlayServices.Add(PlayOrder.SCENE, static () => new PlayScene
        {
            interim_clip = AudioClips.Get("home"), cloud_conflict_overlay_fab = Templates.Get("cloud_conflict_overlay"),
            gdpr_overlay_fab = Templates.Get("gdpr_overlay"), opening_cutscene_fab = Templates.Get("opening_cutscene"),
            wheel_of_woe_fab = Templates.Get("wheel_of_woe"),
        });
        PlayServices.Add<BGMusic>(PlayOrder.SCENE);
        PlayServices.Add<RoutineHost>(PlayOrder.SCENE);
        PlayServices.Add<Pauser>(PlayOrder.SCENE);
    }

    private static IEnumerable<SceneObject> Build()
    {
        var root = RootTemplate.GetOrMake();
        var services = new Services();

        var world = new SceneObject("world")
        {
            new World
            {
                world_character_fab = Templates.Get("world/character"), world_chunk_fab = Templates.Get("world/chunk"),
                item_view_fab = Templates.Get("world/item"),
            },
        };
        var view = new SceneObject("main_camera")
        {
            new Camera { IsMain = true }, new CameraController { root_go = root }, new Follower { factor = 0.1f, snap = false }, new VostleCamera(), new Smooth(),
            new SceneObject("touch") { new TouchBox { Layer = Layer.Bottom }, new MovementControls() },
        };
        var gui_camera = new SceneObject("gui_camera", "gui_cam") { new Camera(), new GUICamera() };
        root.Add(world);
        var gui = PlayInterface.Make(root);
        var dialogue = DialogueTemplate.MakeCanvas();
        root.Add(dialogue);

        foreach (var tree in new[] { world, view, gui, dialogue })
            foreach (var component in tree.GetAllInChildren<Component>(activeOnly: false))
                if (PlayServices.IsShared(component)) services.Add(component);
        var play = PlayServices.Make();
        foreach (var component in play.Components) services.Add(component);
        foreach (var tree in new[] { world, view, gui, dialogue, play }) services.Give(tree);

        Templates.Complete = services.Give;

        var scene = play.Get<PlayScene>()!;
        scene.bottom_gui_container = gui.Child("bottom_gui_container")!.Get<Rectangle>()!;
        scene.fullscreen_overlay = gui.Child("fullscreen_overlay")!.Get<Image>()!;

        yield return view;
        yield return gui_camera;
        yield return play;
    }
}

public static partial class VostleUtil
{
    public static PlayScene? GetPlayScene() => Find<PlayScene>();
}
