/*
 * Builds a canvas of buttons from the steps a scene has listed, so `SceneTest.Show` calls `Open`
 * first. A press runs the step's action, then its check, and colours the button by the outcome.
 */
using System.Numerics;

namespace Engine;

/// <summary>The buttons of a bench: one for each step, in a column in the lower left corner, which can be folded. A check shows how it went.</summary>
internal static class StepButtons
{
    private static readonly Rgba back = Rgba.Hex(0x1a1020, 0.7f), good = Rgba.Hex(0x3f9a4a, 0.8f), bad = Rgba.Hex(0x98274a, 0.8f);

    public static void Show(SceneTest scene)
    {
        if (scene.Steps.Count == 0) return;
        var camera = new Camera();
        // Starts at 16 because the fold button below reaches from 2 to 15, being 13 high.
        var steps = new SceneObject("steps") { Corner(16), new Column { Spacing = 1 } };
        foreach (var step in scene.Steps) steps.Add(Step(step));
        // The fold button stands beside the column, not in it, or it would vanish with the steps.
        var canvas = new SceneObject("bench")
        {
            new Canvas { Order = 100, Camera = camera }, new SceneObject("camera") { camera },
            steps, new SceneObject("fold") { Corner(2), new Column(), Button("Steps", 36, _ => steps.Active = !steps.Active) },
        };
        Templates.Place(canvas);
    }

    private static Rectangle Corner(float y) =>
        new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, Anchored = new(2, y), Fit = Fit.Both };

    private static SceneObject Step(SceneStep step) => Button(step.Name, 90, face =>
    {
        step.Do?.Invoke();
        if (step.Fault == null) return;
        // Asked once per press, without waiting for `Seconds`: a condition still pending shows as
        // bad until a later press finds it met.
        string? fault = step.Fault();
        face.Color = fault == null ? good : bad;
        if (fault != null) Log.Warning($"{step.Name}: {fault}");
    });

    private static SceneObject Button(string name, float width, Action<Image> press)
    {
        // Made first, so that the click can hand this same image to `press` for colouring.
        var face = new Image { Color = back };
        return new SceneObject(name)
        {
            Rectangle.At(0, 0, width, 13), face, new Button { OnClick = () => press(face) },
            new SceneObject("text") { Rectangle.Fill(3, 2), new Label { Text = name } },
        };
    }
}
