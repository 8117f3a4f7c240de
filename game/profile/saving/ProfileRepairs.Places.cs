namespace Vostle;

internal static partial class ProfileRepairs
{
    private const int num_parties = 3, monsters_of_first_steps = 2;

    /// <summary>The furthest dimension that a save may name. Nobody walks so far in a lifetime, and each one is reckoned from those before it.</summary>
    private const int last_dimension = 1000;

    private static void MendParties(VostleProfileData data)
    {
        while (data.parties.Count < num_parties) data.parties.Add(new());
        var owned = data.character_inventory.Select(character => character.id).ToHashSet();
        foreach (var party in data.parties)
        {
            party.members = [.. party.members.Distinct().Where(owned.Contains).Take(PartyInstance.max_members)];
            // On any other side it would never appear, or walk past all enemies.
            party.allegiance = CharacterAllegiance.PLAYER;
        }
        if (data.parties.TrueForAll(party => party.members.Count == 0)) data.parties[0].members = [.. owned.Take(PartyInstance.max_members)];
        if (data.active_party_id is not (PartyID.PARTY_0 or PartyID.PARTY_1 or PartyID.PARTY_2)) data.active_party_id = PartyID.PARTY_0;
    }

    /// <summary>Notes the first steps as taken where only that note is lost: without it, the game would begin anew.</summary>
    private static void MendFirstSteps(VostleProfileData data)
    {
        if (data.character_inventory.Count <= monsters_of_first_steps) return;
        if (data.tutorial_progress.Exists(static pair => pair is { Key: "startup", Value: > 0 })) return;
        data.tutorial_progress.RemoveAll(static pair => pair.Key is "startup" or "rarity_boost");
        data.tutorial_progress.AddRange([new("startup", 1), new("rarity_boost", 1)]);
    }

    private static void MendPlaces(VostleProfileData data)
    {
        Fit(ref data.last_visited_map_idx, WorldID.REGULAR);
        Fit(ref data.furthest_map_reached_idx, WorldID.REGULAR);
        Fit(ref data.mono_furthest_map_reached_idx, WorldID.REGULAR);
        Fit(ref data.furthest_outpost_reached_idx, WorldID.REGULAR, num_maps_behind: 1);
        Fit(ref data.furthest_tower_map_reached_idx, WorldID.TOWER);
        Fit(ref data.furthest_aether_map_reached_idx, WorldID.NONE);
    }

    /// <summary>Moves an address onto a map that exists, or from another world to the beginning. Journeys to an outpost end on the map behind it.</summary>
    private static void Fit(ref WorldChunkIndex idx, WorldID home, int num_maps_behind = 0)
    {
        // Only the events have more than one world, and there may have been none yet.
        bool is_at_home = home == WorldID.NONE ? WorldDataHelpers.IsAether(idx.world_id) : idx.world_id == home;
        if (!is_at_home || WorldSegmentDefStores.Get(idx.world_id) is not { } world)
        {
            idx = new(0, 0, home);
            return;
        }
        int depth = Math.Clamp(idx.depth_idx, 0, last_dimension);
        idx = new(depth, Math.Clamp(idx.distance_idx, 0, world.GetWorldLength(depth) - 1 - num_maps_behind), idx.world_id);
    }
}
