namespace Engine;

public enum EaseKind
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InQuart, OutQuart, InOutQuart,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    OutBounce,
    /// <summary>Sweeps between start and end; the amount is their number, an even one ends at the start.</summary>
    Flash,
}

public static class Ease
{
    /// <summary>The usual amount of "back": the value goes a tenth beyond its end.</summary>
    private const float Overshoot = 1.70158f;

    /// <summary>The share of the way at the share <paramref name="t"/> of the time. The amount is the overshoot of "back" or the sweeps of "flash".</summary>
    public static float Value(EaseKind kind, float t, float amount = 0) => kind switch
    {
        EaseKind.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        EaseKind.OutSine => MathF.Sin(t * MathF.PI / 2),
        EaseKind.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        EaseKind.InQuad => t * t,
        EaseKind.OutQuad => t * (2 - t),
        EaseKind.InOutQuad => InOut(EaseKind.InQuad, t, 0),
        EaseKind.InQuart => t * t * t * t,
        EaseKind.OutQuart => 1 - Value(EaseKind.InQuart, 1 - t),
        EaseKind.InOutQuart => InOut(EaseKind.InQuart, t, 0),
        EaseKind.InCirc => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)),
        EaseKind.OutCirc => 1 - Value(EaseKind.InCirc, 1 - t),
        EaseKind.InOutCirc => InOut(EaseKind.InCirc, t, 0),
        EaseKind.InBack => Back(t, amount == 0 ? Overshoot : amount),
        EaseKind.OutBack => 1 - Back(1 - t, amount == 0 ? Overshoot : amount),
        EaseKind.InOutBack => InOut(EaseKind.InBack, t, (amount == 0 ? Overshoot : amount) * 1.525f),
        EaseKind.OutBounce => Bounce(t),
        EaseKind.Flash => Sweep(t, MathF.Max(1, amount)),
        _ => t,
    };

    private static float InOut(EaseKind half, float t, float amount) =>
        t < 0.5f ? Value(half, 2 * t, amount) / 2 : 1 - Value(half, 2 - 2 * t, amount) / 2;

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    private static float Bounce(float t)
    {
        const float Gravity = 7.5625f, Unit = 1 / 2.75f;
        if (t < Unit) return Gravity * t * t;
        if (t < 2 * Unit) return Gravity * (t -= 1.5f * Unit) * t + 0.75f;
        if (t < 2.5f * Unit) return Gravity * (t -= 2.25f * Unit) * t + 0.9375f;
        return Gravity * (t -= 2.625f * Unit) * t + 0.984375f;
    }

    private static float Sweep(float t, float sweeps)
    {
        float at = t * sweeps % 2;
        if (t >= 1) at = sweeps % 2;
        return at <= 1 ? at : 2 - at;
    }
}
