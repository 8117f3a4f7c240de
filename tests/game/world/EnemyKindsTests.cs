using Engine;
using Vostle;
using static Vostle.CharacterPersonality;
using static Vostle.CharacterRarity;

namespace Tests;

public sealed class EnemyKindsTests : MapStage
{
    private static readonly TraitID[] healing = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.HOLY_SPIRIT, TraitID.OPTIMIZED_HEAL];

    [Fact]
    public void At_most_two_are_better_than_common()
    {
        Own(5);
        SpawnOnly(RARE);
        var party = Kinds(Open(At(9), def: Wood()).CreateRandomParty(5));
        Assert.Equal([COMMON, COMMON, COMMON, RARE, RARE], party.Select(kind => kind.rarity).Order());
        Assert.All(party, kind => Assert.Contains(kind.tribe, new[] { CharacterTribe.BEAST, CharacterTribe.NONE }));
        Assert.Equal(party.OrderByDescending(kind => kind.vit), party);
    }

    [Theory]
    [InlineData(LEGENDARY)]
    [InlineData(MASTER)]
    public void What_a_dimension_does_not_have_comes_one_rarity_lower(CharacterRarity rarity)
    {
        SpawnOnly(rarity);
        for (int i = 0; i < 20; i++)
            Assert.Contains(Open(At(9), def: Wood()).CreateRandomParty(1).Single(), new[] { MANTICORE, GRIFFIN, SPHINX });
    }

    [Fact]
    public void A_party_of_one_kind_is_rare_at_most()
    {
        SpawnOnly(MASTER);
        var party = Kinds(Open(At(9), def: Wood()).CreateMonoParty());
        Assert.Equal(5, party.Count());
        Assert.Equal(RARE, party.Distinct().Single().rarity);
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 2)]
    public void Beginners_meet_no_healers_and_others_two_at_most(int owned, int most)
    {
        Own(owned);
        var map = Open(At(9), def: Wood(1, Enum.GetValues<CharacterTribe>()));
        int found = 0;
        for (int i = 0; i < 200; i++) found = Math.Max(found, Kinds(map.CreateRandomParty(5)).Count(kind => healing.Contains(kind.ability)));
        Assert.Equal(most, found);
    }

    [Theory]
    // Who is awaited, the rarity that is awaited, the furthest outpost, whether the map is accursed, whether it appears.
    [InlineData(TOAD, NONE, 0, false, true)]
    [InlineData(WARRIOR, NONE, 0, false, false)]
    [InlineData(GRIFFIN, NONE, 0, false, true)]
    [InlineData(NONE_OF_THEM, EPIC, 0, false, true)]
    [InlineData(NONE_OF_THEM, LEGENDARY, 0, false, false)]
    [InlineData(NONE_OF_THEM, LEGENDARY, 5, false, true)]
    [InlineData(NONE_OF_THEM, LEGENDARY, 9, false, false)]
    [InlineData(WARRIOR, NONE, 0, true, true)]
    [InlineData(NONE_OF_THEM, LEGENDARY, 0, true, true)]
    [InlineData(NONE_OF_THEM, NONE, 0, true, false)]
    public void Who_is_awaited_comes_where_it_fits(CharacterPersonality kind, CharacterRarity rarity, int outpost, bool is_accursed, bool comes)
    {
        Progress.furthest_outpost_reached_idx = At(outpost);
        ForcedSpawnDef first = new() { character_id = kind, rarity = rarity }, second = new() { character_id = TOAD };
        Progress.forced_spawns.AddRange([first, second]);
        var map = Open(At(9), is_accursed, Wood());
        var party = is_accursed ? map.GenerateAccursedParty() : map.CreateRandomParty(5);
        Assert.Equal(comes ? [second] : [first, second], Progress.forced_spawns);
        if (comes && kind != NONE_OF_THEM) Assert.Contains(kind, party);

        // One a visit, whatever waits behind it.
        map.CreateRandomParty(5);
        Assert.Equal(comes ? 1 : 2, Progress.forced_spawns.Count);
    }

    private const CharacterPersonality NONE_OF_THEM = CharacterPersonality.NONE;
    private const CharacterRarity NONE = CharacterRarity.NONE;

    [Fact]
    public void Accursed_maps_have_a_host_of_their_own()
    {
        var party = Kinds(Open(At(9), true, Wood()).GenerateAccursedParty());
        Assert.Equal(5, party.Length);
        Assert.All(party, kind => Assert.Equal((CharacterTribe.ACCURSED, true), (kind.tribe, kind.rarity >= EPIC)));
    }

    [Theory]
    [InlineData(0, 0.7, 0.2)]
    [InlineData(49, 0.2, 0.325)]
    public void Further_in_an_event_world_the_common_ones_grow_rare(int distance, double common, double rare)
    {
        var map = Open(new(0, distance, WorldID.PIRATES_COVE), def: new() { alliances = [CharacterAlliance.PIRATES_COVE] });
        var met = Kinds(Enumerable.Range(0, 400).SelectMany(_ => map.GenerateAetherParty()));
        Assert.Equal(2000, met.Length);
        Assert.Equal(common, met.Count(kind => kind.rarity == COMMON) / 2000.0, 0.05);
        Assert.Equal(rare, met.Count(kind => kind.rarity == RARE) / 2000.0, 0.05);
        Assert.All(met, kind => Assert.True(kind is { alliance: CharacterAlliance.PIRATES_COVE, is_boss: false }));
    }

    [Fact]
    public void The_same_seed_brings_the_same_enemies()
    {
        Own(5);
        var parties = Enumerable.Range(0, 2).Select(_ =>
        {
            EngineRandom.Source = new SeededRandom(7);
            OpenBoxes();
            return Open(At(9), def: Wood()).CreateRandomParty(5);
        }).ToArray();
        Assert.Equal(parties[0], parties[1]);
    }
}
