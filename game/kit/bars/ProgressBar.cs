using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Shows how far something is, with a label if there is one: "125/250", "50%" or the time that is left.</summary>
public sealed class ProgressBar : Component
{
    /// <summary>The most digits of a number on the label.</summary>
    private const int digits = 3;

    public Rectangle fill;
    public Label? label;
    public float max_value;
    public float min_value;
    public LabelType label_type = LabelType.FRACTION;
    public string label_format = "{0}";
    public Direction direction = Direction.LEFT;

    /// <summary>The text that this bar wrote last, and the number and maximum it stands for.</summary>
    private (long number, float max, string text) written;

    /// <summary>Shows a progress between 0 and 1.</summary>
    public void SetProgress(float val)
    {
        var max = fill.AnchorMax;
        fill.AnchorMax = direction == Direction.LEFT ? new(val, max.Y) : new(max.X, val);
        if (!label.Exists()) return;
        // Most calls come every frame and change nothing; others may have written something else meanwhile.
        long number = Reckon(val);
        if (number != written.number || max_value != written.max || label.Text != written.text)
            written = (number, max_value, label.Text = string.Format(CultureInfo.InvariantCulture, label_format, Describe(number)));
    }

    private long Reckon(float val) => label_type switch
    {
        LabelType.PERCENT => (long)MathF.Floor(val * 100),
        LabelType.TIME => (long)MathF.Max(0, (1 - val) * (max_value - min_value)),
        // Without the thousandth, rounding could show one less than was reached.
        _ => (long)MathF.Floor(min_value + (max_value - min_value) * val + 0.001f),
    };

    private string Describe(long number) => label_type switch
    {
        LabelType.PERCENT => $"{number}%",
        LabelType.TIME => Countdown(number),
        _ => $"{Shorten(number)}/{Shorten(max_value)}",
    };

    /// <summary>A float is exact to seven digits. Those behind them would make 99.9B of 100B.</summary>
    private static string Shorten(float number) => NumberAbbreviator.Suffix((double)(decimal)number, digits);

    private static string Countdown(long seconds) => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}";
}
