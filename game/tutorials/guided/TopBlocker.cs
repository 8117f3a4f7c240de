using Engine;

namespace Vostle;

/// <summary>Shields the upper bar, for tutorials.</summary>
public sealed class TopBlocker : Component
{
    public SceneObject part_1;
    public SceneObject part_2;
    public Group conditional_icon_group;
    /// <summary>Those that lead away from home; the tower's stands before its wall and isn't among them.</summary>
    public Group? travel_signs;

    public void SetBlocking(bool val)
    {
        part_1.Active = part_2.Active = val;
        // They hang over the world, where no pane would tell that they are shut.
        if (travel_signs != null) travel_signs.Interactable = travel_signs.TakesTouches = !val;
        BlockConditionalIcons(val);
    }

    public void BlockConditionalIcons(bool val) => conditional_icon_group.TakesTouches = !val;
}
