using Engine;

namespace Vostle;

/// <summary>For what lies on a button, which still gets every press: a resting mouse is told what it is.</summary>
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
