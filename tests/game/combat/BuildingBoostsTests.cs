/*
 * Pins the factors that ALTAR and APOTHECARY lend to a fight at chosen building levels. A level of
 * -1 means that the building is not built at all.
 */
using Vostle;

namespace Tests;

public sealed class BuildingBoostsTests : ProfileFixture
{
    /// <summary>
    /// A bad tribute of 0.8 is lifted to 1 at level 2. Defence gains at 3 and again by 8, where
    /// 1.15 times 1.25 is 1.4375.
    /// </summary>
    [Theory]
    [InlineData(-1, 0.8f, 1)]
    [InlineData(2, 1, 1)]
    [InlineData(3, 1, 1.15f)]
    [InlineData(6, 1, 1.15f)]
    [InlineData(8, 1, 1.4375f)]
    public void An_altar_forgives_bad_tributes_and_strengthens_defence(int level, float bad, float defence)
    {
        if (level >= 0) Build(BuildingID.ALTAR, level);
        Assert.Equal((bad, defence), (BuildingBoosts.Altar(0.8f), BuildingBoosts.AltarDefenceFactor()));
    }

    /// <summary>
    /// Only the part above 1 grows: 0.2 times 1.15 gives 1.23, and 0.2 times 1.4375 gives 1.2875.
    /// </summary>
    [Theory]
    [InlineData(-1, 1.2)]
    [InlineData(5, 1.2)]
    [InlineData(6, 1.23)]
    [InlineData(9, 1.2875)]
    public void An_altar_strengthens_damage_later(int level, double tribute)
    {
        if (level >= 0) Build(BuildingID.ALTAR, level);
        Assert.Equal(tribute, BuildingBoosts.Altar(1.2f), 1e-6);
    }

    /// <summary>
    /// At level 4 the inputs come back unchanged. For the shield a smaller number is the stronger
    /// one.
    /// </summary>
    [Theory]
    [InlineData(4, 2, 0.8)]
    [InlineData(5, 2.5, 0.6)]
    [InlineData(8, 3.75, 0.3)]
    public void An_apothecary_strengthens_potions(int level, double sharper, double thinner)
    {
        Build(BuildingID.APOTHECARY, level);
        Assert.Equal(sharper, BuildingBoosts.Apothecary(2), 1e-6);
        Assert.Equal(thinner, BuildingBoosts.ApothecaryShield(0.8f), 1e-6);
    }
}
