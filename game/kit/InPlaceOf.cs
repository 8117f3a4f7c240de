using Engine;

namespace Vostle;

/// <summary>Hides something else while its own object is shown.</summary>
public sealed class InPlaceOf : Component
{
    public SceneObject other;

    protected override void TurnedOn() => other.Active = false;

    protected override void TurnedOff() => other.Active = true;
}
