/*
 * Fills a map with enemy parties, spaced evenly from the side where the player enters.
 * GenerateCharacters works out how many fit and how large they are, CreateMembers picks and orders
 * the monsters, and Place puts each party into the world. It also sets furthest_enemy_x, from
 * which the map's edges are reckoned.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Who stands on the map, and where.</summary>
public partial class WorldChunk
{
    private const int most_members = 5;
    /// <summary>In the world's own units: from the map's left end to the first party, from party to party, and from the last one to the end.</summary>
    private const float first_party_x = 2, party_distance = 2.25f, room_at_end = 1.5f;
    /// <summary>The chance that a party's strong members stand in front.</summary>
    private const float strong_first_chance = 0.7f;

    // Monsters with these traits march at the back.
    private static readonly TraitID[] healer_ids = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.OPTIMIZED_HEAL];

    public readonly List<WorldParty> parties = [];
    /// <summary>
    /// TakeForcedSpawn raises this and gives nothing more once it is above 0, which limits the
    /// whole map, not each party, to one.
    /// </summary>
    public int num_forced_spawns;

    public List<WorldParty> GetParties() => parties;

    public void GenerateCharacters()
    {
        var profile = VostleUtil.GetProfile();
        // A claimed outpost stays empty, and furthest_enemy_x keeps its value.
        if (def.is_outpost && profile.data.furthest_outpost_reached_idx >= idx) return;

        int size = Math.Max(profile.GetParty(0).members.Count, Math.Min(most_members, idx.distance_idx));
        // A map 10 units long gives (10 - 2 - 1.5) / 2.25 = 2.9, so two parties, at 2 and 4.25.
        // Even the shortest map tries one.
        int count = (int)MathF.Max(1, (def.length * units_per_length - first_party_x - room_at_end) / party_distance);
        float x = first_party_x;
        // Each party is asked to be one larger than the last: a player with two monsters on map
        // index 3 meets 3, 4, then 5, where CreateMembers caps it.
        for (int i = 0; i < count; i++, size++)
        {
            var members = CreateMembers(size);
            // An empty party takes no room, as x stays put. Place also needs a leader, so it must
            // not get one.
            if (members.Count == 0) continue;
            Place(members, x);
            x += party_distance;
        }
        // x has already moved past the last party, so one step is taken back: 6.5 - 2.25 + 1.5 =
        // 5.75 in the example above.
        if (x > first_party_x) furthest_enemy_x = x - party_distance + room_at_end;
    }

    private void Place(List<CharacterInstance> members, float x)
    {
        var party = new WorldParty(world, members, Vector2.Zero);
        party.SetDirection(-entry_direction);
        // Whoever enters from the right meets the parties mirrored: on a map 10 wide, 2 becomes 8.
        float place = entry_direction == -1 ? GetLocalWidth() - x : x;
        party.Teleport(new(world.GetNearestTileCenter(new(place, 0)).X, party.GetLeader()!.Owner.Y));
        parties.Add(party);
    }

    private List<CharacterInstance> CreateMembers(int size)
    {
        // Parties written into the definition keep their own size and order.
        if (def.parties.Count > 0) return [.. Util.Choose(def.parties).Select(CreateMember)];
        var kinds = WorldDataHelpers.IsAether(idx.world_id) ? GenerateAetherParty()
            : is_accursed ? GenerateAccursedParty()
            : CreateRandomParty(Math.Min(most_members, size));
        if (kinds.Count == 0) return [];
        var members = kinds.Select(CreateMember).ToList();
        var line = EngineRandom.Value < strong_first_chance ? members.OrderByDescending(member => member.vit) : members.OrderBy(member => member.vit);
        // The sort is stable, so healers go to the back and the order by vitality holds within
        // both groups: 9, 7 (healer), 5 becomes 9, 5, 7.
        return [.. line.OrderBy(member => healer_ids.Contains(member.def.ability))];
    }

    private CharacterInstance CreateMember(CharacterPersonality personality)
    {
        var kind = CharacterDefStore.Get(personality);
        var difficulty = GetDifficulty(kind);
        var member = VostleUtil.GetProfile().CreateCharacter(kind, false, difficulty.level, null);
        if (WorldDataHelpers.IsAether(idx.world_id) && kind.rarity is CharacterRarity.NONE or >= CharacterRarity.EPIC)
        {
            var (level, quality) = idx.depth_idx switch { 1 => (2, 4), >= 2 => (4, 8), _ => (0, 1) };
            member.SetFusion(level, quality);
        }
        return Strengthen(member, difficulty.hp_multi);
    }

    private CharacterInstance CreateMember(CharacterSpecialization id)
    {
        var special = CharacterSpecializationDefStore.Get(id);
        // The difficulty follows the kind that the specialization is based on.
        var difficulty = GetDifficulty(CharacterDefStore.Get(special.personality));
        return Strengthen(VostleUtil.GetProfile().CreateCharacter(special, difficulty.level), difficulty.hp_multi);
    }

    private static CharacterInstance Strengthen(CharacterInstance member, double hp_multi)
    {
        double hp = hp_multi * member.hp, max_hp = hp_multi * member.max_hp;
        // A double beyond the range of long can't be cast to a meaningful number. If either value
        // is too large both get the maximum, so health never exceeds its own limit.
        bool is_beyond = hp >= long.MaxValue || max_hp >= long.MaxValue;
        member.hp = is_beyond ? long.MaxValue : (long)hp;
        member.max_hp = is_beyond ? long.MaxValue : (long)max_hp;
        return member;
    }
}
