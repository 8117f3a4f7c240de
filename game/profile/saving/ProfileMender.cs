/*
 * Mends a loaded profile in place and reports whether anything changed. Mend first clears the
 * three monster lists of unusable entries, then settles the fusion, the parties and the saved
 * places. Later steps read the ids of the monsters left in the inventory, so the order matters.
 * Numbers go through Limit, which also tells whether it had to change them.
 */
namespace Vostle;

/// <summary>Takes out of a loaded profile what would stop the game at every start.</summary>
internal static class ProfileMender
{
    private const int max_trait_level = 20, num_parties = 3;

    /// <summary>True when there was something.</summary>
    public static bool Mend(VostleProfileData data)
    {
        bool is_mended = false;
        foreach (var list in new[] { data.character_inventory, data.character_vault, data.reroll_inventory })
        {
            // Nulls and unknown kinds go first, since the loop below reads into each monster that
            // is left.
            is_mended |= list.RemoveAll(static monster => !IsKnown(monster)) > 0;
            foreach (var monster in list) is_mended |= Mend(monster);
        }
        // Comes before the parties: a fodder given back is in the inventory by the time they look
        // up their members.
        is_mended |= MendFusion(data);
        is_mended |= MendParties(data);
        is_mended |= MendPlace(ref data.last_visited_map_idx);
        is_mended |= MendPlace(ref data.furthest_map_reached_idx);
        is_mended |= MendPlace(ref data.mono_furthest_map_reached_idx);
        is_mended |= MendPlace(ref data.furthest_outpost_reached_idx);
        is_mended |= MendPlace(ref data.furthest_tower_map_reached_idx);
        return is_mended;
    }

    private static bool IsKnown(CharacterInstance? monster) => monster != null && CharacterDefStore.Has(monster.def_id);

    private static bool Mend(CharacterInstance monster)
    {
        bool is_mended = monster.traits.RemoveAll(static trait => trait is null || !TraitDefStore.GetAll().ContainsKey(trait.trait_id)) > 0;
        foreach (var trait in monster.traits) is_mended |= Limit(ref trait.level, 1, max_trait_level);
        is_mended |= Limit(ref monster.fusion_level, 0, CharacterInstance.max_fusion_level);
        is_mended |= Limit(ref monster.level, 1, long.MaxValue);
        // Only the upper end is limited; low or negative hp stays as it is.
        is_mended |= Limit(ref monster.hp, long.MinValue, monster.max_hp);
        return is_mended;
    }

    /// <summary>Without its target, a fusion gives back what it took.</summary>
    private static bool MendFusion(VostleProfileData data)
    {
        // The target must be in the inventory; one in the vault doesn't count. A fodder of unknown
        // kind ends the fusion even if its target is there, and is dropped instead of given back.
        if (data.fusion_fodder is not { } fodder || IsKnown(fodder) && data.character_inventory.Any(monster => monster.id == data.fusion_target_id)) return false;
        if (IsKnown(fodder)) data.character_inventory.Add(fodder);
        (data.fusion_fodder, data.fusion_target_id, data.fusion_start_time, data.fusion_complete_time) = (null, -1, -1, -1);
        return true;
    }

    private static bool MendParties(VostleProfileData data)
    {
        bool is_mended = false;
        while (data.parties.Count < num_parties)
        {
            data.parties.Add(new());
            is_mended = true;
        }
        // Only the inventory counts, so a monster in the vault loses its place in a party.
        var known = data.character_inventory.Select(static monster => monster.id).ToHashSet();
        foreach (var party in data.parties) is_mended |= party.members.RemoveAll(id => !known.Contains(id)) > 0;
        if (PartyIDHelpers.ToIdx(data.active_party_id) is >= 0 and < num_parties) return is_mended;
        data.active_party_id = PartyID.PARTY_0;
        return true;
    }

    private static bool MendPlace(ref WorldChunkIndex place)
    {
        if (WorldSegmentDefStores.Get(place.world_id) is not { } maps)
        {
            place = new(0, 0, WorldID.REGULAR);
            return true;
        }
        // The single | runs both limits even if the first changed something. Depth comes first
        // because the world's length is asked for the mended depth: with length 10, distance 12
        // becomes 9.
        return Limit(ref place.depth_idx, 0, int.MaxValue) | Limit(ref place.distance_idx, 0, maps.GetWorldLength(place.depth_idx) - 1);
    }

    /// <summary>
    /// Both bounds are allowed values: 25 within 1 to 20 becomes 20 and gives true, while 20 stays
    /// and gives false.
    /// </summary>
    private static bool Limit<N>(ref N value, N least, N most) where N : IComparable<N>
    {
        var limited = value.CompareTo(least) < 0 ? least : value.CompareTo(most) > 0 ? most : value;
        bool is_mended = limited.CompareTo(value) != 0;
        value = limited;
        return is_mended;
    }
}
