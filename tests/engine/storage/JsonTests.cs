using System.Text.Json.Serialization;
using Engine;

namespace Tests;

public sealed class JsonTests
{
    private enum Kind { None, Some }

    private sealed class Saved
    {
        [JsonNumberHandling(JsonNumberHandling.WriteAsString | JsonNumberHandling.AllowReadingFromString)]
        public long Gold = 1500;
        public Kind Kind = Kind.Some;
        public List<int> Ids = [1];
        public double Ratio = double.NaN;
        public long Doubled => Gold * 2;
    }

    [Fact]
    public void Records_are_written_by_their_fields() =>
        Assert.Equal("""{"Gold":"1500","Kind":1,"Ids":[1],"Ratio":"NaN"}""", Json.Write(new Saved()));

    [Theory]
    [InlineData("""{"Gold":"7","Unknown":{"x":1}}""")]
    [InlineData("""{"Gold":7}""")]
    public void Missing_and_unknown_keys_do_no_harm(string text)
    {
        var saved = Json.Read<Saved>(text)!;
        Assert.Equal((7, Kind.Some, 1), (saved.Gold, saved.Kind, saved.Ids.Count));
    }
}
