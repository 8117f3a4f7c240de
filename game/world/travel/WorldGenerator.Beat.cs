/*
 * Settles a beaten map once Frame finds the leader past its right edge; the chunk's world picks
 * one of the three Beat methods. Regular maps lead to the next one, to the question of ascending,
 * or home in farm mode. Tower and aether maps pay through Give and the profile, raise their events
 * and use Next to find what follows. A method that runs to its end saves the profile after
 * changing it.
 */
using Engine;

namespace Vostle;

/// <summary>What happens when the leader has left a map at its end: pay, and the way on.</summary>
public partial class WorldGenerator
{
    public void BeatRegularMap(VostleProfileModel profile, WorldChunk current_chunk)
    {
        var idx = current_chunk.idx;
        var map = world.GetSegmentDefStore(idx.world_id)!;
        // With a length of 10 the last map has distance 9, and 9 >= 9 ends the dimension. The
        // look-up below relies on this check, as it expects a definition for the next map.
        if (idx.distance_idx >= map.GetWorldLength(idx.depth_idx) - 1)
        {
            AskForAscent();
            play_scene.DespawnPlayerParty(null);
            return;
        }

        var next = new WorldChunkIndex(idx.depth_idx, idx.distance_idx + 1, WorldID.REGULAR);
        bool is_outpost_ahead = map.GetSegmentDefForIdx(next)!.chunks[0].is_outpost;
        // Farm mode turns back just before an outpost beyond the furthest one reached; an outpost
        // reached earlier is entered as usual. Turning back skips the counters and the save.
        if (travel_mode == TravelMode.FARM && is_outpost_ahead && next > profile.data.furthest_outpost_reached_idx)
        {
            play_scene.DespawnAndRespawnAtHome();
            on_farm.Raise();
            return;
        }
        // The regular index served to look up and compare; the chunk's own world is put back here.
        // DoTransition notes the new map as reached.
        TransitionToChunkIdx(next with { world_id = idx.world_id }, 1, null, null, null);
        VostleSocial.ReportScore(++profile.data.total_num_maps_travelled, "num_maps_travelled", null);
        if (current_chunk.IsOutpost()) profile.data.total_num_outposts_travelled++;
        profile.SaveLocal();
    }

    /// <summary>Pays for a floor of the tower and leads the party home.</summary>
    public void BeatTowerMap(VostleProfileModel profile, WorldChunk current_chunk)
    {
        var floor = profile.data.furthest_tower_map_reached_idx;
        if (TowerRewards.GetRewardsForFloorIdx(floor) is { } rewards)
        {
            var characters = rewards.characters.Select(kind => Give(profile, kind, CharacterSourcesAndSinks.TOWER_BEAT)).ToList();
            if (rewards.gems > 0) profile.AddGems(rewards.gems, SourcesAndSinks.TOWER_BEAT);
            if (rewards.gold > 0) profile.AddGold(rewards.gold, SourcesAndSinks.TOWER_BEAT);
            on_payout_tower_level.Raise(floor, rewards.gems, characters);
        }
        var map = world.GetSegmentDefStore(WorldID.TOWER)!;
        VostleAnalytics.BeatTowerLevel(map.GetAbsoluteIdx(floor));
        on_beat_tower_level.Raise(floor);
        Moments.Show($"Floor {floor} beaten!", Tone.Bright, "victory_clip");
        profile.NoteMapReached(Next(floor, world.GetSegmentDefStore(current_chunk.idx.world_id)!.GetWorldLength(current_chunk.idx.depth_idx)));
        profile.SaveLocal();
        party.Cheer();
        play_scene.DespawnAndRespawnAtHome();
    }

    public void BeatAetherMap(VostleProfileModel profile, WorldChunk current_chunk)
    {
        var idx = current_chunk.idx;
        var map = world.GetSegmentDefStore(idx.world_id)!;
        var next = Next(idx, map.GetWorldLength(idx.depth_idx));
        // Read before NoteMapReached can move it on, since the analytics and the event below
        // report this map.
        var beaten = profile.data.furthest_aether_map_reached_idx;
        if (aether_event_host.GetLastEngagedEvent() is { } aether && AetherRewards.GetRewardsForFloorIdx(idx) is { } rewards)
        {
            // The map is marked as beaten before it pays, so that it can't pay again after a new start.
            profile.NoteMapReached(next);
            var boss = BiomeIDHelpers.IsBoss(current_chunk.GetBiome()) ? Give(profile, aether.boss_reward, CharacterSourcesAndSinks.AETHER_BEAT) : null;
            if (rewards.tickets > 0) profile.AddTickets(rewards.tickets, SourcesAndSinks.AETHER_BEAT);
            on_payout_aether_level.Raise(idx, rewards.tickets, boss);
        }
        VostleAnalytics.BeatAetherLevel(map.GetAbsoluteIdx(beaten));
        on_beat_aether_level.Raise(beaten);
        // Next changes the depth just after a dimension's last map, so an equal depth means that
        // there is a map to go on to. The transition notes that map itself; the other branch has
        // to do it here.
        if (next.depth_idx == idx.depth_idx) TransitionToChunkIdx(next, 1, null, null, null);
        else
        {
            profile.NoteMapReached(next);
            play_scene.DespawnAndRespawnAtHome();
        }
        profile.SaveLocal();
    }

    /// <summary>
    /// With a length of 10, distance 8 leads to 9, and 9 leads to distance 0 one depth further; the
    /// world stays the same.
    /// </summary>
    private static WorldChunkIndex Next(WorldChunkIndex idx, int length) => idx.distance_idx < length - 1
        ? idx with { distance_idx = idx.distance_idx + 1 }
        : new(idx.depth_idx + 1, 0, idx.world_id);

    /// <summary>Adds a monster that was won, even to a full bag.</summary>
    private static CharacterInstance Give(VostleProfileModel profile, CharacterPersonality kind, CharacterSourcesAndSinks reason)
    {
        var character = profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null);
        profile.AddCharacterToInventory(character, reason, true);
        return character;
    }
}
