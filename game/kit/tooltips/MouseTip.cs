using Engine;

namespace Vostle;

/// <summary>The tip of something that lies on a button. It appears under a resting mouse or a finger that holds on; the button still gets every press.</summary>
public sealed class MouseTip : Tooltipped
{
    /// <summary>Seconds after which a finger reads and no longer taps.</summary>
    private const float reading = 0.7f;

    private bool is_touched;
    private float held;

    private QVButton? Button => Owner.GetInParents<QVButton>();

    public override void Enter(in PointerEvent e)
    {
        (is_touched, held) = (true, 0);
        // A finger only presses or scrolls, unless it holds on.
        if (e.Id == Input.Mouse) base.Enter(e);
        Button?.Enter(e);
    }

    public override void Exit(in PointerEvent e)
    {
        is_touched = false;
        base.Exit(e);
        Button?.Exit(e);
    }

    public override void Frame(float dt)
    {
        base.Frame(dt);
        if (!is_touched || Button is not { State: ControlState.Pressed } button)
        {
            held = 0;
            return;
        }
        held += Clock.RealDt;
        if (held < reading) return;
        Show();
        if (IsShown) button.LetGo();
    }
}
