using Engine;

namespace Vostle;

/// <summary>Shields the upper bar, for tutorials.</summary>
public sealed class TopBlocker : Component
{
    public SceneObject part_1;
    public SceneObject part_2;
    public Group conditional_icon_group;
    /// <summary>The buttons that lead away from home, without the tower's.</summary>
    public Group? travel_signs;

    public void SetBlocking(bool val)
    {
        part_1.Active = part_2.Active = val;
        // These buttons turn grey: a pane over them wouldn't show that they are shut.
        if (travel_signs != null) travel_signs.Interactable = travel_signs.TakesTouches = !val;
        BlockConditionalIcons(val);
    }

    public void BlockConditionalIcons(bool val) => conditional_icon_group.TakesTouches = !val;
}
