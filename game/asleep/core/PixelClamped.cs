using Engine;

namespace Vostle;

/// <summary>Follows its parent from side to side in whole pixels.</summary>
public sealed class PixelClamped : Component, IFrame
{
    public void Frame(float dt)
    {
        float step = EngineUtil.GetRootScale() / EngineUtil.pixels_per_unit;
        Owner.WorldPosition = Owner.WorldPosition with { X = step * MathF.Truncate(Owner.Parent!.WorldPosition.X / step) };
    }
}
