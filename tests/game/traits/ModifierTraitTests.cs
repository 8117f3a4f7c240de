/*
 * Shows how modifiers from several traits and several members combine, and when a modifier does
 * not apply. The tests put traits on one or both members of a party and ask the body for its
 * filtered damage, chance, resistance or aggro. No blow is struck, so each figure is the bare
 * result of the combination.
 */
using Vostle;

namespace Tests;

public sealed class ModifierTraitTests : DuelStage
{
    [Fact]
    public void Boosts_of_a_party_multiply_and_giants_fall_faster()
    {
        Meet(our_count: 2, foes: CharacterPersonality.CYCLOPS);
        Give(Us, TraitID.TEAM_PLAYER, 4);
        Give(ours.members[1], TraitID.TEAM_PLAYER, 10);
        // Levels 4 and 10 give 1.2 and 1.5, at 5% a level. Multiplied they make 1.8; added they
        // would make 1.7. GIANT_KILLER then brings another factor of 5.
        Assert.Equal(1.8f, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-6);
        Give(Us, TraitID.GIANT_KILLER);
        Assert.Equal(9, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
    }

    [Fact]
    public void Chances_join_and_weaknesses_come_on_top()
    {
        Meet(our_count: 2);
        var friend = ours.members[1];
        Give(Us, TraitID.TACTICAL, 20);
        // Chances join as 1 - 0.95 * 0.9 = 0.145, not as the sum of 0.15.
        Assert.Equal(0.145f, friend.ApplyTraitAvoidChance(0.05f), 1e-6);
        Give(Us, TraitID.FOCUS, 20);
        Assert.Equal((0.145f, 0.05f), (MathF.Round(Us.ApplyTraitCritChance(0.05f), 6), MathF.Round(friend.ApplyTraitCritChance(0.05f), 6)));
        Watch(friend).resistance = 0.5f;
        Give(Us, TraitID.GLASS_CANNON);
        // The friend's 0.5 and the weakness of -0.91 are simply added.
        Assert.Equal(-0.41f, Us.GetPhysicalResistance(Them), 1e-6);
        Give(Us, TraitID.FORTITUDE, 20);
        Assert.Equal((1_300_000, 1_000_000), (Us.GetMaxHP(), friend.GetMaxHP()));
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 0.6)]
    [InlineData(CharacterPersonality.CYCLOPS, 0.6)]
    [InlineData(CharacterPersonality.MANTICORE, 0)]
    [InlineData(null, 0)]
    public void A_connoisseur_is_not_impressed_by_the_common(CharacterPersonality? attacker, double resistance)
    {
        // Without an attacker a foe must still be on the field, but null is what gets asked about.
        Meet(foes: attacker ?? kind);
        Give(Us, TraitID.CONNOISSEUR, 20);
        Assert.Equal(resistance, Us.GetMagicalResistance(attacker == null ? null : Them), 1e-6);
    }

    [Theory]
    [InlineData(TraitID.TAUNT, 1, 0.11)]
    [InlineData(TraitID.TAUNT, 20, 0.3)]
    [InlineData(TraitID.SHIMMER, -1, 0.3)]
    public void A_taunt_works_only_from_behind(TraitID trait, int level, double chance)
    {
        Meet(our_count: 2);
        Give(Us, trait, level);
        Give(ours.members[1], trait, level);
        // The member in front is asked first and must leave the draws alone, or its friend would
        // get 0.5 and fail.
        Luck(chance - 0.001, 0.5);
        Assert.Equal(1.1f, Us.ApplyTraitAggroFilter(1.1f));
        Assert.Equal(2.5f, ours.members[1].ApplyTraitAggroFilter(1));
        Luck(chance + 0.001);
        Assert.Equal(1, ours.members[1].ApplyTraitAggroFilter(1));
        Luck(0);
        Assert.Equal([ours.members[1]], Them.GetTarget(ours));
    }
}
