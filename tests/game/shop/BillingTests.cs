/*
 * Checks what a purchase takes, gives and records, for gems, for money and by promo code. Tests
 * buy through the shop that the base class opens and compare the biller's answer with the
 * profile's Data. The constructor gives 1000 gems, so a refused purchase shows as exactly 1000
 * left.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class BillingTests : ShopStage
{
    public BillingTests()
    {
        OpenShop();
        Data.gems = 1000;
    }

    [Theory]
    [InlineData(200, BillerErrorCode.NONE, 0, 3)]
    [InlineData(199, BillerErrorCode.INSUFFICIENT_FUNDS, 199, 0)]
    public void The_last_gem_counts(int gems, BillerErrorCode answer, int left, int level)
    {
        Data.gems = gems;
        Assert.Equal(answer, Buy("auto_tapper_2"));
        // A purchase for gems leaves purchase_history empty even when it succeeds.
        Assert.Equal((left, level, State.purchase_history.Count), (Data.gems, Data.auto_tapper_level, 0));
        Assert.Equal(level > 0, !shop.GetProductByID("auto_tapper_2")!.IsAvailable());
    }

    /// <summary>Nobody pays for what wouldn't come, and everybody gets an answer.</summary>
    [Fact]
    public void What_cannot_be_delivered_is_not_paid()
    {
        for (int i = 0; i < VostleProfileModel.max_num_items; i++) Data.item_inventory.Add(new(ItemType.REVIVE));
        // no room, no party, no portal, not open yet
        foreach (string id in (string[])["potions_revive", "wormhole_small", "monster_pack_low", "tower_bundle", "third_team", "creature_box_low_reset"])
            Assert.Equal((id, BillerErrorCode.UNKNOWN, 1000L), (id, Buy(id), Data.gems));

        // A monster that no table knows is forced into the box. The purchase fails with an error
        // in the log, and neither the gems nor the box's 15 pieces are touched.
        Get<CreatureBoxProduct>("creature_box_low").Force((CharacterPersonality)99_999, null);
        host.ExpectError("99999");
        Assert.Equal((BillerErrorCode.UNKNOWN, 1000L, 15), (Buy("creature_box_low"), Data.gems, shop.GetQuantity("creature_box_low")));
        // Nor does a code get lost in an empty box.
        foreach (var capsule in Get<CreatureBoxProduct>("creature_box_medium").GetGachapon().capsules) capsule.quantity = 0;
        Assert.Equal((BillerErrorCode.UNKNOWN, 1000L, false), (Buy("creature_box_medium"), Data.gems, shop.Grant("creature_box_medium")));
        Assert.Empty(Data.reroll_inventory);
    }

    [Fact]
    public void A_sale_that_ends_while_somebody_pays_still_holds()
    {
        shop.AddPromotion(new() { id = "sale", category = "creature_boxes", end_time = double.MaxValue, GetDiscount = static _ => 0.5f });
        shop.GetPromotionRunner().DoIt();
        // Handlers run in the order they were added: the first ends the sale as soon as the gems
        // change, the second recalculates the prices. The full price of 75 is thus back before Buy
        // has returned, yet the buyer has paid half of it, 37.5 cut to 37, and keeps 963.
        profile.on_change_gems += (_, _, _) => shop.GetPromotion("sale")!.end_time = 0;
        profile.on_change_gems += (_, _, _) => shop.GetPromotionRunner().DoIt();
        Assert.Equal((BillerErrorCode.NONE, 963L), (Buy("creature_box_medium"), Data.gems));
        Assert.Equal(75, shop.GetProductByID("creature_box_medium")!.Price.Amount);
    }

    [Fact]
    public void Purchases_for_money_are_noted_last()
    {
        var order = new List<string>();
        HearReports((name, fields) =>
        {
            if (name == "transaction") order.Add($"{fields["item_id"]} {fields["price"]}");
        });
        var product = Get<GemProduct>("gems_medium");
        product.biller.OnSuccess += () => order.Add($"heard {shop.HasPurchased(product.Id)}");
        WaitForGift();
        product.Buy(_ => order.Add($"answered {shop.HasPurchased(product.Id)}"));
        // The buyer's callback comes first, then OnSuccess, then the transaction report.
        // HasPurchased is still false in both callbacks and true only once Buy is over.
        Assert.Equal(["answered False", "heard False", "gems_medium 19.99"], order[^3..]);
        Assert.True(shop.HasPurchased(product.Id));

        Assert.Equal((BillerErrorCode.NONE, 2000L, 1), (Buy("gems_medium"), Data.gems, Data.character_inventory.Count));
        OpenShop();
        // The bonus is gone only for the size already bought.
        Assert.False(Get<GemProduct>("gems_medium").HasBonus());
        Assert.True(Get<GemProduct>("gems_massive").HasBonus());
    }

    [Theory]
    [InlineData("gems_tiny", 200, true)]
    [InlineData("gems_tiny", 500, false)]
    [InlineData("potions_revive", 200, false)]
    public void The_first_purchase_for_money_brings_a_backup_unless_the_question_fails(string id, int status, bool is_enabled)
    {
        // The handler has to be in place before the savior starts. The row with potions keeps the
        // normal answer and still gets no backup, because they cost gems and not money.
        if (status != 200) host.Web.On("/default/save", _ => new(status));
        Templates.Place(new("cloud") { new CloudSavior() });
        host.Frame();
        Buy(id);
        host.Run(30, dt: 0.1f);
        Assert.Equal(is_enabled, Data.cloud_save_enabled);
    }

    /// <summary>Otherwise the shop would sell it again, and only its gems would come.</summary>
    [Fact]
    public void What_a_promo_code_gives_counts_as_bought()
    {
        Assert.True(shop.Grant("auto_tapper_0") && shop.Grant("third_team"));
        // The 150 gems above the starting 1000 come with what was granted.
        Assert.Equal((1, 1150L, true), (Data.auto_tapper_level, Data.gems, profile.IsPartyUnlocked(2)));
        Assert.Equal(BillerErrorCode.UNKNOWN, Buy("auto_tapper_0"));
        Assert.False(shop.Grant("a_castle") || shop.Grant("monster_pack_low") || shop.Grant("wormhole_large"));
        // The three refused grants leave no trace; only the two that succeeded are in the history.
        Assert.Equal(2, State.purchase_history.Count);
    }
}
