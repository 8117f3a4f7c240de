/*
 * Shows monsters in a strip of trait icons and reads back pictures, places, counters and movement.
 * The constructor builds the strip once per test, and Show fills it from a monster's traits, its
 * ability and its slots. Counter and proc messages then go through the hub, and the icons pick out
 * those that carry their trait and the monster's id.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class TraitStripTests : HostFixture
{
    private readonly TraitIconList strip;

    public TraitStripTests()
    {
        Game.Prepare();
        var (list, core) = TraitStrip.Make();
        // The list and the core come as two objects and are put under one row, as the ability's
        // icon lives in the core and not among the list's icons.
        _ = Templates.Place(new("row") { list.Owner.At(0, 0, 56, 28), core });
        strip = list;
    }

    private CharacterInstance Show(CharacterPersonality kind, int fusion, params TraitID[] traits)
    {
        var monster = new CharacterInstance(7, CharacterDefStore.Get(kind), true, 1, null);
        // Fusion is raised only where a test asks for it, and before Init, which reads the
        // finished monster.
        if (fusion > 0) monster.SetFusion(fusion, 1);
        monster.traits.AddRange(traits.Select(trait => new TraitInstance(TraitDefStore.Get(trait), 1)));
        strip.Init(monster.GetTraitsAndAbility(), monster, Rgba.White, Rgba.White);
        return monster;
    }

    /// <summary>
    /// Inactive icons are left out, so the result is what the player sees, in the order of the list
    /// and not by place on the screen.
    /// </summary>
    private IEnumerable<string?> Pictures => strip.icons.Where(static icon => icon.Owner.Active).Select(static icon => icon.Get<Image>()!.Sprite?.Name);

    [Fact]
    public void Learned_traits_stand_by_name_before_the_free_and_the_closed_slots()
    {
        Show(CharacterPersonality.OCTOPUS, 0, TraitID.SNEAKY);
        // One learned trait, one free slot and four closed ones make six pictures.
        Assert.Equal(["sneaky", "trait_slot_open", "trait_slot_closed", "trait_slot_closed", "trait_slot_closed", "trait_slot_closed"], Pictures);
        Assert.True(strip.core_container.Owner.Active);
    }

    [Fact]
    public void With_eight_slots_the_fourth_is_the_last_picture_and_ends_the_first_row()
    {
        Show(CharacterPersonality.ANCIENT_ASTRONAUT, 4, TraitID.TAUNT, TraitID.STEELY, TraitID.SNEAKY, TraitID.MUD_SHIELD, TraitID.HEALER, TraitID.GREEDY, TraitID.FOCUS, TraitID.BURN);
        // By name, healer would come fourth. It stands last in the list instead, and the check of
        // the rows below shows that it is still placed fourth.
        Assert.Equal(["burn", "focus", "greedy", "mud_shield", "sneaky", "steely", "taunt", "healer"], Pictures);

        // Positions are settled by the layout in a frame, so they can't be read straight after
        // Init.
        host.Frame();
        var rows = strip.icons.GroupBy(static icon => icon.Owner.Position.Y).OrderByDescending(static row => row.Key)
            .Select(static row => string.Join(" ", row.OrderBy(static icon => icon.Owner.Position.X).Select(static icon => icon.Get<Image>()!.Sprite!.Name)));
        Assert.Equal(["burn focus greedy healer", "mud_shield sneaky steely taunt"], rows);
    }

    [Fact]
    public void Messages_reach_the_icon_of_their_trait_only()
    {
        var monster = Show(CharacterPersonality.OCTOPUS, 0, TraitID.SNEAKY, TraitID.FOCUS);
        // Of these four, the second names another monster and the third a trait this one lacks, so
        // both must be lost. The last names the ability and belongs to the core.
        Hub.Publish(new TraitCounterMessage(TraitID.SNEAKY, monster.id, 3));
        Hub.Publish(new TraitCounterMessage(TraitID.FOCUS, monster.id + 1, 4));
        Hub.Publish(new TraitCounterMessage(TraitID.BURN, monster.id, 5));
        Hub.Publish(new TraitCounterMessage(monster.def.ability, monster.id, 6));
        // FOCUS sorts before SNEAKY, so the 3 lands on the second icon.
        Assert.Equal([0, 3, 0, 0, 0, 0], strip.icons.Take(6).Select(static icon => icon.last_counter));
        Assert.Equal(6, strip.core_container.Owner.GetInAll<TraitIcon>()!.last_counter);

        host.Frame();
        // The positions are copied into a list now, before the animation starts to move anything.
        var places = strip.icons.ConvertAll(static icon => icon.Owner.Position);
        Hub.Publish(new TraitProcMessage(TraitID.FOCUS, monster.id));
        Assert.Equal([true, false], strip.icons.Take(2).Select(static icon => Tweens.IsAnimating(icon.Owner)));
        // The animated icon has become the last child of the strip. That must not shift the
        // layout, which is why the places are compared again after a second.
        Assert.Same(strip.icons[0].Owner, strip.Owner.Children[^1]);
        host.Run(1);
        Assert.Equal(places, strip.icons.ConvertAll(static icon => icon.Owner.Position));
    }
}
