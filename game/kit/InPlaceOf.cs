using Engine;

namespace Vostle;

/// <summary>While it shows, something else doesn't.</summary>
public sealed class InPlaceOf : Component
{
    public SceneObject other;

    protected override void TurnedOn() => other.Active = false;

    protected override void TurnedOff() => other.Active = true;
}
