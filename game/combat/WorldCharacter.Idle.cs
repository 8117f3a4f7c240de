using Engine;

namespace Vostle;

/// <summary>The bounce of a body that stands.</summary>
public partial class WorldCharacter
{
    public TweenSequence idle_tween;
    /// <summary>Game time; negative while it doesn't idle.</summary>
    public double idle_start_time = -1;
    public double next_bounce_pulse_time = -1;

    public void PlayIdle() { }

    public void StopIdle(bool is_pretty) { }

    public bool IsIdling() => false;
}
