using Engine;

namespace Vostle;

/// <summary>A full-screen picture covers its parent with a tenth to spare and keeps its shape.</summary>
public sealed class CoverScaler : Component
{
    private const float base_width = 1080, base_height = 1920, spare = 1.1f;

    public bool auto_start = true;

    protected override void Started()
    {
        if (auto_start) DoScale();
    }

    public void DoScale()
    {
        var parent = Owner.Parent!.Get<Rectangle>()!.Size;
        float f = MathF.Max(parent.Y * spare / base_height, parent.X * spare / base_width);
        Get<Rectangle>()!.Size = new(base_width * f, base_height * f);
    }
}
