using Engine;

namespace Vostle;

/// <summary>Two healers would fight all night. A team that is left alone in such a fight comes home, from where it sets out anew.</summary>
public sealed class GivesUp : Component, IFrame
{
    private const float patience = 180;
    /// <summary>A long fight may still be won where it matters.</summary>
    private const float great_patience = 900;
    private const int fallen = -1;

    private float time_at_place;
    private int place;

    public PlayScene play_scene;
    public World world;
    public WorldGenerator world_generator;

    public void Frame(float dt)
    {
        // Behind the shop and the players' guide the world sleeps.
        if (!world.IsLive || Pauser.instance.IsPaused() || world.GetCurrentChunk()?.idx.IsHome() != false || world_generator.awaiting_ascension) return;
        // Who has fallen in the tower waits for a prize, which can still be drawn later.
        int now_at = play_scene.GetPlayerParty() is { } party && party.GetLeader() != null ? party.GetTileIdx() : fallen;
        time_at_place = now_at == place ? time_at_place + dt : 0;
        place = now_at;
        if (Math.Min(time_at_place, Input.TimeSinceTouch) < (IsEveryday(world.GetCurrentChunk()!) ? patience : great_patience)) return;
        time_at_place = 0;
        play_scene.DespawnAndRespawnAtHome();
    }

    private static bool IsEveryday(WorldChunk map) => map.idx.world_id == WorldID.REGULAR && !BiomeIDHelpers.IsBoss(map.GetBiome());
}
