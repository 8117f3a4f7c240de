using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class EnemyStrengthTests : MapStage
{
    private static readonly WorldSegmentDefStore regular = new RegularSegmentDefStore(), tower = new TowerSegmentDefStore(), cove = new PiratesCoveSegmentDefStore();

    private static CharacterDef Of(CharacterRarity rarity) => CharacterDefStore.GetOfRarity(rarity).Values.First(kind => !kind.is_boss);

    [Theory]
    [InlineData(CharacterRarity.COMMON, 200)]
    [InlineData(CharacterRarity.RARE, 80)]
    [InlineData(CharacterRarity.EPIC, 40)]
    [InlineData(CharacterRarity.MASTER, 40)]
    public void In_the_tower_the_plain_ones_have_trained(CharacterRarity rarity, long level)
    {
        var strength = Open(new(0, 0, WorldID.TOWER)).GetDifficulty(Of(rarity));
        Assert.Equal((level, 3), (strength.level, strength.hp_multi));
    }

    [Fact]
    public void Boss_floors_have_forty_times_the_health()
    {
        var floor = new WorldChunkIndex(0, 9, WorldID.TOWER);
        var strength = Open(floor).GetDifficulty(CharacterDefStore.Get(RAMESSES));
        Assert.Equal((DifficultyCurves.Tower(floor, tower), DifficultyCurves.TowerHP(floor, tower) * 40), (strength.level, strength.hp_multi));
    }

    [Theory]
    // Steps ahead on the level curve, and times the health.
    [InlineData(0, 3, false, CharacterRarity.COMMON, 0, 0, 0.5)]
    [InlineData(0, 3, false, CharacterRarity.EPIC, 0, 5, 0.5)]
    [InlineData(0, 5, true, CharacterRarity.EPIC, 5, 0, 1)]
    [InlineData(1, 3, false, CharacterRarity.RARE, 0, 5, 0.5)]
    public void On_the_way_outposts_are_better_guarded(int depth, int distance, bool is_outpost, CharacterRarity rarity, int ahead, int more, double hp)
    {
        var strength = Open(At(distance, depth), def: new() { is_outpost = is_outpost }).GetDifficulty(Of(rarity));
        Assert.Equal(DifficultyCurves.Regular(At(distance + ahead, depth), regular) + more, strength.level);
        Assert.Equal(DifficultyCurves.RegularHP(At(distance, depth), regular) * hp, strength.hp_multi);
    }

    [Fact]
    public void Each_boss_of_the_first_dimension_is_stronger_than_the_one_before()
    {
        var boss = CharacterDefStore.Get(RAMESSES);
        int[] places = [.. Enumerable.Range(0, regular.GetWorldLength(0)).Where(distance => BiomeIDHelpers.IsBoss(regular.GetSegmentDefForIdx(At(distance))!.biome))];
        double[] health = [1, 4, 6, 10];
        Assert.Equal(4, places.Length);
        for (int i = 0; i < places.Length; i++)
        {
            var strength = Open(At(places[i])).GetDifficulty(boss);
            Assert.Equal(DifficultyCurves.Regular(At(places[i] + 5 * i + 5), regular), strength.level);
            Assert.Equal(health[i] * DifficultyCurves.RegularHP(At(places[i]), regular), strength.hp_multi);
        }
        var deeper = Open(At(30, 1)).GetDifficulty(boss);
        Assert.Equal((DifficultyCurves.Regular(At(50, 1), regular), 20 * DifficultyCurves.RegularHP(At(30, 1), regular)), (deeper.level, deeper.hp_multi));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 2, 4)]
    [InlineData(2, 4, 8)]
    public void Deeper_event_worlds_have_fused_monsters(int depth, int level, int quality)
    {
        var map = Open(new(depth, 1, WorldID.PIRATES_COVE), def: new() { alliances = [CharacterAlliance.PIRATES_COVE] });
        for (int i = 0; i < 40; i++)
        {
            map.GenerateCharacters();
            map.parties[^1].Destroy();
        }
        foreach (var member in map.parties.SelectMany(party => party.instance_members))
            Assert.Equal(member.def.rarity >= CharacterRarity.EPIC ? (level, quality) : (0, 1), (member.fusion_level, member.fusion_quality));
        Assert.Equal(DifficultyCurves.Aether(map.idx, cove) * 5, map.GetDifficulty(Of(CharacterRarity.COMMON)).level);
    }

    /// <summary>Nobody gets there by walking, but a save may say so.</summary>
    [Theory]
    [InlineData(WorldID.TOWER, 18, 0)]
    [InlineData(WorldID.TOWER, 37, 18)]
    [InlineData(WorldID.PIRATES_COVE, 54, 48)]
    [InlineData(WorldID.REGULAR, 74, 98)]
    [InlineData(WorldID.REGULAR, 1000, 149)]
    [InlineData(WorldID.TOWER, 1000, 19)]
    [InlineData(WorldID.PIRATES_COVE, 1000, 48)]
    public void Nothing_outgrows_its_number(WorldID world, int depth, int distance)
    {
        var map = Open(new(depth, distance, world), def: new() { parties = [[default]] });
        map.GenerateCharacters();
        var member = map.parties[0].instance_members[0];
        Assert.Equal(long.MaxValue, member.max_hp);
        Assert.True(member is { hp: long.MaxValue, str: > 1L << 32, vit: > 1L << 32, @int: > 0 });
    }
}
