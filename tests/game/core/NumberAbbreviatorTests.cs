using Vostle;

namespace Tests;

public sealed class NumberAbbreviatorTests
{
    [Theory]
    [InlineData(0, 3, "0")]
    [InlineData(0.5, 3, "0")]
    [InlineData(999.9, 3, "999")]
    [InlineData(-1500, 3, "-1500")]
    [InlineData(1000, 1, "1K")]
    [InlineData(1234, 1, "1K")]
    [InlineData(1234, 3, "1.23K")]
    [InlineData(12345, 3, "12.3K")]
    [InlineData(123456, 2, "123K")]
    [InlineData(100500, 3, "100K")]
    [InlineData(999999, 3, "999K")]
    [InlineData(1005000, 3, "1.00M")]
    [InlineData(1999999, 3, "1.99M")]
    [InlineData(2.5e12, 3, "2.5t")]
    [InlineData(999999999999999, 3, "999t")]
    [InlineData(999999999999999872, 3, "999q")]
    [InlineData(1e30, 3, "1n")]
    [InlineData(1e33, 3, "1?")]
    public void Amounts_are_cut(double number, int digits, string expected) =>
        Assert.Equal(expected, NumberAbbreviator.Suffix(number, digits));

    [Fact]
    public void Scientific_form_rounds() => Assert.Equal("1.23e5", NumberAbbreviator.Scientific(123456, 2));
}
