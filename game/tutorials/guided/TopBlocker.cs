using Engine;

namespace Vostle;

/// <summary>Shields the upper bar, for tutorials.</summary>
public sealed class TopBlocker : Component
{
    public SceneObject part_1;
    public SceneObject part_2;
    public Group conditional_icon_group;
    /// <summary>The signs over the world that lead away from home, but for the tower's.</summary>
    public Group? travel_signs;

    public void SetBlocking(bool val)
    {
        part_1.Active = part_2.Active = val;
        // No pane lies over the signs, so they are switched off.
        if (travel_signs != null) travel_signs.Interactable = travel_signs.TakesTouches = !val;
        BlockConditionalIcons(val);
    }

    public void BlockConditionalIcons(bool val) => conditional_icon_group.TakesTouches = !val;
}
