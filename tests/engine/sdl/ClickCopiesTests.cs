using Engine;

namespace Tests;

public sealed class ClickCopiesTests
{
    // letters: a press (p) or release (r) of the left button, P or R of the right one; numbers: the display's time of each
    [Theory]
    [InlineData("pprr", new uint[] { 7, 7, 90, 90 }, "p r ")]
    [InlineData("prpr", new uint[] { 7, 8, 7, 8 }, "pr  ")]
    [InlineData("prprprpr", new uint[] { 7, 8, 50, 51, 7, 8, 50, 51 }, "prpr    ")]
    [InlineData("pPrR", new uint[] { 7, 7, 8, 8 }, "pPrR")]
    [InlineData("prpr", new uint[] { 4294967290, 4294967295, 4, 9 }, "prpr")]
    [InlineData("prpr", new uint[] { 7, 8, 3000000000, 3000000050 }, "prpr")]
    public void Each_click_counts_once(string told, uint[] times, string heard)
    {
        var copies = new ClickCopies();
        Assert.Equal(heard, string.Concat(told.Select((one, i) => copies.Knows(char.ToLower(one) == 'p', char.IsLower(one) ? 1 : 3, times[i]) ? ' ' : one)));
    }
}
