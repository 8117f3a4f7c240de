/*
 * Checks that numbers, words and signs over the bodies can be told apart when up to ten stand
 * close together. A test places a party with Join or Oppose, triggers SpawnText, TakeHeal or
 * AddEffect, and then reads damage_views or the status bars. Two measures are used: AlphaOf tells
 * pale from opaque, and AreaOf with Meet tells whether two boxes overlap.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Who stands there, and what decided the fight, is seen among ten as well.</summary>
public sealed class CrowdTests : FightStage
{
    private static DamageViewData Number(float amount, params TraitID[] traits) =>
        new(new(amount, DamageType.PHYSICAL, DamageElement.NONE) { traits = [.. traits] }, false, false, false, false, false, null);

    private static float AlphaOf(SceneObject x) => x.Get<Group>()!.Alpha;

    [Fact]
    public void The_greatest_numbers_over_a_party_win_and_small_change_is_pale()
    {
        var party = arena.Join(4, Make(5, kind));
        Appear();
        // Round one gives 10, 11, 12, 900 and 14, round two 20, 21, 22, 1800 and 24. Of these ten
        // the greatest five are expected to remain, so 20 is gone although it came in the later
        // round.
        for (int round = 1; round <= 2; round++)
            for (int i = 0; i < 5; i++) party.members[i].SpawnText(Number(i == 3 ? 900 * round : 10 * round + i, TraitID.RAGE));

        var views = party.members.SelectMany(member => member.damage_views).ToList();
        Assert.Equal([21, 22, 24, 900, 1800], views.Select(view => view.weight).Order());
        foreach (var view in views)
        {
            // Only the two in the hundreds may be opaque; 21, 22 and 24 must differ from 1, in
            // their text and in their trait icons alike.
            bool is_great = view.weight == 1800 || view.weight == 900;
            Assert.Equal(is_great, AlphaOf(view.text.Owner) == 1);
            Assert.Equal(is_great, AlphaOf(view.trait_icon_container) == 1);
        }
    }

    [Theory]
    [InlineData(CharacterPersonality.ELEPHANT, CharacterPersonality.RAT, CharacterPersonality.OGRE, CharacterPersonality.EAGLE, CharacterPersonality.OCTOPUS)]
    [InlineData(CharacterPersonality.RAT, CharacterPersonality.ELEPHANT, CharacterPersonality.RAT, CharacterPersonality.WIZARD, CharacterPersonality.RAT)]
    public void A_blow_that_hits_a_whole_party_can_be_read(params CharacterPersonality[] kinds)
    {
        var parties = new[] { arena.Join(4, kinds.Select(one => Make(one))), arena.Oppose(6, kinds.Select(one => Make(one))) };
        Appear();
        foreach (var party in parties)
        {
            foreach (var member in party.members) member.SpawnText(Number(26500));
            host.Run(0.3f);
            var numbers = party.members.SelectMany(static member => member.damage_views).Where(static view => view.IsSeen).Select(AreaOf).ToList();
            Assert.Equal(5, numbers.Count);
            // A number's box meets itself, so exactly one match means that it touches none of the
            // other four.
            Assert.All(numbers, a => Assert.Single(numbers, b => Meet(a, b)));
            Assert.All(World.characters, one => Assert.DoesNotContain(numbers, a => Meet(a, AreaOf(one.hp_bar_go!.Get<HPBar>()!.stand))));
            host.Run(1);
        }
    }

    [Fact]
    public void Who_steps_into_the_place_of_the_fallen_leaves_their_numbers_readable()
    {
        var foes = arena.Oppose(6, Make(2, kind)).members;
        Appear();
        var (fallen, next) = (foes[0], foes[1]);
        // The place, and below it the number, are fetched before the fall, because the test uses
        // them once the body is gone.
        var place = fallen.Owner.Position;
        fallen.SpawnText(Number(528));
        var last = fallen.damage_views[0];
        fallen.PrettyDie(null);
        Assert.True(host.RunUntil(() => !fallen.Exists(), 1));
        next.Owner.Position = place;
        next.SpawnText(Number(528));
        Assert.True(last.IsSeen);
        Assert.False(Meet(AreaOf(last), AreaOf(next.damage_views[0])));
    }

    private static (Vector2 Low, Vector2 High) AreaOf(DamageView view)
    {
        // The position is taken as the middle of the text. A text of 40 by 10 at scale 0.5 reaches
        // 10 to either side and 2.5 up and down.
        var (place, half) = (view.text.Owner.WorldPosition, view.text.PreferredSize * view.text.Owner.WorldScale / 2);
        return (place - half, place + half);
    }

    private static (Vector2 Low, Vector2 High) AreaOf(Rectangle x) => (x.Corners[0], x.Corners[2]);

    /// <summary>
    /// The comparisons are strict, so boxes that share only an edge do not meet: 0 to 2 and 2 to 4
    /// fail at 2 &lt; 2.
    /// </summary>
    private static bool Meet((Vector2 Low, Vector2 High) a, (Vector2 Low, Vector2 High) b) =>
        a.Low.X < b.High.X && b.Low.X < a.High.X && a.Low.Y < b.High.Y && b.Low.Y < a.High.Y;

    [Fact]
    public void After_a_feast_one_reads_how_much_it_was()
    {
        var party = arena.Join(7, Make(3, kind, 900).Concat(Make(2, CharacterPersonality.TOAD, 9000)));
        Appear();
        var host_of_all = party.members[0];
        var feast = World.trait_factory.CreateTrait(new(TraitDefStore.Get(TraitID.LAST_SUPPER), 1), host_of_all.instance, World)!;
        foreach (var guest in party.members)
        {
            // With 1 hp left nearly the whole heal is needed, and the amounts in the party lie far
            // apart, about 900 against 9000. Even the small ones must stay opaque here.
            guest.instance.hp = 1;
            guest.TakeHeal(guest.GetMaxHP(), TraitID.LAST_SUPPER, host_of_all);
            guest.TakeCure(host_of_all, feast);
            guest.TakeDispell(host_of_all, feast);
        }
        host.Run(0.1f);
        foreach (var guest in party.members)
        {
            // Cure and dispel may add words to the same list, so words are left out before the one
            // number is asked for.
            var number = Assert.Single(guest.damage_views, static view => !view.is_word);
            Assert.Equal((1, 1), (number.paleness.Alpha, AlphaOf(number.text.Owner)));
        }
    }

    [Fact]
    public void A_duel_keeps_its_small_numbers_and_their_traits()
    {
        var body = arena.Join(4, Make(kind)).members[0];
        body.SpawnText(Number(900));
        // Beside the 900 this would be pale in a party, as 24 is in the crowd above.
        body.SpawnText(Number(10, TraitID.RAGE));
        Assert.Equal((1, 1), (AlphaOf(body.damage_views[1].text.Owner), AlphaOf(body.damage_views[1].trait_icon_container)));
    }

    [Fact]
    public void The_blow_that_fells_somebody_is_never_pale()
    {
        var party = arena.Join(4, Make(5, kind));
        Appear();
        for (int i = 0; i < 5; i++) party.members[i].SpawnText(Number(i == 0 ? 900 : 10, TraitID.RAGE));
        host.Run(1.5f);
        var fallen = party.members[4];
        fallen.PrettyDie(null);
        for (int i = 0; i < 3; i++) fallen.SpawnText(Number(50, TraitID.RAGE));
        Assert.All(fallen.damage_views, static view => Assert.Equal((1, 1), (AlphaOf(view.text.Owner), AlphaOf(view.trait_icon_container))));
    }

    [Fact]
    public void Signs_soon_leave_the_neighbours_free()
    {
        var foes = arena.Oppose(5, Make(5, kind)).members;
        Appear();
        foreach (var foe in foes)
            foreach (var cause in (TraitID[])[TraitID.RAGE, TraitID.HASTE, TraitID.FOCUS]) foe.AddEffect(new Sign(cause), null);
        host.Run(1.2f);

        var signs = foes.SelectMany(foe => foe.hp_bar_go!.Get<HPBar>()!.status_icon_container.Children.Select(sign => (foe, area: sign.Get<Rectangle>()!.Corners))).ToList();
        Assert.Equal(15, signs.Count);
        // Pairs from the same body are let through, so a monster's own signs may overlap. All
        // fifteen must still be there, so none may vanish to make room.
        foreach (var (foe, a) in signs)
            foreach (var (other, b) in signs)
                Assert.False(foe != other && Meet((a[0], a[2]), (b[0], b[2])));
    }

    private sealed class Sign(TraitID cause) : StatusEffect(StatusEffectType.BUFF, true, cause);
}
