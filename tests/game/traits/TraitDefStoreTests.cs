using Engine;
using Vostle;

namespace Tests;

public class TraitDefStoreTests
{
    [Fact]
    public void Buckets_keep_the_order_of_the_ids()
    {
        var map = TraitDefStore.GetRarityMap();
        Assert.Equal([(TraitRarity.COMMON, 28), (TraitRarity.UNCOMMON, 27), (TraitRarity.RARE, 17), (TraitRarity.NONE, 90)],
            map.Select(bucket => (bucket.Key, bucket.Value.Count)));
        Assert.Equal([TraitID.TAUNT, TraitID.STEELY, TraitID.VENGEFUL_HUMAN], map[TraitRarity.COMMON].Keys.Take(3));
        Assert.Equal(TraitID.SCAVENGER, map[TraitRarity.RARE].Keys.Last());
    }

    [Theory]
    [InlineData(TraitID.HEALER, "(U)")]
    [InlineData(TraitID.TAUNT, "(C,W)")]
    [InlineData(TraitID.BURN, "(U,M)")]
    [InlineData(TraitID.MULTI_HITTER, "(N)")]
    public void Tags(TraitID trait_id, string tag) => Assert.Equal(tag, TraitDefHelpers.GetMetaString(TraitDefStore.Get(trait_id)));

    [Theory]
    [InlineData(0.7499, TraitRarity.COMMON)]
    [InlineData(0.75, TraitRarity.UNCOMMON)]
    [InlineData(0.9499, TraitRarity.UNCOMMON)]
    [InlineData(0.94999999, TraitRarity.RARE)]
    public void Random_rarity(double draw, TraitRarity rarity) => Assert.Equal(rarity, TraitHelpers.GetRandRarity(new SteeredRandom(draw)));
}
