using Engine;

namespace Vostle;

/// <summary>The tip of something that does nothing else when tapped. After a tap it stays to be read, since the finger has covered it.</summary>
public sealed class TappedTip : Tooltipped, IClick
{
    /// <summary>Seconds that the tip stays after a tap.</summary>
    private const float reading_time = 6;
    /// <summary>Seconds that a mouse or a finger rests on the object before its tip shows.</summary>
    private const float wait = 0.2f, wait_for_finger = 0.5f;

    private float ttl;
    private double time_since_touch;

    public void Click(in PointerEvent e)
    {
        Show();
        // A mouse still rests here, and closes the tip when it leaves.
        if (e.Id != Input.Mouse) (ttl, time_since_touch) = (reading_time, Input.TimeSinceTouch);
    }

    public override void Enter(in PointerEvent e)
    {
        ttl = 0;
        // A finger that comes down on a list mostly pushes it.
        SetMinHoverTime(e.Id == Input.Mouse ? wait : wait_for_finger);
        base.Enter(e);
    }

    public override void Exit(in PointerEvent e)
    {
        if (ttl <= 0) base.Exit(e);
    }

    public override void Frame(float dt)
    {
        base.Frame(dt);
        if (ttl <= 0) return;
        bool is_touched_elsewhere = Input.TimeSinceTouch < time_since_touch;
        (ttl, time_since_touch) = (is_touched_elsewhere ? 0 : ttl - Clock.RealDt, Input.TimeSinceTouch);
        if (ttl <= 0) Hide();
    }
}
