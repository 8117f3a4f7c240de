using Engine;

namespace Vostle;

/// <summary>A number that counts up or down to its new value, so that one sees what has changed.</summary>
public sealed class RollingNumber(Label label, Func<double, string> format)
{
    /// <summary>Seconds of a usual change.</summary>
    private const float time = 0.35f;

    private double shown = double.NaN, target = double.NaN;
    private Tween tween;

    public readonly Label label = label;

    /// <summary>Shows a new value. Instantly when it belongs to something else than the one before.</summary>
    public void Show(double value, bool instant = false)
    {
        if (value == target && !instant) return;
        tween.Kill();
        target = value;
        if (instant || double.IsNaN(shown)) Write(value);
        else Roll(shown, time);
    }

    /// <summary>Counts to the shown value once more, from an earlier one.</summary>
    public void CountFrom(double before, float time)
    {
        tween.Kill();
        Roll(before, time);
    }

    private void Roll(double from, float time)
    {
        double to = target;
        Write(from);
        tween = Tweens.Value(0, 1, time, share => Write(from + (to - from) * share)).Real().Bind(label);
    }

    private void Write(double value)
    {
        shown = value;
        label.Text = format(value);
    }
}
