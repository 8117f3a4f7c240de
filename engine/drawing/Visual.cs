namespace Engine;

/// <summary>What its object shows: one for each object.</summary>
public abstract class Visual : Component
{
    public Rgba Color { get; set; } = Rgba.White;

    internal override void Attached() => Owner.Visual = this;

    /// <summary>Draws itself. The matrix leads from the object's coordinates to screen pixels, y up.</summary>
    internal abstract void Draw(Batch batch, in Affine toScreen, float alpha);
}
