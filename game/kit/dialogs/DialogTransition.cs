using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The movement with which a dialog comes or goes.</summary>
public abstract class DialogTransition(Dialog dialog)
{
    public readonly Dialog dialog = dialog;

    public abstract void Start(Action? on_complete);

    public virtual void Step(float dt) { }

    /// <summary>Where the panel lies just out of sight: below its place, with its upper edge on the lower edge of the screen.</summary>
    protected Vector2 BelowScreen()
    {
        var panel = dialog.content;
        float screen = Screen.Height / EngineUtil.GetRootScale(), area = panel.Owner.Parent?.Get<Rectangle>()?.Height ?? 0;
        // Panels may hang from any point of their area, and that stands in the middle of the screen.
        return new(panel.X, (0.5f - panel.AnchorMin.Y) * area - screen / 2 - panel.Max.Y);
    }
}
