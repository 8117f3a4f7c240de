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
