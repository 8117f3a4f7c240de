/*
 * Checks the text and the fill of a progress bar for three kinds of label.
 */
using Vostle;

namespace Tests;

public sealed class ProgressBarTests : UiFixture
{
    /// <summary>
    /// Percent is cut, not rounded: 0.999 gives 99. Time is what remains, max * (1 - progress),
    /// with hours running past 24 and nothing below zero; the fill isn't held back and takes 1.5 as
    /// it is.
    /// </summary>
    [Theory]
    [InlineData(LabelType.FRACTION, 250, 0.5f, "125/250")]
    [InlineData(LabelType.FRACTION, 250, 1, "250/250")]
    [InlineData(LabelType.FRACTION, 1e11f, 0.5f, "50B/100B")]
    [InlineData(LabelType.PERCENT, 0, 0.999f, "99%")]
    [InlineData(LabelType.PERCENT, 0, 0.29f, "29%")]
    [InlineData(LabelType.TIME, 90_000, 0, "25:00:00")]
    [InlineData(LabelType.TIME, 3725, 0, "1:02:05")]
    [InlineData(LabelType.TIME, 90_000, 1.5f, "0:00:00")]
    public void Says_how_far_it_is(LabelType type, float max, float progress, string expected)
    {
        var bar = Bars.Gold(Text.Thin());
        (bar.label_type, bar.max_value, bar.label_format) = (type, max, "({0})");
        bar.SetProgress(progress);
        Assert.Equal($"({expected})", bar.label!.Text);
        Assert.Equal(progress, bar.fill.AnchorMax.X);
    }
}
