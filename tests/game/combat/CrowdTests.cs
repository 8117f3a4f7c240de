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
        for (int round = 1; round <= 2; round++)
            for (int i = 0; i < 5; i++) party.members[i].SpawnText(Number(i == 3 ? 900 * round : 10 * round + i, TraitID.RAGE));

        var views = party.members.SelectMany(member => member.damage_views).ToList();
        Assert.Equal([21, 22, 24, 900, 1800], views.Select(view => view.weight).Order());
        foreach (var view in views)
        {
            bool is_great = view.weight == 1800 || view.weight == 900;
            Assert.Equal(is_great, AlphaOf(view.text.Owner) == 1);
            Assert.Equal(is_great, AlphaOf(view.trait_icon_container) == 1);
        }
    }

    [Fact]
    public void A_duel_keeps_its_small_numbers_and_their_traits()
    {
        var body = arena.Join(4, Make(kind)).members[0];
        body.SpawnText(Number(900));
        body.SpawnText(Number(10, TraitID.RAGE));
        Assert.Equal((1, 1), (AlphaOf(body.damage_views[1].text.Owner), AlphaOf(body.damage_views[1].trait_icon_container)));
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
        foreach (var (foe, a) in signs)
            foreach (var (other, b) in signs)
                Assert.False(foe != other && a[0].X < b[2].X && b[0].X < a[2].X && a[0].Y < b[2].Y && b[0].Y < a[2].Y);
    }

    private sealed class Sign(TraitID cause) : StatusEffect(StatusEffectType.BUFF, true, cause);
}
