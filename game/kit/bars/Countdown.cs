using Engine;

namespace Vostle;

/// <summary>A label that says how long something lasts. It gets a new text only when a second has gone.</summary>
public sealed class Countdown(Label label, Func<TimeSpan, string> describe)
{
    private long shown = long.MinValue;

    public void Show(TimeSpan left)
    {
        long seconds = left.Ticks / TimeSpan.TicksPerSecond;
        if (seconds == shown) return;
        shown = seconds;
        label.Text = describe(left);
    }
}
