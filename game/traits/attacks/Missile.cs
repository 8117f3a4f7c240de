using Engine;

namespace Vostle;

/// <summary>A flying thing that ends where it strikes.</summary>
public abstract class Missile : Component
{
    /// <summary>Plays when it strikes.</summary>
    public AnimatedSprite impact_fx;

    protected override void Created()
    {
        impact_fx.Stop();
        impact_fx.Get<SpriteRenderer>()!.Color = Rgba.White.Fade(0);
    }

    protected void Burst()
    {
        Get<SpriteRenderer>()!.Enabled = false;
        impact_fx.Get<SpriteRenderer>()!.Color = Rgba.White;
        impact_fx.Play(() => Destroy(Owner));
    }
}
