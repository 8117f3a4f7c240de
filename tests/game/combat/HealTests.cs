/*
 * Pins how much health a heal restores and which number is shown, by way of Loss, whose result is
 * negative when health rises.
 */
using Vostle;

namespace Tests;

public sealed class HealTests : DuelStage
{
    [Theory]
    [InlineData(30, 100, 0, 30, 100)]
    [InlineData(30, 9, 1, 4, 9)]
    [InlineData(0, 100, 0, 0, null)]
    [InlineData(30, 0, 0, 0, null)]
    [InlineData(30, -5, 0, 0, null)]
    [InlineData(1000, 50, 0, 0, null)]
    public void A_heal_restores_what_is_missing_and_shows_all(long missing, long heals, int boosts, long restored, int? shown)
    {
        Meet(hp: 1000);
        // Two of these levels together double the health.
        if (boosts > 0) Give<Fortitude>(Us, TraitID.FORTITUDE, 90);
        Us.instance.hp -= missing;
        // With FORTITUDE given, 9 restores only 4, half of it rounded down, while 9 is shown. A
        // monster at 0 hp gets nothing.
        Assert.Equal(restored, -Loss(Us, () => Us.TakeHeal(heals, TraitID.HEALER, Us)));
        Assert.Equal(shown, Us.queued_damage_views.SingleOrDefault()?.damage.amount);
        Assert.Equal(restored > 0 ? [restored] : [], Us.heal_history.Select(entry => (long)entry.damage.amount));
    }

    [Fact]
    public void A_demoralised_monster_receives_less()
    {
        Meet(hp: 1000);
        Us.instance.hp = 1;
        Us.AddEffect(new DemoralizeEffect(5, 0.25f, TraitID.WAIL), null);
        // Only a quarter arrives: 11 * 0.25 = 2.75, cut to 2.
        Assert.Equal(-2, Loss(Us, () => Us.TakeHeal(11, TraitID.NONE, null)));
    }
}
