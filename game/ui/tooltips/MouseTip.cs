using Engine;

namespace Vostle;

/// <summary>For what lies on a button, which still gets every press: a resting mouse is told what it is, and so is a finger that holds it to read.</summary>
public sealed class MouseTip : Tooltipped
{
    /// <summary>Longer than the slowest tap.</summary>
    private const float reading = 0.7f;

    private bool is_touched;
    private float held;

    private QVButton? Button => Owner.GetInParents<QVButton>();

    public override void Enter(in PointerEvent e)
    {
        (is_touched, held) = (true, 0);
        // Most fingers only press or scroll.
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
