/*
 * Checks the static trait stores directly, so no game or profile is set up: the order inside the
 * rarity map, the short tag built from a definition, and the rarity that a steered random draw
 * yields.
 */
using Vostle;

namespace Tests;

public class TraitDefStoreTests
{
    /// <summary>Draws pick a trait by its place.</summary>
    [Fact]
    public void Buckets_keep_the_order_of_the_ids()
    {
        var map = TraitDefStore.GetRarityMap();
        Assert.Equal([TraitRarity.COMMON, TraitRarity.UNCOMMON, TraitRarity.RARE, TraitRarity.NONE], map.Keys);
        Assert.All(map.Values, static bucket => Assert.Equal(bucket.Keys.Order(), bucket.Keys));
    }

    [Theory]
    [InlineData(TraitID.HEALER, "(U)")]
    [InlineData(TraitID.TAUNT, "(C,W)")]
    [InlineData(TraitID.BURN, "(U,M)")]
    [InlineData(TraitID.MULTI_HITTER, "(N)")]
    public void Tags(TraitID trait_id, string tag) => Assert.Equal(tag, TraitDefHelpers.GetMetaString(TraitDefStore.Get(trait_id)));

    /// <summary>
    /// The rows sit close to the cuts: 0.75 itself is already UNCOMMON. The upper cut lies between
    /// 0.9499 and 0.94999999, so a comparison with exactly 0.95 would fail the last row.
    /// </summary>
    [Theory]
    [InlineData(0.7499, TraitRarity.COMMON)]
    [InlineData(0.75, TraitRarity.UNCOMMON)]
    [InlineData(0.9499, TraitRarity.UNCOMMON)]
    [InlineData(0.94999999, TraitRarity.RARE)]
    public void Random_rarity(double draw, TraitRarity rarity) => Assert.Equal(rarity, TraitHelpers.GetRandRarity(new SteeredRandom(draw)));
}
