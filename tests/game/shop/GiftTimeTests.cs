using Vostle;

namespace Tests;

/// <summary>Twelve hours a dollar, out of at most twelve hundred that one can save up.</summary>
public sealed class GiftTimeTests : ShopStage
{
    private const int hour = 3600;

    public GiftTimeTests()
    {
        OpenShop();
        Data.join_date = QVTime.instance.NowSecs;
    }

    /// <summary>Days since the game began, the hours that have come together, and which chests of gems can be taken.</summary>
    [Theory]
    [InlineData(0, 240, "tiny small medium")]
    [InlineData(14, 576, "tiny small medium")]
    [InlineData(15, 600, "tiny small medium large")]
    [InlineData(300, 1200, "tiny small medium large massive")]
    public void Who_has_played_longer_may_take_more(int days, int hours, string chests)
    {
        Data.join_date -= days * 24 * hour;
        Assert.Equal(hours, GiftTime.GetSavedHours());
        Assert.Equal(chests, string.Join(' ', ((string[])["tiny", "small", "medium", "large", "massive"])
            .Where(size => GiftTime.IsReady(shop.GetProductByID("gems_" + size)!.Price))));
    }

    [Fact]
    public void Each_purchase_uses_up_its_share_and_none_comes_early()
    {
        Assert.Equal((BillerErrorCode.NONE, BillerErrorCode.NONE), (Buy("gems_small"), Buy("tickets_tiny")));
        Assert.Equal((60, BillerErrorCode.INSUFFICIENT_FUNDS), (GiftTime.GetSavedHours(), Buy("drop_booster")));
        Assert.Equal((225, 50, 2), (Data.gems, Data.tickets, State.purchase_history.Count));
        QVTime.instance.NowSecs += 60 * hour - 1;
        Assert.Equal(BillerErrorCode.INSUFFICIENT_FUNDS, Buy("drop_booster"));
        QVTime.instance.NowSecs += 1;
        Assert.Equal((BillerErrorCode.NONE, 0), (Buy("drop_booster"), GiftTime.GetSavedHours()));
        // A time warp is no waiting, and a code asks for none.
        Data.time_warp_offset += 1000 * hour;
        Assert.Equal((BillerErrorCode.INSUFFICIENT_FUNDS, true), (Buy("gems_tiny"), shop.Grant("gems_massive")));
    }

    /// <summary>
    /// Begins with so many hours. "+9" and "-9" set the clock by days, "w9" waits hours, "s9" spends dollars' worth, "s" whatever is there.
    /// What has been spent and what is left afterwards are never more than was there, what was waited, and what the clock may give once.
    /// </summary>
    [Theory]
    [InlineData(1200, "+365 s5 -365", 60, 1140)]
    [InlineData(1200, "+365 s5 -365 w60", 60, 1200)]
    [InlineData(1200, "-365 s5 w5 +365", 60, 1145)]
    [InlineData(1200, "-2000 s +2000 -2000 +2000", 1200, 0)]
    [InlineData(240, "-2000 w5 +2000 w5 -2000 w5 +2000", 0, 255)]
    [InlineData(240, "+5000 s -5000 w60", 1200, 60)]
    [InlineData(240, "+365 s -365 +365 s -365 +365 s -365", 1200, 0)]
    [InlineData(240, "+365 s -365 +30 s -30 +365 s -365 +20 s -20 +900 s -900", 1440, 0)]
    [InlineData(1200, "s +30 s -30 +365 s -365 +3000 s -3000", 2400, 0)]
    public void A_clock_that_was_wrong_takes_nothing_and_gives_nothing_again(int hours, string life, int spent, int left)
    {
        WaitForGift(hours);
        Assert.Equal(hours, GiftTime.GetSavedHours());
        int num_spent = 0;
        foreach (string step in life.Split(' '))
        {
            int number = step.Length > 1 ? int.Parse(step.TrimStart('w', 's')) : GiftTime.GetSavedHours() / 12;
            if (step[0] == 's')
            {
                num_spent += 12 * number;
                if (number > 0) GiftTime.Use(new FiatPrice(number, "usd", null!));
            }
            else if (step[0] == 'w') Wait(number);
            else QVTime.instance.NowSecs += number * 24.0 * hour;
            GiftTime.GetSavedHours();
        }
        Assert.Equal((spent, left), (num_spent, GiftTime.GetSavedHours()));
    }

    private static void Wait(int hours)
    {
        for (int i = 0; i < hours; i++)
        {
            QVTime.instance.NowSecs += hour;
            GiftTime.GetSavedHours();
        }
    }

    [Fact]
    public void A_wrong_clock_locks_nothing()
    {
        double now = QVTime.instance.NowSecs;
        QVTime.instance.NowSecs += 5000.0 * 24 * hour;
        Assert.Equal(BillerErrorCode.NONE, Buy("gems_massive"));
        QVTime.instance.NowSecs = now;
        Assert.Equal(0, GiftTime.GetSavedHours());
        QVTime.instance.NowSecs += 60 * hour;
        Assert.Equal(BillerErrorCode.NONE, Buy("gems_tiny"));
    }
}
