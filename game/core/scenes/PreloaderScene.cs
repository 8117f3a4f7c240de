/*
 * Registers the loading scene and an empty one. Build makes the camera, picture, bar fill and
 * error text as locals, because each goes both into the object tree and into a field of Preloader,
 * which can then change what is seen. The bar spans 0.2 to 0.8 of the parent's width, so 60
 * percent.
 */
using Engine;

namespace Vostle;

/// <summary>The first thing to be seen: a picture, and a bar that fills.</summary>
[Content]
public static class PreloaderScene
{
    public static void Register()
    {
        Scenes.Register("preloader", Build);
        // Yields no objects at all, yet can be requested by name like other scenes.
        Scenes.Register("empty", () => []);
    }

    private static IEnumerable<SceneObject> Build()
    {
        var camera = new Camera();
        var picture = new Image();
        var fill = Rectangle.Fill();
        var message = Text.Lines("", Align.Centre);
        // Alpha 0 keeps the error text unseen from the start, though its object is active.
        var message_group = new Group { Alpha = 0 };
        var canvas = new Canvas { Order = 40, Camera = camera };
        yield return new SceneObject("preloader_root")
        {
            new SceneObject("camera") { camera },
            new SceneObject("canvas")
            {
                canvas, new Group(),
                new SceneObject("picture") { new Rectangle(), picture },
                new SceneObject("bar")
                {
                    new Rectangle { AnchorMin = new(0.2f, 0.09f), AnchorMax = new(0.8f, 0.09f), SizeOffset = new(0, 8) }, new Image { Color = Rgba.Hex(0x1a1020) },
                    new SceneObject("inside") { Rectangle.Fill(1, 1, 1, 1), new SceneObject("fill") { fill, new Image { Color = Rgba.Hex(0xe79a2b) } } },
                },
                new SceneObject("error") { new Rectangle { AnchorMin = new(0.1f, 0.2f), AnchorMax = new(0.9f, 0.8f) }, message_group, new SceneObject("text") { Rectangle.Fill(), message } },
            },
            new Preloader { camera = camera, canvas = canvas, loader_bg_img = picture, fill = fill, error_message_group = message_group, error_text = message },
        };
    }
}
