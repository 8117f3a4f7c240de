using Vostle;

namespace Tests;

public sealed class TraitNumbersTests : ProfileFixture
{
    public TraitNumbersTests() => Game.Prepare();

    [Theory]
    [InlineData(TraitID.CLEAVE, -1, "10% 8% 8% 20% 10 50% 25%")]
    [InlineData(TraitID.FIRE_BATH, -1, "20% 40% 10% 120% 5% 3")]
    [InlineData(TraitID.COOL_EXPLOSION, -1, "10 2 25%")]
    [InlineData(TraitID.GLUTTONY, 1, "0.75% 4s")]
    [InlineData(TraitID.CURE, 20, "40% 2")]
    [InlineData(TraitID.GIANT_KILLER, 1, "+400%")]
    [InlineData(TraitID.GLASS_CANNON, 1, "+101% 91%")]
    [InlineData(TraitID.TACTICAL, 20, "+10% 5%")]
    [InlineData(TraitID.TAUNT, 1, "11%")]
    [InlineData(TraitID.TEAM_PLAYER, 20, "+100%")]
    [InlineData(TraitID.FORTITUDE, 20, "30%")]
    [InlineData(TraitID.FOCUS, 1, "+0.50% 5%")]
    [InlineData(TraitID.COMBAT_BLESSING, 20, "+160%")]
    [InlineData(TraitID.CONNOISSEUR, 1, "22%")]
    [InlineData(TraitID.TRAMPLE, -1, "200% 1,600% 40%")]
    [InlineData(TraitID.FOLLOW_THROUGH, -1, "70%")]
    [InlineData(TraitID.THIEF, -1, "30% 25%")]
    [InlineData(TraitID.FORTUNA, -1, "200% 40% 5 20%")]
    [InlineData(TraitID.COMBO_HITTER, 20, "30%")]
    [InlineData(TraitID.EXOSKELETON, -1, "300% 3 10")]
    [InlineData(TraitID.CASUS_BELLI, -1, "30% 100%")]
    [InlineData(TraitID.FLIP_OUT, -1, "25% +15% 5%")]
    public void A_description_tells_the_numbers_of_the_level(TraitID trait, int level, string numbers)
    {
        var instance = new TraitInstance(TraitDefStore.Get(trait), level);
        var owner = Give(CharacterPersonality.BAT);
        Assert.Equal(numbers, string.Join(' ', TraitInstanceHelpers.helpers[trait].GetDescriptionParams(instance, owner).Values));
        string text = instance.GetLocalizedDescription(owner);
        Assert.DoesNotContain("{", text);
        Assert.All(numbers.Split(' '), number => Assert.Contains(number, text));
    }
}
