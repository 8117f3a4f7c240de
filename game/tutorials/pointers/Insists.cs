using Engine;

namespace Vostle;

/// <summary>Where a lesson lets nothing be pressed, a tap makes its hand say so.</summary>
public sealed class Insists : Component, IClick
{
    public void Click(in PointerEvent e) => VostleUtil.GetPointerMaster()?.Insist();
}
