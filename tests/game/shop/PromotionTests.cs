/*
 * Tests how promotions are scheduled, started and ended, and what they do to prices, titles and
 * reminders. No frames run by themselves here: a test plans promotions, moves Now where it needs
 * to, and calls the runner's Step. The shop's start and expire events are written to heard in the
 * order they come, so a test can check that each came once and on time.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class PromotionTests : ShopStage
{
    private readonly List<string> heard = [];

    private PromotionRunner Runner => shop.GetPromotionRunner();

    /// <summary>
    /// The shop has to be open before the handlers are attached, as they belong to that shop.
    /// </summary>
    public PromotionTests()
    {
        OpenShop();
        shop.on_start_promotion += promotion => heard.Add($"{promotion.def_id} starts");
        shop.on_expire_promotion += promotion => heard.Add($"{promotion.def_id} ends");
    }

    private static DateTime Day(int day, int hour = 0) => new(2026, 1, day, hour, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The id is made of category and start, so two plans that agree in both would share it.
    /// AddPromotion throws if the time collides with another promotion of the category.
    /// </summary>
    private Promotion Plan(string category, double start, double end)
    {
        var promotion = new Promotion { id = $"{category}{start}", def_id = category, category = category, start_time = start, end_time = end };
        Runner.AddPromotion(promotion);
        return promotion;
    }

    [Fact]
    public void A_gem_sale_gives_half_as_much_again()
    {
        PromotionUtils.ScheduleGemFlashSale(Runner, Day(7));
        var pack = Get<GemProduct>("gems_small");
        // Scheduling alone changes nothing; the bonus appears with the next step.
        Assert.Equal("225", pack.GetTitle());
        Runner.Step(0.1);
        // The two numbers are start and end in seconds. They lie 86,340 apart, which is 23 hours
        // and 59 minutes.
        Assert.Equal("gems_flash_sale_63903340800_63903427140", Runner.GetActivePromotions().Single().id);
        // Half of 225 on top makes 337.5, which is cut to 337, and the purchase pays that same
        // number.
        Assert.Equal("337 <size=8>(225+50%)</size>", pack.GetTitle());
        WaitForGift();
        Assert.Equal((BillerErrorCode.NONE, 337L), (Buy("gems_small"), Data.gems));
    }

    [Fact]
    public void Every_sale_has_a_banner()
    {
        PromotionUtils.ScheduleGemFlashSale(Runner, Day(7));
        PromotionUtils.ScheduleGachaFlashSale(Runner, Day(7));
        PromotionUtils.ScheduleWarpFlashSale(Runner, Day(7));
        Runner.Step(0.1);
        Assert.Equal(3, Runner.GetActivePromotions().Count);
        Assert.All(Runner.GetActivePromotions(), static sale => Assert.NotNull(sale.GetBanner!()));
        // Half off 150 and 75 gives 75 and, rounded down, 37; 30% off 50 gives 35.
        Assert.Equal((75m, 37m, 35m),
            (shop.GetProductByID("creature_box_high")!.Price.Amount, shop.GetProductByID("creature_box_medium")!.Price.Amount,
            shop.GetProductByID("warp_medium")!.Price.Amount));
    }

    [Fact]
    public void Two_sales_of_one_category_may_not_even_touch()
    {
        PromotionUtils.ScheduleGemFlashSale(Runner, Day(10));
        // Sales on neighbouring days fit because each ends a minute before midnight. A sale of
        // another category may share the day.
        PromotionUtils.ScheduleGemFlashSale(Runner, Day(11));
        PromotionUtils.ScheduleGachaFlashSale(Runner, Day(10));
        double end = Runner.promotions[1].end_time;
        // Starting in the very second another sale ends is refused and leaves the list as it was;
        // one second later is accepted.
        Assert.Throws<InvalidOperationException>(() => Plan("gems", end, end + 1));
        Assert.Equal(3, Runner.promotions.Count);
        Plan("gems", end + 1, end + 2);
    }

    [Fact]
    public void Sales_start_and_end_once_and_whoever_fails_to_listen_ends_none()
    {
        Plan("warps", Now + 10, Now + 20);
        // This listener throws at the start, yet the end must still be announced.
        shop.on_start_promotion += static _ => throw new InvalidOperationException("a broken page");
        host.ExpectError("a broken page");
        for (int i = 0; i < 30; i++)
        {
            Now++;
            Runner.Step(1);
            // Now is raised before the step, so at i == 9 it has reached the planned start, ten
            // seconds on.
            if (i == 9) Assert.Equal(["warps starts"], heard);
        }
        Assert.Equal(["warps starts", "warps ends"], heard);
        Assert.True(Runner.time_until_next_step < 0);
    }

    /// <summary>The computer has slept: the network's time leaps while no frame passes.</summary>
    [Fact]
    public void A_sale_neither_waits_for_frames_nor_outlasts_them()
    {
        Plan("warps", Now + 3600, Now + 7200);
        Runner.Step(0.02);
        foreach (var (leap, news) in (ReadOnlySpan<(int, string[])>)[(3600, ["warps starts"]), (3600, ["warps starts", "warps ends"])])
        {
            Now += leap;
            // The step is only 0.02 seconds long while Now leaps an hour, so start and end must
            // follow the network's time, not the sum of the steps.
            Runner.Step(0.02);
            Assert.Equal(news, heard);
        }
    }

    [Fact]
    public void Without_the_network_s_time_it_is_asked_for_less_and_less_often()
    {
        OpenShop(date: null);
        var asked = new List<double>();
        const double step = 0.25;
        for (double time = 0; time < 13; time += step)
        {
            long before = Runner.num_failed_calls;
            Runner.Step(time == 0 ? 0 : step);
            if (Runner.num_failed_calls > before) asked.Add(time);
        }
        // The gaps grow by half a second each time: 0.5, 1, 1.5 and so on up to 3. The next call
        // would come at 14, after the loop has ended.
        Assert.Equal([0, 0.5, 1.5, 3, 5, 7.5, 10.5], asked);
    }

    /// <summary>As the lesson about time warps does it.</summary>
    [Fact]
    public void A_gift_ends_when_it_is_told_to()
    {
        var gift = new Promotion
        {
            id = "gift", def_id = "gift", category = "warps", end_time = double.MaxValue,
            GetDiscount = static product => product.Id == "warp_medium" ? 1 : 0,
        };
        shop.AddPromotion(gift);
        Runner.Step(0.1);
        string[] warps = ["warp_small", "warp_medium", "warp_large"];
        Assert.Equal([15, 0, 100], warps.Select(id => shop.GetProductByID(id)!.Price.Amount));
        gift.end_time = 0;
        // The end time was changed without the runner being told, so it is made to look again at
        // the next step.
        Runner.ForceStep();
        Runner.Step(0.1);
        Assert.Equal([15, 50, 100], warps.Select(id => shop.GetProductByID(id)!.Price.Amount));
        Assert.Equal(["gift starts", "gift ends"], heard);
    }

    /// <summary>Of what comes first, or not at all.</summary>
    [Fact]
    public void A_minimised_game_reminds_of_the_next_flash_sale()
    {
        Templates.Place(new("hub") { new NotificationHub() }).Get<NotificationHub>()!.Init();
        PromotionUtils.ScheduleWarpFlashSale(Runner, Day(30));
        Runner.OnPause(true);
        // The reminder is due one minute after the sale starts.
        Assert.Equal(("Flash Sale! - 30% off time warps for 24 hours only!", Day(30).AddMinutes(1)),
            Reminders.Waiting.Select(static one => (one.Text, one.Due)).Single());
        Reminders.CancelAll();
        // This promotion comes before the warp sale but is no flash sale. No reminder is set then,
        // not even for the later sale.
        Plan("packs", Now + 10, Now + 20);
        Runner.OnPause(true);
        Assert.Empty(Reminders.Waiting);
    }
}
