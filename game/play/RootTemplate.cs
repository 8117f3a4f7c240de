using Engine;

namespace Vostle;

/// <summary>What outlives every scene: sounds, keys, and the canvas for what lies over the game.</summary>
public static class RootTemplate
{
    public static SceneObject GetOrMake()
    {
        if (EngineUtil.GetRoot() is { } root) return root;
        root = Templates.Place(new SceneObject("root", "root")
        {
            new QVSM.SceneManager(), new KeyEvents(), new AudioPlayer(), new Screenshotter(), new RootController(),
            new SceneObject("root_canvas", "root_canvas")
            {
                new Rectangle(), new Canvas { Order = 20 }, new CanvasController(), new SceneObject("misc") { Rectangle.Fill() },
            },
        });
        root.KeepOverScenes();
        return root;
    }
}
