/*
 * Redeems promo codes through a PromoCodeHost against a faked web answer and checks what reaches
 * the profile. Serve fixes the server's result and has to come before Redeem, which sends the
 * codes and then runs the game for 0.2 seconds so that the callbacks arrive. These append to the
 * shared answers list, which grows through a test, so a Single() on it holds only before a second
 * payment attempt.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class PromoCodeTests : ProfileFixture
{
    private readonly PromoCodeHost codes;
    private readonly List<bool> answers = [];

    public PromoCodeTests()
    {
        var scene = Templates.Place(new("scene") { new PlayScene { Enabled = false }, new QVIAPCatalogHost() });
        codes = Templates.Place(new("codes") { new PromoCodeHost { play_scene = scene.Get<PlayScene>()!, catalog = scene.Get<QVIAPCatalogHost>()! } }).Get<PromoCodeHost>()!;
        (Data.gold, Data.gems, Data.redeemed_promo_codes) = (0, 0, []);
    }

    /// <summary>
    /// In this raw string single braces are literal and the doubled pair inserts the text, so
    /// result has to be valid JSON itself.
    /// </summary>
    private void Serve(string result) => host.Web.On("/default/codes", _ => new(200, $$"""{ "id": "0", "result": {{result}} }"""));

    /// <summary>
    /// The codes go out before the game runs a frame, so several in one call are under way
    /// together; a second call starts after the first has been answered.
    /// </summary>
    private void Redeem(params string[] all)
    {
        foreach (string code in all) codes.Redeem(code, answers.Add);
        host.Run(0.2f);
    }

    /// <summary>
    /// Characters may be given by number or by name, and an unknown product_id does not stop the
    /// payment. One bad character does: 16 is good, but 99999 beside it leaves gems, gold and
    /// monsters at zero.
    /// </summary>
    [Theory]
    [InlineData("""{ "gems": 5, "gold": 70 }""", true, 0)]
    [InlineData("""{ "gems": 5, "gold": 70, "characters": [16, "TOAD"], "product_id": "nothing" }""", true, 2)]
    [InlineData("""{ "gems": 5, "gold": 70, "characters": [16, 99999] }""", false, 0)]
    [InlineData("""{ "gems": 5, "gold": 70, "characters": ["NO_SUCH_MONSTER"] }""", false, 0)]
    [InlineData("""{ "gems": "many" }""", false, 0)]
    public void A_reward_is_paid_as_a_whole_or_not_at_all(string result, bool is_paid, int monsters)
    {
        Serve(result);
        Redeem("plum");
        Assert.Equal([is_paid], answers);
        Assert.Equal(is_paid ? (5, 70) : (0, 0), (Data.gems, Data.gold));
        Assert.Equal((monsters, is_paid), (Data.character_inventory.Count, profile.HasRedeemedCode("PLUM")));
    }

    [Fact]
    public void A_potion_for_a_full_bag_can_be_fetched_later()
    {
        // The first refusal must not mark the code as redeemed, or the second attempt, with room
        // in the bag, would fail too.
        Serve("""{ "gems": 5, "product_id": "potions_revive" }""");
        while (Data.item_inventory.Count < VostleProfileModel.max_num_items) Data.item_inventory.Add(new(ItemType.REVIVE));
        Redeem("plum");
        Assert.Equal((0, 6, false), (Data.gems, Data.item_inventory.Count, answers.Single()));
        Assert.StartsWith("This reward can't", codes.refusal);
        Data.item_inventory.Clear();
        Redeem("plum");
        Assert.Equal((5, 1), (Data.gems, Data.item_inventory.Count));
    }

    [Fact]
    public void A_pull_from_an_empty_box_can_be_fetched_after_its_refill()
    {
        Serve("""{ "gems": 5, "product_id": "creature_box_low" }""");
        var box = ((CreatureBoxProduct)codes.catalog.GetProductByID("creature_box_low")!).GetGachapon();
        while (box.GetNumPullsRemaining() > 0) box.Pull();
        Redeem("plum");
        Assert.Equal((0, false), (Data.gems, answers.Single()));
        Assert.StartsWith("This reward can't", codes.refusal);
        box.Reset();
        Redeem("plum");
        Assert.Equal((5, 1), (Data.gems, Data.reroll_inventory.Count));
    }

    [Fact]
    public void A_code_that_is_sent_twice_pays_once()
    {
        Serve("""{ "gems": 5 }""");
        Redeem("plum", "Plum", "pear");
        Redeem("PLUM");
        // Plum and pear pay 5 each. Three requests for four calls mean that one of the repeats is
        // refused without asking the server.
        Assert.Equal((10, 3), (Data.gems, host.Web.Sent.Count(request => request.Address.Contains("codes"))));
        Assert.Equal([true, false, true, false], answers);
    }

    [Fact]
    public void An_answer_with_an_error_pays_nothing_whatever_else_it_holds()
    {
        host.Web.On("/default/codes", static _ => new(200, """{ "id": "0", "result": { "gems": 5 }, "error": { "code": 1, "message": "", "data": "" } }"""));
        Redeem("plum");
        Assert.Equal((0, false, false), (Data.gems, answers.Single(), profile.HasRedeemedCode("PLUM")));
        Assert.StartsWith("Invalid code. It may be expired or fake.", codes.refusal);
    }

    [Fact]
    public void After_four_codes_the_settings_have_to_be_opened_anew()
    {
        Serve("""{ "gems": 1 }""");
        // The five codes leave before an answer is in, so the limit has to count attempts and not
        // payments.
        Redeem("a", "b", "c", "d", "e");
        Assert.Equal((4, 4), (Data.gems, host.Web.Sent.Count(request => request.Address.Contains("codes"))));
    }

    /// <summary>The server gives nothing twice.</summary>
    [Fact]
    public void Who_closes_the_settings_too_early_gets_the_reward_all_the_same()
    {
        Serve("""{ "gems": 5 }""");
        // The helper would run the game first; here the host has to be destroyed while the answer
        // is still on its way.
        codes.Redeem("plum", answers.Add);
        Objects.Destroy(codes.Owner);
        host.Run(0.2f);
        Assert.Equal(5, Data.gems);
    }
}
