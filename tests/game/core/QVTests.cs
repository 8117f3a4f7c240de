using Vostle;
using static Vostle.QV;

namespace Tests;

public sealed class QVTests
{
    [Theory]
    [InlineData("en", "", "a", "a and b", "a, b, and c", "a, b, c, d, and e")]
    [InlineData("pt-br", "", "a", "a and b", "a, b, and c", "a, b, c, d, and e")]
    [InlineData("pt-BR", "", "a", "a e b", "a, b e c", "a, b, c, d e e")]
    [InlineData("ru", "", "a", "a и b", "a, b и c", "a, b, c, d и e")]
    [InlineData("zh", "", "a", "a和b", "a、b和c", "a、b、c、d和e")]
    public void Things_are_listed(string language, string none, string one, string two, string three, string five)
    {
        string List(int count) => I18N.LocalizeEnumeration([.. "abcde"[..count].Select(c => $"{c}")], language);
        Assert.Equal([none, one, two, three, five], [List(0), List(1), List(2), List(3), List(5)]);
    }

    [Fact]
    public void A_timeline_fires_each_time_once()
    {
        var timeline = new TimelineScheduler();
        var fired = new List<string>();
        foreach (var (name, time) in new[] { ("late", 2f), ("early", 1f) })
        {
            timeline.AddNamedTime(name, time);
            timeline.DoAtNamedTime(name, () => fired.Add(name));
        }
        Assert.ThrowsAny<ArgumentException>(() => timeline.AddNamedTime("late", 3));
        timeline.Step(1.5f);
        Assert.Equal(["early"], fired);
        Assert.True(timeline.HasPendingTimes());
        timeline.Step(0.5f);
        timeline.Step(9);
        Assert.Equal(["early", "late"], fired);
        Assert.False(timeline.HasPendingTimes());
    }

    [Fact]
    public void Vectors_keep_their_rules()
    {
        Assert.Equal(new Vector3(0, 0, 1), Vector3.Cross(Vector3.right, Vector3.up));
        Assert.Equal(new Vector3(0, 3, 0), Vector3.Project(new(2, 3), new(0, 9)));
        Assert.Equal(Vector3.zero, new Vector3(1e-6f, 0).normalized);
        Assert.True(new Vector2(1, 1) == new Vector2(1, 1.000001f));
        Assert.False(new Vector2(1, 1).Equals(new Vector2(1, 1.000001f)));
        Assert.Equal("(1.0, -2.5, 0.0)", $"{new Vector3(1, -2.5f)}");
        Assert.Equal("Invalid Vector2 index!", Assert.Throws<IndexOutOfRangeException>(() => Vector2.one[2]).Message);

        Assert.Equal(90, Util.AngleSigned(Vector3.right, Vector3.up, Vector3.forward), 3);
        Assert.Equal(-90, Util.AngleSigned(Vector3.right, Vector3.up, Vector3.back), 3);
        Assert.Equal(new Vector3(1, 1), Util.CatmullRom(0, new(0, 0), new(1, 1), new(2, 0), new(3, 1)));
        Assert.Equal(new Vector3(2, 0), Util.CatmullRom(1, new(0, 0), new(1, 1), new(2, 0), new(3, 1)));
    }

    [Fact]
    public void A_damped_follower_arrives_without_overshooting()
    {
        Vector2 place = new(0, 0), velocity = new(0, 0), target = new(10, 0);
        float last = 0;
        for (int i = 0; i < 200; i++)
        {
            place = Vector2.SmoothDamp(place, target, ref velocity, 0.3f, 100, 1 / 60f);
            Assert.InRange(place.x, last, 10);
            last = place.x;
        }
        Assert.Equal(10, last, 0.01f);
    }

    [Theory]
    [InlineData(0.2f, 0.4f, 0.6f)]
    [InlineData(1, 0, 0.5f)]
    [InlineData(0.3f, 0.3f, 0.3f)]
    [InlineData(0, 0.7f, 0.1f)]
    public void Colours_survive_the_way_over_hue(float r, float g, float b)
    {
        Color.RGBToHSV(new(r, g, b), out float h, out float s, out float v);
        var back = Color.HSVToRGB(h, s, v);
        Assert.Equal(r, back.r, 5);
        Assert.Equal(g, back.g, 5);
        Assert.Equal(b, back.b, 5);
    }

    [Fact]
    public void Clamps_and_conversions()
    {
        Assert.Equal(3, QVMath.Clamp(5f, 3, 1));
        Assert.Equal(new Engine.Rgba(1, 0, 0, 1), QVConversions.ToEngineColor(new(1, 0, 0, 0.5f)));
    }
}
