/*
 * Checks the tower's daily keys, its entry texts, its lord's lines and the fading icon of a
 * running potion. Most tests call static functions with plain numbers, times being seconds; only
 * the icon is built on the canvas and stepped by hand.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class TowerTests : UiFixture
{
    private const double day = 86400;

    /// <summary>
    /// Calendar days count, not elapsed time: one second across midnight is enough, while 86399
    /// seconds within a day are not. A last time on a later day than now also makes keys due. The
    /// rows with now at -1 do not follow the day rule.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, true)]
    [InlineData(-1, 5 * day, false)]
    [InlineData(6 * day, 6 * day - 1, true)]
    [InlineData(6 * day - 1, 5 * day, false)]
    [InlineData(6 * day, 5 * day, true)]
    [InlineData(5 * day - 1, 5 * day + 10, true)]
    public void Keys_come_back_once_a_day(double now, double last, bool are_due) => Assert.Equal(are_due, TowerLord.AreKeysDue(now, last));

    /// <summary>
    /// 05:07:09 into the day leaves 18:52:51. Midnight itself reads zero, not 24 hours, and time 0
    /// gives the offline text instead.
    /// </summary>
    [Theory]
    [InlineData(0, "(OFFLINE)")]
    [InlineData(3 * day + 5 * 3600 + 7 * 60 + 9, "MORE KEYS 18:52:51")]
    [InlineData(3 * day, "MORE KEYS 00:00:00")]
    public void The_timer_runs_to_midnight(double now, string text) => Assert.Equal(text, TowerEntryScene.DescribeTimer(now));

    [Fact]
    public void A_floor_without_words_has_those_of_the_floor_below()
    {
        Assert.NotEmpty(TowerEntryScene.GetDescription(3, 20));
        Assert.Equal(TowerEntryScene.GetDescription(3, 20), TowerEntryScene.GetDescription(203, 20));
    }

    [Theory]
    [InlineData(0, 4, true, "Nice work")]
    [InlineData(0, 4, false, "Huh")]
    [InlineData(0, 19, true, "You didn't")]
    [InlineData(1, 19, false, "My army")]
    [InlineData(1, 4, false, null)]
    [InlineData(2, 19, false, null)]
    public void Its_lord_speaks_after_some_floors(int depth, int floor, bool is_first, string? beginning)
    {
        string? line = TowerLord.GetLine(new(depth, floor, WorldID.TOWER), 20, is_first);
        if (beginning == null) Assert.Null(line);
        else Assert.StartsWith(beginning, line);
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(17, 0.8f)]
    [InlineData(4.001f, 0.6f)]
    public void The_icon_of_a_potion_pales_with_the_time(float left, float alpha)
    {
        var icon = Templates.Make<GlobalStatusEffectsViewItem>(Templates.Get("status_effect_item"), canvas);
        icon.Init(null, new Potion(left));
        // A step of zero seconds applies the colour without using up time.
        icon.Frame(0);
        Assert.Equal(alpha, icon.Get<Image>()!.Color.A, 0.001f);
    }

    /// <summary>
    /// Holds its remaining time still, as a share of 30 seconds: 17 left is about 0.57.
    /// </summary>
    private sealed class Potion(float left) : IItemImpl
    {
        public void Activate(Action<bool> on_complete) => on_complete(true);
        public bool IsDone() => false;
        public void Step(float dt) { }
        public float GetTimeRemaining() => left;
        public float GetRelativeTimeRemaining() => left / 30;
        public Dictionary<string, object> GetDescriptionParams() => [];
    }
}
