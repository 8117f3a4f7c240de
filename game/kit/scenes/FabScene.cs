using Engine;

namespace Vostle;

/// <summary>Marks the root of a sub-screen, and tells of its coming and going.</summary>
public sealed class FabScene : Component
{
    public Action? on_transition_in_complete;
    /// <summary>Told just before the screen is destroyed: it gives back here what it took from the pool.</summary>
    public Action? on_transition_out_complete;
    public bool is_transitioning;
}
