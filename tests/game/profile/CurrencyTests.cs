using Vostle;

namespace Tests;

public class CurrencyTests : ProfileFixture
{
    [Fact]
    public void What_cannot_be_paid_changes_nothing()
    {
        var changes = new List<(long, long, SourcesAndSinks)>();
        Data.gold = 100;
        profile.on_change_gold += (delta, balance, source) => changes.Add((delta, balance, source));

        profile.AddGold(-101, SourcesAndSinks.LEVEL_UP_CHARACTERS);
        profile.AddGold(-100, SourcesAndSinks.FAST_TRAVEL);

        Assert.Equal([(-100, 0, SourcesAndSinks.FAST_TRAVEL)], changes);
    }

    [Fact]
    public void Gains_count_for_the_records_spending_does_not()
    {
        profile.AddGold(500, SourcesAndSinks.LOOT);
        profile.AddGold(-200, SourcesAndSinks.FAST_TRAVEL);
        profile.AddGems(50, SourcesAndSinks.PEEL);

        Assert.Equal((300, 500, 500, 50), (Data.gold, Data.total_gold_acquired, Data.most_gold_held, Data.gems));
    }

    [Fact]
    public void Large_amounts_are_added_in_full_and_never_wrap()
    {
        int? reported = null;
        HearReports((name, fields) => reported = name == "earn_gold" ? (int)fields["amount"] : reported);

        for (int i = 0; i < 30; i++) profile.AddGold(5_000_000_000, SourcesAndSinks.LOOT);
        Assert.Equal(150_000_000_000, Data.gold);
        Assert.Equal(705032704, reported);

        profile.AddGold(long.MaxValue, SourcesAndSinks.LOOT);
        profile.AddGold(5, SourcesAndSinks.LOOT);
        Assert.Equal((long.MaxValue, long.MaxValue), (Data.gold, Data.total_gold_acquired));
    }
}
