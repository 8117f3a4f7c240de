using System.Numerics;

namespace Engine;

/// <summary>Throws its object: from then on it moves by its velocity and gravity, in world units.</summary>
public sealed class Arc : Component, IPhysics
{
    private Vector2 velocity;
    private bool isFlying;

    public void Launch(Vector2 velocity)
    {
        this.velocity = velocity;
        isFlying = true;
        if (Get<Smooth>() == null) Owner.Add<Smooth>();
    }

    public void Step()
    {
        if (!isFlying) return;
        velocity += Physics.Gravity * Clock.Step;
        Owner.WorldPosition += velocity * Clock.Step;
    }
}
