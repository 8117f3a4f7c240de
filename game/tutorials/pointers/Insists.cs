using Engine;

namespace Vostle;

/// <summary>A pane over what a lesson has shut: a tap on it makes the lesson's hand nod.</summary>
public sealed class Insists : Component, IClick
{
    public PointerMaster? pointer_master;

    public void Click(in PointerEvent e) => pointer_master?.Insist();
}
