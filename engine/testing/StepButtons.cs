namespace Engine;

/// <summary>The buttons of a bench: one for each step, in a column over everything else. A check shows how it went.</summary>
internal static class StepButtons
{
    private static readonly Rgba back = Rgba.Hex(0x1a1020, 0.7f), good = Rgba.Hex(0x3f9a4a, 0.8f), bad = Rgba.Hex(0x98274a, 0.8f);

    public static void Show(SceneTest scene)
    {
        var camera = new Camera();
        var column = new SceneObject("steps") { Rectangle.At(2, 2, 90, 0), new Column { Spacing = 1 } };
        foreach (var step in scene.Steps) column.Add(Button(step));
        var canvas = new SceneObject("bench") { new Canvas { Order = 100, Camera = camera }, new SceneObject("camera") { camera }, column };
        Templates.Place(canvas);
    }

    private static SceneObject Button(SceneStep step)
    {
        var face = new Image { Color = back };
        return new SceneObject(step.Name)
        {
            Rectangle.At(0, 0, 90, 13), face, new Button { OnClick = Press },
            new SceneObject("text") { Rectangle.Fill(3, 2), new Label { Text = step.Name } },
        };

        void Press()
        {
            step.Do?.Invoke();
            if (step.Test != null) face.Color = step.Test() ? good : bad;
        }
    }
}
