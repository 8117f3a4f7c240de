using Engine;

namespace Vostle;

/// <summary>The tip of something that lies on a button. It appears under a resting mouse; the button still gets every press.</summary>
public sealed class MouseTip : Tooltipped
{
    private QVButton? Button => Owner.GetInParents<QVButton>();

    public override void Enter(in PointerEvent e)
    {
        // A finger here only presses or scrolls.
        if (e.Id == Input.Mouse) base.Enter(e);
        Button?.Enter(e);
    }

    public override void Exit(in PointerEvent e)
    {
        base.Exit(e);
        Button?.Exit(e);
    }
}
