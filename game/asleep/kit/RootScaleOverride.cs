using Engine;

namespace Vostle;

/// <summary>Shows pixel art at a whole size of its own, whatever the scale above it.</summary>
public sealed class RootScaleOverride : Component
{
    public float scale_multiplier = 0.5f;

    protected override void Started()
    {
        float scale = Owner.Parent!.WorldScale.X;
        Owner.Scale = new(MathF.Floor(scale * scale_multiplier) / scale);
    }
}
