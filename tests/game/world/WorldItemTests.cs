/*
 * Checks what lies on the ground after a fight: how much gold a kill drops, how drops look, and
 * who may pick them up and when. Tests set parties into the arena, spawn drops near or behind them
 * and let time run, then compare the profile with what is left in the world's item list. Room in
 * the inventory or bag decides whether a thing is taken, while gold needs none.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class WorldItemTests : FightStage
{
    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>
    /// Turns a place in map units into world coordinates. New items go to the end of the list, so
    /// the last one is the gold just dropped.
    /// </summary>
    private WorldItem Drop(float x, int gold = 250)
    {
        World.SpawnWorldGold(gold, new System.Numerics.Vector2(x, 0.4f) * World.Owner.WorldScale + World.Owner.WorldPosition);
        return World.items[^1];
    }

    /// <summary>
    /// A common kill gives 90 plus about 10 a map, 911 on map 82. Rarity multiplies that: legendary
    /// by 8 on map 10 (190 to 1520), master by 16, and NONE counts like master. A boss doubles it:
    /// 100 * 16 * 2 = 3200.
    /// </summary>
    [Theory]
    [InlineData(1, CharacterRarity.COMMON, false, 100)]
    [InlineData(0, CharacterRarity.COMMON, false, 90)]
    [InlineData(11, CharacterRarity.COMMON, false, 200)]
    [InlineData(82, CharacterRarity.COMMON, false, 911)]
    [InlineData(1, CharacterRarity.COMMON, true, 200)]
    [InlineData(10, CharacterRarity.LEGENDARY, false, 1520)]
    [InlineData(1, CharacterRarity.MASTER, true, 3200)]
    [InlineData(1, CharacterRarity.NONE, false, 1600)]
    public void Gold_for_a_kill(int map, CharacterRarity rarity, bool is_boss, long gold) => Assert.Equal(gold, GoldDropHelpers.AutoGoldDropToLong(map, rarity, is_boss));

    /// <summary>
    /// The rows sit on both sides of the limits 300, 1000 and 5000; a limit belongs to the larger
    /// picture.
    /// </summary>
    [Theory]
    [InlineData(299, "coin")]
    [InlineData(300, "purse")]
    [InlineData(999, "purse")]
    [InlineData(1000, "bag")]
    [InlineData(4999, "bag")]
    [InlineData(5000, "chest")]
    public void More_gold_looks_like_more(int gold, string picture) => Assert.Equal(picture, Drop(3, gold).Get<SpriteRenderer>()!.Sprite!.Name);

    [Fact]
    public void Whoever_stands_on_a_drop_takes_it_when_its_jump_ends_and_only_once()
    {
        arena.Join(3, Make(3, CharacterPersonality.WARRIOR));
        Appear();
        var drop = Drop(0.6f);
        // At 0.3 seconds the drop is still in its jump; by 0.5 it has been taken.
        host.Run(0.3f);
        Assert.Equal(0, Profile.data.gold);
        host.Run(0.2f);
        Assert.Equal((250L, true), (Profile.data.gold, drop.was_collected));
        Assert.Contains(Objects.FindAll<Label>(), label => label.Text == "250 gold!");
        host.Run(1);
        Assert.Empty(World.items);
        // A further second on the same spot must not pay the 250 again.
        Assert.Equal(250, Profile.data.gold);
    }

    [Fact]
    public void A_formation_can_be_picked_up_once()
    {
        arena.Join(3, Make(3, CharacterPersonality.WARRIOR));
        Appear();
        var formation = new FormationInstance(7);
        // Drop is evaluated first and serves for its position, so gold lands before the formation,
        // which is therefore the last item. Both rounds spawn the same instance.
        for (int i = 0; i < 2; i++) World.SpawnWorldItem(formation, Drop(0.6f).Owner.WorldPosition);
        Assert.Equal("formations_drop", World.items[^1].Get<SpriteRenderer>()!.Sprite!.Name);
        host.Run(2);
        // The gold is gone and one formation taken; its twin stays on the ground.
        Assert.Equal((formation, 1), (Assert.Single(Profile.data.formations), World.items.Count));
    }

    [Fact]
    public void Enemies_take_nothing()
    {
        arena.Oppose(3, Make(CharacterPersonality.WARRIOR));
        Drop(0.9f);
        host.Run(2);
        Assert.Equal((0L, 1), (Profile.data.gold, World.items.Count));
    }

    [Fact]
    public void An_item_lies_there_until_there_is_room()
    {
        arena.Join(3, Make(CharacterPersonality.WARRIOR));
        // Six items fill the inventory.
        for (int i = 0; i < 6; i++) Profile.AddItemToInventory(new() { item_type = ItemType.REVIVE }, ItemSourcesAndSinks.DROP);
        World.SpawnWorldItem(new ItemInstance { item_type = ItemType.SMALL_HP_POTION }, Drop(0.9f).Owner.WorldPosition);
        host.Run(2);
        // The gold that came along is taken, so the one item left is the potion.
        Assert.Equal((250L, 1), (Profile.data.gold, World.items.Count));
        Profile.DepleteItem(Profile.data.item_inventory[0]);
        host.Run(1);
        Assert.Empty(World.items);
        Assert.Equal(ItemType.SMALL_HP_POTION, Profile.data.item_inventory[^1].item_type);
    }

    /// <summary>
    /// With five of six places taken the item flies after the party; with six it must not move at
    /// all, which the second comparison of positions checks.
    /// </summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void An_item_follows_a_party_that_has_passed_it_only_when_there_is_room(int owned, bool follows)
    {
        var party = arena.Join(8, Make(CharacterPersonality.WARRIOR));
        Appear();
        for (int i = 0; i < owned; i++) Profile.AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.DROP);
        World.SpawnWorldItem(new ItemInstance(ItemType.SMALL_HP_POTION), World.Owner.WorldPosition);
        var item = World.items[^1];
        // The item finds the party to follow through its play scene, which is supplied by hand
        // here.
        item.play_scene = new() { player_party = party };
        float x = item.Owner.X;
        Assert.True(x < party.GetPosition().X - 1);
        host.Run(1);
        Assert.Equal(follows, item.Owner.X > x + 0.5f);
        Assert.Equal(follows, item.Owner.X != x);
    }

    /// <summary>What the scrapper sells needs none.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_monster_lies_there_until_there_is_room(bool is_scrapped, int left)
    {
        arena.Join(3, Make(CharacterPersonality.WARRIOR));
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Profile.AddCharacterToInventory(Make(CharacterPersonality.TOAD), CharacterSourcesAndSinks.DROP, true);
        Profile.data.auto_sell_enabled = is_scrapped;
        World.SpawnWorldItem(Make(CharacterPersonality.BARBARIAN), Drop(0.9f).Owner.WorldPosition);
        host.Run(2);
        // The gold has been taken in both rows, so what is left can only be the monster. Scrapping
        // removes it without its ever entering the inventory.
        Assert.Equal(left, World.items.Count);
        Assert.Empty(Profile.data.reroll_inventory);
        Assert.DoesNotContain(Profile.data.character_inventory, static one => one.def.personality == CharacterPersonality.BARBARIAN);
    }

    [Fact]
    public void What_is_said_at_one_place_stands_on_lines_of_its_own()
    {
        arena.Join(3, Make(3, CharacterPersonality.WARRIOR));
        Appear();
        // Three drops at one spot are taken together, so their texts would cover one another if
        // they were not moved apart.
        for (int i = 0; i < 3; i++) Drop(0.6f);
        host.Run(0.6f);
        var lines = Objects.FindAll<DamageTextCharacter>().Select(static text => text.Get<Rectangle>()!).OrderBy(static line => line.Y).ToList();
        Assert.Equal(3, lines.Count);
        // Sorted by height, neighbours must be a full line apart, less 0.01 for rounding.
        Assert.All(lines.Zip(lines.Skip(1)), static pair => Assert.True(pair.Second.Y - pair.First.Y > pair.First.Height - 0.01f));
    }
}
