using Vostle;

namespace Tests;

/// <summary>Three hours a dollar, out of at most four hundred that one can save up.</summary>
public sealed class GiftTimeTests : ShopStage
{
    private const int hour = 3600;

    public GiftTimeTests()
    {
        OpenShop();
        Data.join_date = Now;
    }

    private double HoursUntil(string id) => GiftTime.GetTimeUntilReady(shop.GetProductByID(id)!.Price).TotalHours;

    /// <summary>Days since the game began, and how many hours each gift takes from now on.</summary>
    [Theory]
    [InlineData(0, 0, 0, 30, 120, 270)]
    [InlineData(1, 0, 0, 6, 96, 246)]
    [InlineData(9, 0, 0, 0, 0, 54)]
    [InlineData(300, 0, 0, 0, 0, 0)]
    public void Who_has_played_longer_may_take_more(int days, double tiny, double small, double medium, double large, double massive)
    {
        Data.join_date -= days * 24 * hour;
        Assert.Equal([tiny, small, medium, large, massive], ((string[])["gems_tiny", "gems_small", "gems_medium", "gems_large", "gems_massive"]).Select(HoursUntil));
    }

    [Fact]
    public void Each_gift_uses_up_its_share_and_none_comes_early()
    {
        Data.join_date -= 300 * 24 * hour;
        Assert.Equal((BillerErrorCode.NONE, BillerErrorCode.NONE), (Buy("gems_large"), Buy("tickets_medium")));
        Assert.Equal((0, 110), (HoursUntil("third_team"), HoursUntil("gems_massive")));
        Assert.Equal((BillerErrorCode.NONE, BillerErrorCode.NONE), (Buy("gems_large"), Buy("gems_small")));
        Assert.Equal(BillerErrorCode.INSUFFICIENT_FUNDS, Buy("gems_tiny"));
        Assert.Equal((1400 + 1400 + 225, 250, 4), (Data.gems, Data.tickets, State.purchase_history.Count));

        Now += 5 * hour - 1;
        Assert.Equal(BillerErrorCode.INSUFFICIENT_FUNDS, Buy("gems_tiny"));
        Now += 1;
        Assert.Equal(BillerErrorCode.NONE, Buy("gems_tiny"));
        // A time warp is no waiting, and a code asks for none.
        Data.time_warp_offset += 1000 * hour;
        Assert.Equal((BillerErrorCode.INSUFFICIENT_FUNDS, true), (Buy("gems_tiny"), shop.Grant("gems_massive")));
        Assert.Equal(15, HoursUntil("gems_tiny"));
    }

    [Fact]
    public void A_wrong_clock_locks_nothing_and_without_one_nothing_is_given()
    {
        Now += 5000.0 * 24 * hour;
        Assert.Equal(BillerErrorCode.NONE, Buy("gems_massive"));
        Now -= 5000.0 * 24 * hour;
        Assert.Equal(15, HoursUntil("gems_tiny"));
        Now += 15 * hour;
        Assert.Equal(BillerErrorCode.NONE, Buy("gems_tiny"));

        WaitForGift();
        Now = -1;
        Data.gems = 5;
        Assert.Equal((BillerErrorCode.INSUFFICIENT_FUNDS, BillerErrorCode.NONE), (Buy("gems_tiny"), Buy("potions_health_large")));
    }
}
