/*
 * Tests scrolls in a staged duel, where Use fires them at once and the losses are read from the
 * foes. Some strike immediately; others, such as fire, need the host to run on before their effect
 * can be counted. Whether a scroll reports success matters as much as what it does, since an item
 * without effect is to be kept.
 */
using Vostle;

namespace Tests;

public sealed class ScrollTests : ItemStage
{
    /// <summary>
    /// Foes have 1000 health, so the losses are a quarter and a half of it.
    /// </summary>
    [Theory]
    [InlineData(ItemType.LESSER_ATTACK_SCROLL, 250)]
    [InlineData(ItemType.GREATER_ATTACK_SCROLL, 500)]
    [InlineData(ItemType.GREATER_ICE_SCROLL, 250)]
    public void Blows_hit_every_enemy_and_nobody_else(ItemType type, long loss)
    {
        MeetWithItems();
        Assert.True(Use(type).Success);
        Assert.Equal([1000 - loss, 1000 - loss], theirs.members.Select(member => member.instance.hp));
        Assert.All(ours.members, member => Assert.Equal(1000, member.instance.hp));
    }

    [Fact]
    public void A_boss_suffers_a_quarter()
    {
        // The boss has the class of the ordinary foes, which keeps class out of the comparison.
        var boss = CharacterDefStore.GetAll().Values.First(def => def.is_boss && def.@class == CharacterDefStore.Get(kind).@class);
        MeetWithItems(foes: boss.personality);
        Them.instance.hp = Them.instance.max_hp = 1000;
        Use(ItemType.GREATER_ATTACK_SCROLL);
        // The greater scroll takes 500 of 1000 from others, and a quarter of that is 125.
        Assert.Equal(1000 - 125, Them.instance.hp);
    }

    [Fact]
    public void Fire_burns_five_times()
    {
        MeetWithItems(1003);
        Use(ItemType.LESSER_FIRE_SCROLL);
        var losses = new List<long>();
        // Collects only frames with a loss, so the list shows the number of burns as well as their
        // size. Five times 50 leaves 753 of 1003.
        for (int frame = 0; frame < 360; frame++)
            if (Loss(Them, () => host.Frame()) is > 0 and var loss) losses.Add(loss);
        Assert.Equal([50, 50, 50, 50, 50], losses);
    }

    [Theory]
    [InlineData(ItemType.GREATER_ATTACK_SCROLL)]
    [InlineData(ItemType.GREATER_FIRE_SCROLL)]
    public void Who_falls_by_a_scroll_counts_for_nobody(ItemType type)
    {
        MeetWithItems();
        foreach (var foe in theirs.members) foe.instance.hp = 1;
        Use(type);
        host.Run(0.2f);
        // The foes are gone, but the profile counts no kill and nothing lies on the ground.
        Assert.Equal((0, 0, 0), (theirs.members.Count, VostleUtil.GetProfile().data.num_characters_killed, arena.world.items.Count));
    }

    [Fact]
    public void Whoever_is_stunned_already_is_not_stunned_longer()
    {
        MeetWithItems();
        Use(ItemType.LESSER_STUN_SCROLL);
        Use(ItemType.GREATER_STUN_SCROLL);
        Assert.Single(Them.active_effects);
        // The stunned fighter's attack speed is filtered down to 0.
        Assert.Equal(0, Them.ApplyStatusEffectAttackSpeedFilter(1));
    }

    /// <summary>It reaches only the nearest, spares bosses, and is kept when nobody vanished.</summary>
    [Fact]
    public void Banishing_takes_the_strongest_of_the_nearest()
    {
        MeetWithItems();
        Assert.False(Use(ItemType.GREATER_BANISH_SCROLL).Success);

        var near = arena.Oppose(9, Make(3, kind, 1000));
        Appear();
        near.members[0].instance.level = 1;
        near.members[1].instance.level = near.members[2].instance.level = 50;
        // Picked before the scroll is used, since the list shrinks afterwards. The greater scroll
        // takes two, so of three only the weakest is left.
        var weakest = near.members.MinBy(member => member.instance.GetRV())!;
        Assert.True(Use(ItemType.GREATER_BANISH_SCROLL).Success);
        Assert.Equal([weakest], near.members);
    }

    /// <summary>The blow of the first scroll kills in the same moment in which the second one strikes.</summary>
    [Fact]
    public void Scrolls_at_once_may_hit_the_dying()
    {
        MeetWithItems();
        foreach (var foe in theirs.members.ToList()) foe.instance.hp = 10;
        // No frame passes between the scrolls, so later ones meet foes whose health has already
        // run out.
        foreach (var type in ItemDefStore.GetOfCategory(ItemCategory.SCROLL).Keys) Use(type);
        host.Run(2);
        Assert.Empty(theirs.members);
    }
}
