using System.Numerics;
using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class DropCardTests : UiFixture
{
    private readonly VostleProfileModel profile;
    private readonly DropMessages messages;

    public DropCardTests()
    {
        profile = VostleUtil.GetProfile();
        profile.Reset();
        profile.data.gems = 100;
        messages = Templates.Make<DropMessages>(Templates.Get("hud/over/drop_messages"), canvas);
    }

    private RerollableDropItem Card => messages.active_items!;

    private RerollAccum Fails => profile.data.character_reroll_accums.Single(accum => accum.rarity == CharacterRarity.COMMON);

    private CharacterInstance Drop(CharacterPersonality kind, CharacterSourcesAndSinks reason = CharacterSourcesAndSinks.DROP)
    {
        var monster = profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null);
        profile.AddCharacterToRerollInventory(monster, reason, true);
        host.Run(0.6f);
        return monster;
    }

    /// <summary>Both presses, with this luck.</summary>
    private void Reroll(double luck)
    {
        EngineRandom.Source = new SteeredRandom(luck, 0);
        Card.reroll_button.Press();
        Card.reroll_button.Press();
    }

    [Fact]
    public void What_explains_the_reroll_lies_beside_the_card()
    {
        canvas.Add([new("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } }]);
        Drop(TOAD);
        foreach (var explained in (SceneObject[])[Card.reroll_button.Owner, Card.roll_meter.Owner])
        {
            host.MovePointer(Ui.Centre(explained));
            host.Run(1);
            Assert.True(canvas.Child("tooltip")!.Get<Rectangle>()!.Corners[0].Y > Card.ribbon.Get<Rectangle>()!.Corners[2].Y);
            host.MovePointer(default);
            host.Run(1);
        }
    }

    [Fact]
    public void Cards_come_one_after_the_other_while_the_game_stands_still()
    {
        var (toad, mage) = (Drop(TOAD), Drop(MAGE));
        Assert.Same(toad, Card.synced_character);
        Card.keep_button.Press();
        // The countdown ends and the button is pressed again during the fade.
        Card.ttl = 0.01f;
        host.Run(0.1f);
        Card.keep_button.Press();
        Card.reroll_button.Press();
        host.Run(0.3f);
        Assert.Same(mage, Card.synced_character);
        host.Run(0.5f);
        Assert.Equal(0, Clock.Scale);
        Card.keep_button.Press();
        host.Run(0.4f);
        Assert.Equal((1f, false), (Clock.Scale, messages.IsDropping()));
        Assert.Equal([toad, mage], profile.data.character_inventory);
        Assert.Empty(profile.data.reroll_inventory);
    }

    [Fact]
    public void Whoever_is_in_the_bag_already_is_not_given_twice()
    {
        var toad = Drop(TOAD);
        profile.KeepStaleRerolls();
        Card.keep_button.Press();
        Assert.Equal([toad], profile.data.character_inventory);
    }

    /// <summary>The capsule of a rare one opens first.</summary>
    [Theory]
    [InlineData(TOAD, 5.5f)]
    [InlineData(OCTOPUS, 5.5f)]
    [InlineData(GRIFFIN, 6.6f)]
    [InlineData(ANGEL, 7.3f)]
    public void Whoever_is_not_answered_for_is_kept_after_five_seconds(CharacterPersonality kind, float seconds)
    {
        var monster = Drop(kind);
        host.Run(seconds - 0.7f);
        Assert.Empty(profile.data.character_inventory);
        host.Run(0.3f);
        Assert.Equal([monster], profile.data.character_inventory);
        host.Run(0.3f);
        Assert.False(messages.IsDropping());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(40, true)]
    public void A_tap_that_was_meant_for_the_game_is_no_answer(float way, bool is_answer)
    {
        profile.AddCharacterToRerollInventory(profile.CreateCharacter(CharacterDefStore.Get(TOAD), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        var place = Ui.Centre(Card.keep_button.Owner);
        Card.activation_start_pos = place - new Vector2(way, 0);
        host.MovePointer(place);
        host.Run(0.1f);
        host.Tap(place);
        host.Run(0.1f);
        Assert.Equal(is_answer, Card.is_closing);
    }

    [Fact]
    public void A_finger_that_comes_down_before_anybody_has_seen_the_card_is_no_answer()
    {
        host.Pointer = 0;
        profile.AddCharacterToRerollInventory(profile.CreateCharacter(CharacterDefStore.Get(TOAD), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Run(0.05f);
        host.Hold(Card.keep_button.Owner, 0.1f);
        host.Run(0.1f);
        Assert.False(Card.is_closing);
        host.Tap(Card.keep_button.Owner);
        host.Run(0.1f);
        Assert.True(Card.is_closing);
    }

    [Fact]
    public void A_tap_opens_the_capsule_at_once_and_is_no_answer()
    {
        var angel = Drop(ANGEL);
        Assert.False(Card.drop_icon.IsLive);
        for (int i = 0; i < 2; i++)
        {
            host.Tap(Card.keep_button.Owner);
            host.Run(0.2f);
        }
        Assert.Equal((true, "Angel", false), (Card.drop_icon.IsLive, Card.drop_text.Text, Card.is_closing));
        host.Run(0.6f);
        Assert.Equal((1, 1), (Card.panel.Owner.ScaleX, Card.drop_icon.Owner.ScaleX));
        host.Tap(Card.keep_button.Owner);
        host.Run(0.4f);
        Assert.Equal([angel], profile.data.character_inventory);
        Assert.False(messages.IsDropping());
    }

    [Fact]
    public void What_the_shop_hands_out_has_its_card_there()
    {
        Drop(TOAD, CharacterSourcesAndSinks.GACHA);
        Assert.False(messages.IsDropping());
    }

    [Fact]
    public void A_lost_reroll_keeps_the_monster_and_counts()
    {
        var toad = Drop(TOAD);
        Reroll(0.5);
        Assert.Equal((95, 1), (profile.data.gems, Fails.num_rerolls));
        Assert.Equal([toad], profile.data.character_inventory);
        host.Run(0.9f);
        Assert.False(Card.is_closing);
        host.Run(0.4f);
        Assert.False(messages.IsDropping());
    }

    [Theory]
    [InlineData(3, 0.2, 95, 3)]
    [InlineData(5, 0.9, 100, 0)]
    [InlineData(5, 0.99999999, 100, 0)]
    public void A_won_reroll_brings_one_of_the_next_rarity(int fails, double luck, long gems, int fails_after)
    {
        Fails.num_rerolls = fails;
        Drop(TOAD);
        Reroll(luck);
        Assert.Equal((gems, fails_after), (profile.data.gems, Fails.num_rerolls));
        Assert.Equal(CharacterRarity.RARE, Assert.Single(profile.data.character_inventory).def.rarity);
        Assert.Empty(profile.data.reroll_inventory);
    }

    [Fact]
    public void Gems_spent_elsewhere_meanwhile_cost_no_monster()
    {
        Drop(TOAD);
        Card.reroll_button.Press();
        profile.data.gems = 4;
        Card.reroll_button.Press();
        Assert.Equal((4, false), (profile.data.gems, Card.has_rerolled));
        host.Frame();
        Assert.False(Card.reroll_button.Interactable);
    }

    [Fact]
    public void The_countdown_waits_for_the_answer()
    {
        Drop(TOAD);
        Card.reroll_button.Press();
        float left = Card.ttl;
        host.Run(1.9f);
        Assert.Equal(left, Card.ttl);
        host.Run(0.5f);
        Assert.False(Card.has_expressed_reroll_intent);
        Assert.True(Card.ttl < left);
    }

    [Fact]
    public void The_best_have_no_offer()
    {
        Drop(ANGEL);
        host.Run(2);
        Assert.Equal((RerollStatus.ROLL_DISALLOWED, false), (Card.synced_status, Card.reroll_button_container.Active));
    }

    [Fact]
    public void Every_monster_that_can_be_rerolled_has_a_successor() =>
        Assert.All(CharacterDefStore.GetAll().Values.Where(static kind => kind.rarity is >= CharacterRarity.COMMON and < CharacterRarity.LEGENDARY && kind.tribe != CharacterTribe.NONE),
            static kind => Assert.NotEmpty(RerollableDropItem.GetRerollCandidates(kind)));
}
