using Engine;

namespace Vostle;

/// <summary>Hides another object while its own is shown.</summary>
public sealed class InPlaceOf : Component
{
    public SceneObject other;

    protected override void TurnedOn() => other.Active = false;

    protected override void TurnedOff() => other.Active = true;
}
