using Engine;

namespace Vostle;

/// <summary>A pillar of light for somebody who returns. It goes back to the pool once its ring has spread.</summary>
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

    public void Returned() { }
}
