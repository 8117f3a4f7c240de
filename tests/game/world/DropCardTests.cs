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
        host.Frame();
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

    /// <summary>Taps that were meant for what stands below it.</summary>
    [Fact]
    public void A_card_that_comes_among_quick_taps_waits_until_it_has_been_seen()
    {
        host.Tap(new Vector2(100, 100));
        host.Frame();
        Drop(TOAD);
        for (int i = 0; i < 4; i++)
        {
            host.Tap(Card.keep_button.Owner);
            host.Run(0.3f);
        }
        Assert.False(Card.is_closing);
        host.Run(0.7f);
        host.Tap(Card.keep_button.Owner);
        host.Run(0.1f);
        Assert.True(Card.is_closing);
    }

    [Fact]
    public void A_tap_opens_the_capsule_at_once_and_is_no_answer()
    {
        host.Tap(new Vector2(100, 100));
        host.Frame();
        var angel = Drop(ANGEL);
        host.Run(0.5f);
        Assert.False(Card.drop_icon.IsLive);
        for (int i = 0; i < 2; i++)
        {
            host.Tap(Card.keep_button.Owner);
            host.Run(0.2f);
        }
        Assert.Equal((true, "Angel", false), (Card.drop_icon.IsLive, Card.drop_text.Text, Card.is_closing));
        host.Run(0.6f);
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
        host.Run(2.6f);
        Assert.False(messages.IsDropping());
    }

    [Theory]
    [InlineData(0.1f, 100)]
    [InlineData(0.6f, 95)]
    public void A_double_click_only_asks(float pause, long gems)
    {
        Drop(TOAD);
        host.Run(3);
        host.Tap(Card.reroll_button.Owner);
        host.Run(pause);
        host.Tap(Card.reroll_button.Owner);
        host.Run(0.1f);
        Assert.Equal(gems, profile.data.gems);
    }

    [Fact]
    public void A_won_monster_can_be_looked_at_and_a_tap_goes_on()
    {
        profile.data.known_kinds.Add(CharacterDefStore.Get(TOAD).id);
        host.Tap(new Vector2(100, 100));
        host.Frame();
        Drop(TOAD);
        host.Run(1);
        Reroll(0.2);
        host.Run(10);
        Assert.False(Card.is_closing);
        host.Tap(Card.success_flag);
        host.Run(0.4f);
        Assert.Equal((false, 1), (messages.IsDropping(), profile.data.character_inventory.Count));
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
    public void A_lesson_can_be_read_also_when_an_everyday_monster_gives_it()
    {
        profile.data.character_vault.Add(profile.CreateCharacter(CharacterDefStore.Get(TOAD), true, 1, null));
        Drop(TOAD);
        Card.SetTimeScale(0.25f);
        host.Run(15);
        Assert.True(messages.IsDropping());
    }

    [Fact]
    public void It_waits_while_a_trait_is_read_but_not_forever()
    {
        canvas.Add(new SceneObject("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } });
        Drop(TOAD);
        host.Run(0.2f);
        host.MovePointer(Ui.Centre(Card.trait_list.core_container.Owner));
        host.Run(0.5f);
        Assert.StartsWith("Healer: ", Objects.Find<Tooltip>()!.text.Text);
        float left = Card.ttl;
        host.Run(10);
        Assert.Equal(left, Card.ttl);
        host.Run(46);
        Assert.False(messages.IsDropping());
    }

    [Fact]
    public void A_mouse_that_was_left_on_a_won_monster_holds_up_nobody()
    {
        canvas.Add(new SceneObject("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } });
        Drop(TOAD);
        Reroll(0.2);
        host.MovePointer(Ui.Centre(Card.trait_list.core_container.Owner));
        host.Run(5);
        Assert.True(messages.IsDropping());
        host.Run(25);
        Assert.False(messages.IsDropping());
    }

    [Fact]
    public void Only_who_has_never_lived_with_the_player_is_new()
    {
        var sold = profile.CreateCharacter(CharacterDefStore.Get(TOAD), true, 1, null);
        profile.AddCharacterToInventory(sold, CharacterSourcesAndSinks.DROP, true);
        profile.SellCharacter(sold);
        Drop(TOAD);
        Assert.False(Card.new_sign.Active);
        Card.keep_button.Press();
        host.Run(0.4f);
        Drop(MAGE);
        Assert.True(Card.new_sign.Active);
    }

    [Fact]
    public void Whoever_is_there_has_time_for_a_new_kind_but_a_known_one_holds_nobody_up()
    {
        host.Tap(new Vector2(100, 100));
        host.Frame();
        Drop(TOAD);
        host.Run(7);
        Assert.True(messages.IsDropping());
        Card.keep_button.Press();
        host.Run(0.4f);
        host.Tap(new Vector2(100, 100));
        host.Frame();
        Drop(TOAD);
        host.Run(7);
        Assert.False(messages.IsDropping());
    }

    [Fact]
    public void Until_its_end_is_noticed_no_tap_reaches_what_lies_below()
    {
        int presses = 0;
        var below = new QVButton { OnClick = () => presses++ };
        canvas.Add(new SceneObject("below") { Rectangle.Fill(), new Image(), below });
        below.Owner.SiblingIndex = 0;
        Drop(TOAD);
        Card.ttl = 0.01f;
        host.Run(0.1f);
        Assert.True(Card.is_closing);
        host.Tap(Card.drop_icon.Owner);
        host.Frame();
        host.Run(0.4f);
        Assert.Equal((0, false), (presses, messages.IsDropping()));
        host.Tap(below.Owner);
        host.Run(0.8f);
        Assert.Equal(0, presses);
        host.Tap(below.Owner);
        host.Frame();
        Assert.Equal(1, presses);
    }

    [Fact]
    public void The_best_are_kept_without_an_offer()
    {
        var angel = Drop(ANGEL);
        Assert.Equal((RerollStatus.ROLL_DISALLOWED, false), (Card.synced_status, Card.reroll_button_container.Active));
        host.Run(20.1f);
        Assert.Equal([angel], profile.data.character_inventory);
    }

    [Fact]
    public void Every_monster_that_can_be_rerolled_has_a_successor() =>
        Assert.All(CharacterDefStore.GetAll().Values.Where(static kind => kind.rarity is >= CharacterRarity.COMMON and < CharacterRarity.LEGENDARY && kind.tribe != CharacterTribe.NONE),
            static kind => Assert.NotEmpty(RerollableDropItem.GetRerollCandidates(kind)));
}
