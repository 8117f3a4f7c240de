using Engine;

namespace Vostle;

/// <summary>The first thing to be seen: a picture, and a bar that fills.</summary>
[Content]
public static class PreloaderScene
{
    public static void Register()
    {
        Scenes.Register("preloader", Build);
        Scenes.Register("empty", () => []);
        Scenes.Register("blank", () => [new SceneObject("blank_root", "scene_root") { new QVSM.Scene() }]);
    }

    private static IEnumerable<SceneObject> Build()
    {
        var camera = new Camera();
        var picture = new Image();
        var fill = Rectangle.Fill();
        var message = Text.Lines("", Align.Centre, Tone.Main);
        var message_group = new Group { Alpha = 0 };
        var canvas = new Canvas { Order = 40, Camera = camera };
        var delete_button = Buttons.Asking(ButtonColor.RED, "Start a new game", "Are you sure?");
        delete_button.Owner.Add(new DeleteSaveButton());
        yield return new SceneObject("preloader_root", "scene_root")
        {
            new QVSM.Scene(),
            new SceneObject("camera") { camera },
            new SceneObject("canvas")
            {
                canvas, new Group(),
                new SceneObject("picture") { new Rectangle(), picture, TitleWalker.Party() },
                new SceneObject("bar")
                {
                    new Rectangle { AnchorMin = new(0.2f, 0.09f), AnchorMax = new(0.8f, 0.09f), SizeOffset = new(0, 10) }, Skin.Of("bar"),
                    new SceneObject("inside") { Rectangle.Fill(1, 1, 1, 1), new SceneObject("fill") { fill, Skin.Of("bar_fill_gold") } },
                },
                new SceneObject("error", active: false)
                {
                    new Rectangle { AnchorMin = new(0.5f, 0.5f), AnchorMax = new(0.5f, 0.5f), SizeOffset = new(250, 282) }, message_group,
                    Plates.Panel().At(0, 0, 250, 282), message.Fill(14, 16, 14, 46),
                    delete_button.From(0.5f, 0, 0, 14, 140, 25),
                },
            },
            new Preloader { camera = camera, canvas = canvas, loader_bg_img = picture, fill = fill, error_message_group = message_group, error_text = message },
        };
    }
}
