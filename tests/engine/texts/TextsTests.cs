using Engine;

namespace Tests;

public sealed class TextsTests
{
    [Fact]
    public void Named_places_are_filled()
    {
        Texts.Add("test_potion", "Heals {[amount]}% for {[duration]} s, {[amount]}%!");
        Assert.Equal("Heals 2.5% for 30 s, 2.5%!", Texts.Get("test_potion", ("amount", 2.5), ("duration", 30)));
        Assert.Equal("Heals 1% for {[duration]} s, 1%!", Texts.Fill(Texts.Get("test_potion"), new Dictionary<string, string> { ["amount"] = "1" }));
        Assert.Equal("", Texts.Get("test_missing", ("amount", 1)));
    }
}
