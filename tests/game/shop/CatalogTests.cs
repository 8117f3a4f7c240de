/*
 * Checks the catalogue's prices, discounts and times of sale. The tests set the shop's state, its
 * promotions or the clock and then read the product's price or availability. A clock of -1 stands
 * for having no network time.
 */
using Vostle;

namespace Tests;

public sealed class CatalogTests : ShopStage
{
    public CatalogTests() => OpenShop();

    [Fact]
    public void Money_has_a_sign_and_the_game_s_own_currencies_have_none()
    {
        Assert.Equal(["15", "$49.99", "500"], ((string[])["warp_small", "gems_large", "monster_pack_high"]).Select(id => $"{shop.GetProductByID(id)!.Price}"));
        // Dollars get a sign, separators and cents; any other currency here is a bare number.
        Assert.Equal(["$1,250.00", "1750"],
            [new FiatPrice(1250, "usd", new LocalPriceFormatter()).ToString(), new FiatPrice(1750, "tickets", new LocalPriceFormatter()).ToString()]);
    }

    [Theory]
    [InlineData("gems", 150, "150", "icon_gems")]
    [InlineData("glims", 90, "90", "icon_gold")]
    [InlineData("usd", 6, "72h", "icon_hours")]
    [InlineData("usd", 100, "1200h", "icon_hours")]
    public void A_price_shows_its_currency_or_the_hours_it_takes(string currency, int amount, string text, string icon)
    {
        var view = Prices.View();
        // A price in dollars is shown as waiting time at twelve hours a dollar, so 6 becomes 72h.
        view.Init(new FiatPrice(amount, currency, new LocalPriceFormatter()));
        Assert.Equal((text, icon), (view.text.Text, view.icon.Sprite!.Name));
    }

    /// <summary>Except what is called after the potion or the monsters in it.</summary>
    [Fact]
    public void Everything_has_a_name_and_a_word_about_it() =>
        Assert.Equal(["potions", "creature_sets", "creature_singles"], shop.catalog_model.GetProducts()
            .Where(static product => product.GetMetadata("title") == "" || product.GetMetadata("description") == "")
            .Select(static product => product.Category).Distinct());

    [Fact]
    public void A_price_that_nobody_has_set_is_an_error()
    {
        var prices = QVIAPCatalogHost.CreateLocalPriceResolver();
        // The resolver throws and names the product, so a missing price cannot pass for a free
        // one.
        foreach (string id in (string[])["no_ads", "potions_speed_large"])
            Assert.Equal("price not resolvable for product id " + id, Assert.Throws<KeyNotFoundException>(() => prices.GetPrice(id)).Message);
    }

    [Theory]
    [InlineData("drop_booster_1", 0.3f, 70)]
    [InlineData("warp_small", 0.3f, 10)]
    [InlineData("creature_box_medium", 0.5f, 37)]
    [InlineData("warp_large", 1f, 0)]
    [InlineData("warp_large", 0f, 100)]
    public void A_discount_leaves_whole_gems_and_the_price_itself(string id, float discount, int price)
    {
        var product = Get<BaseProduct>(id);
        // The full price is cloned before the promotion runs, so that the comparison below would
        // notice a change to og_price itself.
        var full = product.og_price.Clone();
        shop.AddPromotion(new() { id = "sale", category = product.Category, end_time = double.MaxValue, GetDiscount = _ => discount });
        shop.GetPromotionRunner().DoIt();
        // The discount is the share taken off, and what remains is cut to whole gems: 15 less 30%
        // is 10.5 and becomes 10, 75 less half is 37.5 and becomes 37.
        Assert.Equal((price, full.Amount), (product.Price.Amount, product.og_price.Amount));
    }

    /// <summary>Quantity, status, start and end by the clock that stands at 1000; without the network's time; with it.</summary>
    [Theory]
    [InlineData(1, ProductStatus.AVAILABLE, -1, -1, true, true)]
    [InlineData(0, ProductStatus.AVAILABLE, -1, -1, false, false)]
    [InlineData(1, ProductStatus.UNAVAILABLE, -1, -1, false, false)]
    [InlineData(1, ProductStatus.AVAILABLE, -1, 1001, false, true)]
    [InlineData(1, ProductStatus.AVAILABLE, -1, 1000, false, false)]
    [InlineData(1, ProductStatus.AVAILABLE, 1000, -1, false, true)]
    [InlineData(1, ProductStatus.AVAILABLE, 1001, -1, false, false)]
    public void What_is_on_sale(int quantity, ProductStatus status, double start, double end, bool offline, bool online)
    {
        // A date of -1 sets no limit. The list has to be in place before the product is looked up.
        State.product_availability = [new("tickets_tiny", quantity, status) { start_date = start, end_date = end }];
        var product = shop.GetProductByID("tickets_tiny")!;
        Now = -1;
        // Without the network's time, a product with a start or an end is not sold at all; one
        // without dates is.
        Assert.Equal(offline, product.IsAvailable());
        Now = 1000.9;
        // At 1000.9 a start of 1000 has come and an end of 1000 has passed, while 1001 is still
        // ahead for both. The start is included, the end is not.
        Assert.Equal(online, product.IsAvailable());
    }

    [Fact]
    public void The_starter_packs_are_sold_for_three_days()
    {
        string[] packs = ["starter_pack", "starter_pack_small"];
        Now = -1;
        // Without the network's time the countdown does not begin: the packs report -1 s and stay
        // off sale until it is started again with a valid clock.
        shop.StartNBPCountdown();
        Assert.Equal(TimeSpan.FromSeconds(-1), shop.GetTimeUntilProductExpires(packs[0]));
        Now = 1000.5;
        Assert.DoesNotContain(packs, id => shop.GetProductByID(id)!.IsAvailable());
        shop.StartNBPCountdown();
        (double from_now, TimeSpan left)[] times =
            [(0, TimeSpan.FromDays(3)), (3 * 86400 - 1, TimeSpan.FromSeconds(1)), (3 * 86400, TimeSpan.Zero), (1e9, TimeSpan.Zero)];
        foreach (var (from_now, left) in times)
        {
            // The countdown began at 1000.5 but is reckoned from the whole second 1000. At 1000 +
            // 259199 one second is left; at 1000 + 259200 the packs are gone, and the time left
            // stays at zero from then on.
            Now = 1000 + from_now;
            Assert.Equal(left, shop.GetTimeUntilProductExpires(packs[0]));
            Assert.All(packs, id => Assert.Equal(left > TimeSpan.Zero, shop.GetProductByID(id)!.IsAvailable()));
        }
        Now = -1;
        // When the clock is lost later, the time left reads as endless, but the packs are still
        // not sold.
        Assert.Equal(TimeSpan.MaxValue, shop.GetTimeUntilProductExpires(packs[0]));
        Assert.DoesNotContain(packs, id => shop.GetProductByID(id)!.IsAvailable());
    }

    /// <summary>
    /// Level 6 falls back to no boost and a price of 0; it is not held at the values of level 5.
    /// The boosts of gold and drops agree at these levels, as do the prices of the gold booster and
    /// the auto tapper.
    /// </summary>
    [Theory]
    [InlineData(0, 1f, 0)]
    [InlineData(4, 1.85f, 300)]
    [InlineData(5, 2f, 500)]
    [InlineData(6, 1f, 0)]
    public void Boosters_help_up_to_level_five(int level, float boost, int price) =>
        Assert.Equal((boost, boost, price, price),
            (GoldBoosterHelpers.GetBoost(level), DropBoosterHelpers.GetBoost(level), GoldBoosterHelpers.GetPrice(level), AutoTapperHelpers.GetPrice(level)));
}
