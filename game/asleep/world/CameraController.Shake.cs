using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Shakes what is seen, by the real clock. The camera itself goes on following.</summary>
public partial class CameraController
{
    /// <summary>Seconds from one place of the picture to the next.</summary>
    private const float tick = 1 / 30f;
    /// <summary>The strength of either kind of shake, in world units.</summary>
    private const float momentary = 0.25f, continuous = 0.125f;

    private bool is_shaking_continuous;

    public bool is_shaking;

    /// <summary>Shakes ever less for so many seconds. Does nothing while another shake runs.</summary>
    public void Shake(float duration)
    {
        if (!is_shaking) Run(DoShakeMomentary(duration));
    }

    public void StartShake()
    {
        if (is_shaking_continuous) return;
        is_shaking_continuous = true;
        Run(DoShakeContinuous());
    }

    public void StopShake() => is_shaking_continuous = false;

    private IEnumerator<Wait> DoShakeMomentary(float duration)
    {
        using var rest = new Rest(this);
        for (double start = Clock.RealNow; Clock.RealNow - start < duration;)
        {
            float t = (float)(Clock.RealNow - start) / duration;
            Shift(momentary * (1 - t * t * (3 - 2 * t)) * new Vector2(0.5f, 0.25f));
            yield return Wait.RealSeconds(tick);
        }
    }

    private IEnumerator<Wait> DoShakeContinuous()
    {
        using var rest = new Rest(this);
        while (is_shaking_continuous)
        {
            Shift(EngineUtil.is_paused ? default : continuous * new Vector2(0.75f, 0.5f));
            yield return Wait.RealSeconds(tick);
        }
    }

    /// <summary>Moves the picture to a random place in an ellipse of this half width and height.</summary>
    private void Shift(Vector2 reach)
    {
        float angle = EngineRandom.Range(0, MathF.Tau), distance = MathF.Sqrt(EngineRandom.Value);
        Get<Camera>()!.Shift = reach * distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }

    /// <summary>However a shake ends, the picture stands still again.</summary>
    private sealed class Rest : IDisposable
    {
        private readonly CameraController shaken;

        public Rest(CameraController shaken)
        {
            this.shaken = shaken;
            shaken.is_shaking = true;
        }

        public void Dispose()
        {
            shaken.is_shaking = shaken.is_shaking_continuous = false;
            if (shaken.Get<Camera>() is { } camera) camera.Shift = default;
        }
    }
}
