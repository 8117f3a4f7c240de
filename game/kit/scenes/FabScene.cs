using Engine;

namespace Vostle;

/// <summary>On the root of every sub-screen.</summary>
public sealed class FabScene : Component
{
    public Action? on_transition_in_complete;
    /// <summary>Just before it is destroyed: screens give back here what they took from the pool.</summary>
    public Action? on_transition_out_complete;
    public bool is_transitioning;
}
