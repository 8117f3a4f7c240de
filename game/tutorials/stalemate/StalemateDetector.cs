using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Notices when a party gets no further, as long as the player doesn't know yet that HOME brings it back.</summary>
public sealed class StalemateDetector : Component
{
    /// <summary>Uses of HOME after which the player knows the button.</summary>
    private const int knows_after = 3;
    private const int nowhere = -1;
    /// <summary>Seconds.</summary>
    private const float loop_delay = 1, min_stalemate_time = 30;
    /// <summary>Squared distance.</summary>
    private const float tolerance = 1e-10f;

    private Vector2 last_leader_pos;
    private float time_since_last_move;
    private int last_notified_map_idx = nowhere;

    public PlayScene play_scene;
    public World world;
    public Action<bool>? on_stalemate;
    public bool is_stalemated;

    protected override void Started()
    {
        if (!DisableIfPlayerUnderstands()) Run(Watch());
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            if (play_scene.GetPlayerParty()?.GetLeader() is { Owner.IsLive: true } leader && world.GetCurrentChunk() is { } chunk)
            {
                Look(leader, chunk);
                if (DisableIfPlayerUnderstands()) yield break;
            }
            yield return Wait.Seconds(loop_delay);
        }
    }

    /// <summary>Notes whether the leader has moved. Each map raises the sign once, until the party has been home.</summary>
    private void Look(WorldCharacter leader, WorldChunk chunk)
    {
        var pos = leader.Owner.WorldPosition;
        bool has_moved = Vector2.DistanceSquared(pos, last_leader_pos) > tolerance;
        time_since_last_move = has_moved ? 0 : time_since_last_move + loop_delay;
        last_leader_pos = pos;
        // At home the leader may stand at the very place where it was stuck.
        if (has_moved || chunk.idx.IsHome()) SetStalemated(false);

        if (chunk.idx.IsHome()) last_notified_map_idx = nowhere;
        else if (time_since_last_move >= min_stalemate_time && last_notified_map_idx != chunk.idx.distance_idx &&
            chunk.idx.world_id != WorldID.TOWER && !BiomeIDHelpers.IsBoss(chunk.GetBiome()))
        {
            last_notified_map_idx = chunk.idx.distance_idx;
            SetStalemated(true);
        }
    }

    private void SetStalemated(bool value)
    {
        if (value == is_stalemated) return;
        is_stalemated = value;
        on_stalemate.Raise(value);
    }

    public bool DisableIfPlayerUnderstands()
    {
        if (VostleUtil.GetProfile().data.num_times_home_button_used < knows_after) return false;
        SetStalemated(false);
        Enabled = false;
        return true;
    }
}
