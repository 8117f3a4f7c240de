using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The movement with which a dialog comes or goes.</summary>
public abstract class DialogTransition(Dialog dialog)
{
    public readonly Dialog dialog = dialog;

    public abstract void Start(Action? on_complete);

    public virtual void Step(float dt) { }

    /// <summary>Half a screen down, in the canvas's units.</summary>
    protected static Vector2 BelowScreen() => new(0, -Screen.Height / EngineUtil.GetRootScale() * 0.5f);
}
