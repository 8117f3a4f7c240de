using Engine;

namespace Vostle;

/// <summary>Places joined by pipes, from which the machines of the home base are put together.</summary>
public static class MachineParts
{
    private const int width = 48, height = 47;

    public static SceneObject Pipe(float x, float y, float length, params ReadOnlySpan<float> joints) => Pipe("", x, y, length, joints);

    public static SceneObject SteelPipe(float x, float y, float length, params ReadOnlySpan<float> joints) => Pipe("steel_", x, y, length, joints);

    private static SceneObject Pipe(string metal, float x, float y, float length, ReadOnlySpan<float> joints)
    {
        var pipe = Skin.Of(metal + "pipe").At(x, y, length, 9, "pipe");
        foreach (float joint in joints) pipe.Add(Skin.Of(metal + "pipe_joint").At(joint - x, -2, 6, 13, "joint"));
        return pipe;
    }

    /// <summary>A sign on the pipe between two places.</summary>
    public static SceneObject Sign(string icon, float middle, float y) =>
        Skin.Of("pipe_disc").At(middle - 10, y, 20, 20, "sign").With(Icon.Of(icon).In(0, 0, 20, 20, "icon"));

    /// <summary>The place for what comes out.</summary>
    public static SceneObject OutSlot(Image icon, float x, float y) =>
        Skin.Of("well_copper").At(x, y, width, height, "out_slot").With(icon.In(0, 0, width, height, "icon"));

    /// <summary>The place for what is put in; while the machine works it looks like the others.</summary>
    public static QVButton InSlot(Image icon)
    {
        var button = Buttons.Holding(ButtonColor.PLUM, Skin.Plaque().Fill(4, 4, 4, 4, "inside"), icon.In(0, 0, width, height, "icon"));
        button.Faces = button.Faces! with { Disabled = Skin.Sprite("well_copper_raised") };
        button.dim_children = false;
        return button;
    }

    public static SceneObject At(this QVButton in_slot, float x, float y, string name) => in_slot.At(x, y, width, height + 3, name);

    /// <summary>The sign for an unknown time, over the lower edge of the picture on a building's card.</summary>
    public static SceneObject OfflineSign() =>
        new SceneObject("offline_label") { Rectangle.At(6, 70, 54, 12), Skin.WorldPlate() }.With(Text.Thin("(OFFLINE)").Fill(name: "text")).Hidden();
}
