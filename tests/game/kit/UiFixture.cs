/*
 * Builds the bare scene that the interface tests start from: a root with a camera and two
 * canvases.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>An interface with nothing on it.</summary>
public abstract class UiFixture : HostFixture
{
    protected readonly SceneObject root, canvas;

    protected UiFixture()
    {
        Game.Prepare();
        canvas = new SceneObject("gui", "scene_canvas") { new Rectangle(), new Canvas(), new Group() };
        root = Templates.Place(new SceneObject("root", "root")
        {
            new KeyEvents(), new AudioPlayer(), new SceneObject("camera", "gui_cam") { new Camera { HalfHeight = 4.5f } }, canvas,
            new SceneObject("root_canvas", "root_canvas") { new Rectangle(), new Canvas { Order = 1 } },
        });
        // One canvas unit becomes two pixels, so tests double their places for the pointer. The
        // frame lets this take effect before a derived constructor goes on.
        root.Scale = new(2);
        host.Frame();
    }

    protected void Press(Key key)
    {
        host.Key(key);
        host.Frame();
    }
}
