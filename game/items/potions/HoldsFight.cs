using Engine;

namespace Vostle;

/// <summary>While somebody chooses whom to help, nobody else falls. Whoever has gone away doesn't stop the fight for long.</summary>
public sealed class HoldsFight : Component, IFrame
{
    private const string pause_tag = "choice";
    private const float patience = 15;

    private float time_held;

    protected override void TurnedOn() => Pauser.instance.Pause(true, pause_tag);

    protected override void TurnedOff() => Pauser.instance.Pause(false, pause_tag);

    public void Frame(float dt)
    {
        time_held += EngineUtil.SeenDt;
        if (MathF.Min(time_held, Input.TimeIdle) > patience && Pauser.instance.IsHeldBy(pause_tag)) Pauser.instance.Pause(false, pause_tag);
    }
}
