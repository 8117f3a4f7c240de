using Engine;

namespace Vostle;

/// <summary>Sends the party out and taps the world until it comes back.</summary>
public sealed class Travelling : VostleState
{
    private const float time_between_taps = 0.25f;

    /// <summary>Seconds until the bot gives up a journey that hasn't begun.</summary>
    private const float patience = 10;

    /// <summary>Seconds without any loss on the enemies' side until the bot goes home.</summary>
    private const float longest_fight = 90;

    private double departure_time;
    private float tap_ttl = -1;
    private int last_chunk_idx = -1;
    private WorldParty? beaten;
    private WorldChunk? last_map;
    private double least_health;
    private double last_progress;

    public override void Enter(double time)
    {
        departure_time = time;
        if (DistanceIdx > 0) return;
        float r = EngineRandom.Value;
        var signs = AI.fast_travel_ui;
        var profile = VostleUtil.GetProfile();
        bool may_go_far = signs.furthest_map_button.IsInteractable
            && (AI.IsReadyForObstacle || r < AI.config.best_map_chance && (!AI.IsSaving || IsPastBoss()));
        if (profile.data.num_tower_keys > 0 && profile.HasUnlockedTower() && signs.GetFastTraveler().CanAffordTower()) signs.GoToTower();
        else if (AI.EnterPortal()) return;
        else if (may_go_far) Press(signs.furthest_map_button);
        else if (r < AI.config.outpost_chance && signs.furthest_outpost_button.IsInteractable) Press(signs.furthest_outpost_button);
        else Press(signs.first_map_button);
    }

    /// <summary>Whether a beaten boss lies behind the furthest outpost: from there, the party would have to beat him again each time.</summary>
    private static bool IsPastBoss()
    {
        var data = VostleUtil.GetProfile().data;
        return WorldSegmentDefStores.Get(WorldID.REGULAR)!.IsPastBoss(data.furthest_map_reached_idx, data.furthest_outpost_reached_idx);
    }

    public override void Step(float dt, double time)
    {
        int idx = DistanceIdx;
        // Also when the sign was pressed in vain: the party may just have been changing.
        if (idx < last_chunk_idx || idx == 0 && time > departure_time + patience) state_machine.TransitionTo(AIState.HOME_WAIT);
        last_chunk_idx = idx;
        NoteDefeat();
        LeaveDraw(time);
        if (tap_ttl > 0)
        {
            tap_ttl -= dt;
            return;
        }
        tap_ttl = time_between_taps;
        AI.movement_controls.Click(default);
    }

    /// <summary>When both sides heal faster than they are hit, only the way home ends the fight. A boss may take many minutes.</summary>
    private void LeaveDraw(double time)
    {
        var map = AI.play_scene.world.GetCurrentChunk();
        double health = AI.GetEnemyHealth();
        if (map != last_map || health < least_health || DistanceIdx == 0) (last_map, least_health, last_progress) = (map, health, time);
        if (time - last_progress < longest_fight) return;
        last_progress = time;
        NoteDefeat(AI.play_scene.GetPlayerParty()!);
        AI.fast_travel_ui.home_button!.Press();
    }

    private void NoteDefeat()
    {
        if (AI.play_scene.GetPlayerParty() is not { } party || party == beaten || !party.GetIsDead()) return;
        beaten = party;
        NoteDefeat(party);
    }

    private void NoteDefeat(WorldParty party)
    {
        if (AI.play_scene.world.GetCurrentChunk() is { } map) AI.defeat_log.Note(map, party.instance);
    }

    /// <summary>Presses a button, twice where it asks first.</summary>
    private static void Press(QVButton button)
    {
        button.Press();
        if (button is ConfirmedButton) button.Press();
    }
}
