using Engine;

namespace Vostle;

/// <summary>Lightning, when the party enters an accursed map.</summary>
public sealed class AccursedFlash : Component
{
    public void Activate() { }
}
