using Engine;

namespace Vostle;

/// <summary>In which situation the player is.</summary>
public partial class HouseAdRunner
{
    private AdContext current_context;
    private bool has_reached_login_context;
    private bool last_noted_map_had_boss;

    public bool IsInContext(AdContext context) => (current_context & context) != 0;

    public void ResetContext() => (current_context, has_reached_login_context, last_noted_map_had_boss) = (AdContext.NONE, false, false);

    private AdContext GetContext()
    {
        var context = AdContext.ANYWHERE;
        if (world.GetCurrentChunk()?.idx.IsHome() != true || play_scene.GetPlayerParty() is not { party_is_moving: false }) return context;
        if (!has_reached_login_context && work_area.Get<FabSceneManager>()!.current_scene.OrNone()?.Owner.Name == "party_scene") context |= AdContext.LOGIN;
        if (last_noted_map_had_boss) context |= AdContext.BOSS_DEFEAT;
        return context;
    }

    /// <summary>Notes that the login has been used, and whether the last map away from home had a boss.</summary>
    private void FollowContext()
    {
        if (world.GetCurrentChunk() is { } map && !map.idx.IsHome()) last_noted_map_had_boss = BiomeIDHelpers.IsBoss(map.GetBiome());
        has_reached_login_context |= IsInContext(AdContext.LOGIN);
    }

    /// <summary>Whether nothing covers the game and the way to the party. An offer behind another page or a dialog would be lost.</summary>
    private bool IsGameInSight() =>
        world.IsLive && AndroidBackButton.IsInReach(main_nav.party_button) && Objects.Find<Dialog>() == null && Objects.Find<OfflineProgressDialog>() == null;
}
