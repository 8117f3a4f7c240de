using Engine;

namespace Vostle;

/// <summary>A ring of light and a column over whoever returns to life.</summary>
public sealed class ResurrectionFx : Component, IPooled
{
    public AnimatedSprite base_spr;
    public AnimatedSprite column_spr;

    public void Taken()
    {
        base_spr.Stop();
        base_spr.Play(() => Pool.Return(Owner));
        column_spr.Stop();
        column_spr.Play();
    }
}
