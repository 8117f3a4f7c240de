/*
 * Checks the words that TimespanHelpers finds for past, future and plain spans, mostly at the
 * edges between two units.
 */
using Vostle;

namespace Tests;

public sealed class TimespanHelpersTests
{
    private const double Day = 86400;

    /// <summary>
    /// Parts of a unit are cut off: 20 days are 2.86 weeks and give 2. A year begins at 365 days,
    /// so 362 days still count as 12 months.
    /// </summary>
    [Theory]
    [InlineData(-5, "Just now")]
    [InlineData(59.9, "Just now")]
    [InlineData(60, "1 minute ago")]
    [InlineData(119, "1 minute ago")]
    [InlineData(120, "2 minutes ago")]
    [InlineData(3 * Day, "3 days ago")]
    [InlineData(20 * Day, "2 weeks ago")]
    [InlineData(362 * Day, "12 months ago")]
    [InlineData(365 * Day, "1 year ago")]
    [InlineData(729 * Day, "1 year ago")]
    [InlineData(730 * Day, "2 years ago")]
    public void Past(double seconds, string expected) =>
        Assert.Equal(expected, TimespanHelpers.HumanizePast(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// The named unit is an upper limit and no demand: "days" keeps 10 days from becoming a week,
    /// while "years" still lets them be 1 week.
    /// </summary>
    [Theory]
    [InlineData(-5, "", "0 seconds left")]
    [InlineData(0.5, "", "0 seconds left")]
    [InlineData(1.5, "", "1 second left")]
    [InlineData(5400, "", "1 hour left")]
    [InlineData(10 * Day, "", "1 week left")]
    [InlineData(10 * Day, "days", "10 days left")]
    [InlineData(400 * Day, "days", "400 days left")]
    [InlineData(1.5 * Day, "days", "1 day left")]
    [InlineData(10 * Day, "years", "1 week left")]
    public void Future(double seconds, string largest_unit, string expected) =>
        Assert.Equal(expected, TimespanHelpers.HumanizeFuture(TimeSpan.FromSeconds(seconds), largest_unit));

    [Fact]
    public void Plain() => Assert.Equal("2 hours", TimespanHelpers.Humanize(TimeSpan.FromHours(2)));
}
