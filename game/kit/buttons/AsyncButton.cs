using Engine;

namespace Vostle;

/// <summary>A stripe slides across a button while something loads.</summary>
public sealed class AsyncButton : Component, IFrame
{
    /// <summary>Layout units a second.</summary>
    private const float speed = 70;

    public Image loader_chunk;
    public bool do_animation;

    public void StartLoad() => do_animation = loader_chunk.Enabled = true;

    /// <summary>Hides the stripe where it is. The next load goes on from there.</summary>
    public void StopLoad() => do_animation = loader_chunk.Enabled = false;

    public void Frame(float dt)
    {
        if (!do_animation) return;
        var chunk = loader_chunk.Get<Rectangle>()!;
        if (chunk.X > Get<Rectangle>()!.Width) chunk.X = -chunk.Width;
        chunk.X += speed * dt;
    }
}
