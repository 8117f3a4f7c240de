using Engine;

namespace Vostle;

/// <summary>A label that says how long something lasts. It gets a new text only when a second has gone.</summary>
public sealed class Countdown(Label label, Func<TimeSpan, string> describe)
{
    private long shown = long.MinValue;

    public void Show(TimeSpan left)
    {
        // The end is told apart from the last second before it, which has no whole second left either.
        long seconds = left > TimeSpan.Zero ? left.Ticks / TimeSpan.TicksPerSecond : left.Ticks / TimeSpan.TicksPerSecond - 1;
        if (seconds == shown) return;
        shown = seconds;
        label.Text = describe(left);
    }
}
