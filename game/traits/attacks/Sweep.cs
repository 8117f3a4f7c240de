using Engine;

namespace Vostle;

/// <summary>Flies through a party. It takes whom it hits out of the list that it was given.</summary>
public abstract class Sweep : Component, IPhysics
{
    private List<WorldCharacter> targets = [];
    private Action<WorldCharacter>? on_impact;
    /// <summary>Its front always runs to the left: monsters to the right of it are struck at once.</summary>
    private float front;

    public float velocity = 0.015f;
    public float lifetime = 2;

    public void Init(List<WorldCharacter> targets, Action<WorldCharacter>? on_impact)
    {
        (this.targets, this.on_impact, front) = (targets, on_impact, Owner.X);
        Tweens.Later(lifetime, () => Destroy(Owner)).Real();
    }

    public void Step()
    {
        front -= velocity;
        // The picture flies the way it looks.
        Owner.X -= Math.Sign(Owner.ScaleX) * velocity;
        for (int i = targets.Count - 1; i >= 0; i--)
        {
            if (i >= targets.Count || !targets[i].Exists() || front > targets[i].Owner.X) continue;
            var target = targets[i];
            targets.RemoveAt(i);
            on_impact.Raise(target);
        }
    }
}
