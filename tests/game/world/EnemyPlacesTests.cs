using Vostle;

namespace Tests;

public sealed class EnemyPlacesTests : MapStage
{
    [Theory]
    [InlineData(0.5f, 3.8f, 2.1f)]
    [InlineData(1, 3.8f, 2.1f)]
    [InlineData(2, 6.05f, 2.1f, 4.2f)]
    [InlineData(2.5f, 6.05f, 2.1f, 4.2f)]
    [InlineData(3, 8.3f, 2.1f, 4.2f, 6.6f)]
    [InlineData(3.5f, 10.55f, 2.1f, 4.2f, 6.6f, 8.7f)]
    public void Parties_stand_in_the_middle_of_tiles_and_the_map_ends_behind_the_last(float length, float end, params float[] places)
    {
        var map = Open(At(3), def: Wood(length));
        map.GenerateCharacters();
        Assert.Equal(places, map.parties.Select(party => MathF.Round(party.GetLeader()!.Owner.X * 100) / 100));
        Assert.Equal(end, map.GetLocalEdges().right, 0.001f);
        Assert.Equal(end * 2, map.GetWorldEdges().right, 0.001f);
        Assert.All(map.parties, party => Assert.Equal(-1, party.party_direction));
    }

    [Theory]
    [InlineData(1, 1, 1, 2, 3)]
    [InlineData(5, 1, 5, 5, 5)]
    [InlineData(2, 3, 3, 4, 5)]
    [InlineData(0, 9, 5, 5, 5)]
    public void They_grow_with_the_players_party_the_way_and_each_other(int own_party, int distance, params int[] sizes)
    {
        Own(own_party, own_party);
        var map = Open(At(distance), def: Wood(3));
        map.GenerateCharacters();
        Assert.Equal(sizes, map.parties.Select(party => party.members.Count));
    }

    [Theory]
    [InlineData(5, 4, 1)]
    [InlineData(5, 5, 0)]
    [InlineData(5, 12, 0)]
    [InlineData(0, 0, 0)]
    public void Home_and_claimed_outposts_are_free_of_enemies(int distance, int claimed, int parties)
    {
        Progress.furthest_outpost_reached_idx = At(claimed);
        var map = Open(At(distance));
        map.GenerateCharacters();
        Assert.Equal(parties, Math.Min(1, map.parties.Count));
        if (parties == 0) Assert.Equal(4, map.GetLocalEdges().right);
    }

    [Fact]
    public void The_strong_mostly_stand_in_front_but_who_heals_never()
    {
        Own(5);
        SpawnOnly(CharacterRarity.RARE);
        int strong_first = 0, ordered = 0;
        for (int i = 0; i < 150; i++)
        {
            var map = Open(At(9), def: Wood(1, Enum.GetValues<CharacterTribe>()));
            map.GenerateCharacters();
            var members = map.parties[0].instance_members;
            map.parties[0].Destroy();

            bool[] heals = [.. members.Select(member => member.def.ability is TraitID.HEALER or TraitID.HEALING_AURA or TraitID.OPTIMIZED_HEAL)];
            Assert.Equal(heals.Order(), heals);
            long[] vit = [.. members.Where((_, at) => !heals[at]).Select(member => (long)member.vit)];
            if (vit.Distinct().Count() < 2) continue;
            ordered++;
            if (vit.SequenceEqual(vit.OrderDescending())) strong_first++;
            else Assert.Equal(vit.Order(), vit);
        }
        Assert.InRange(strong_first, ordered * 0.55, ordered * 0.85);
    }
}
