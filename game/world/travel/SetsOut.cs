using Engine;

namespace Vostle;

/// <summary>A team that is left alone at home sets out by itself: nobody who comes back from a coffee should have earned nothing. Whoever didn't walk last and still looks on is not shown the first meadows again.</summary>
public sealed class SetsOut : Component, IFrame
{
    private const float patience = 45, patience_with_readers = 90, reading_patience = 180;
    /// <summary>Before they go, the sign of their way fills with light.</summary>
    private const float announced = 20;
    /// <summary>Through a night the whole way brings in more than the ride.</summary>
    private const float looking_on = 900;
    private const int fares_in_hand = 5, fares_to_spare = 20;
    /// <summary>Seconds of waiting that a quick tap on the world saves, as it saves some on the way.</summary>
    private const float hurry = 2, time_to_stop = 1, time_to_notice = 5;

    private float time_at_rest, time_saved;
    /// <summary>The player's own last departure was no walk, if there was one.</summary>
    private bool likes_to_ride = true;
    private (double time, long gold)? last_ride;

    public FastTravelUI travel;
    public ProgressBar until_walk, until_ride;

    protected override void Created() => travel.on_travel += destination =>
    {
        if (destination != "home") (likes_to_ride, last_ride) = (destination != "first_map", null);
    };

    protected override void TurnedOn()
    {
        time_at_rest = time_saved = 0;
        Announce(0);
    }

    /// <summary>At first they are still meant for the fight that was lost.</summary>
    public void Hurry()
    {
        if (time_at_rest > time_to_notice) time_saved += hurry;
    }

    public void Frame(float dt)
    {
        // Whoever comes back to a sleeping game finds the team there.
        time_at_rest += EngineUtil.SeenDt;
        // Whoever moves the mouse is still there, be it only to read.
        if (Input.TimeSinceTouch > time_to_stop) time_saved = 0;
        float time_alone = MathF.Max(MathF.Min(time_at_rest, Input.TimeIdle), time_saved);
        float wait = time_alone > patience - announced ? GetPatience() : patience;
        bool can_go = time_alone > wait - announced && CanGo();
        Announce(can_go ? MathF.Min(1, 1 - (wait - time_alone) / announced) : 0);
        if (!can_go || time_alone < wait) return;
        time_at_rest = time_saved = 0;
        // No journey that others hear of: the summary of the time away would close, and with it the offer of more gold.
        if (Ride() || travel.GetFastTraveler().WalkOut()) travel.FadeOut();
    }

    /// <summary>Whoever has opened a monster's page may be studying it.</summary>
    private static float GetPatience() =>
        Objects.Find<Dialog>() != null ? reading_patience : Objects.Find<CharacterInfo>() != null ? patience_with_readers : patience;

    private void Announce(float part)
    {
        bool rides = part > 0 && WantsToRide();
        until_ride.SetProgress(rides ? part : 0);
        until_walk.SetProgress(rides ? 0 : part);
    }

    private bool WantsToRide()
    {
        long gold = VostleUtil.GetProfile().data.gold;
        // What the player has bought since is no loss of the ride's, and the rich don't count their fares.
        if (last_ride is { } last && gold < last.gold && travel.outpost_price > gold / fares_to_spare && Clock.RealNow - Input.TimeSinceTouch < last.time) likes_to_ride = false;
        return likes_to_ride && Input.TimeIdle <= looking_on && travel.furthest_outpost_button.IsInteractable && travel.outpost_price <= gold / fares_in_hand;
    }

    private bool Ride()
    {
        long gold = VostleUtil.GetProfile().data.gold;
        if (!WantsToRide() || !travel.GetFastTraveler().Ride()) return false;
        last_ride = (Clock.RealNow, gold);
        return true;
    }

    /// <summary>Behind the shop and the players' guide the world sleeps.</summary>
    private bool CanGo() =>
        travel.world.IsLive && travel.first_map_button is { IsLive: true, IsInteractable: true } && !Pauser.instance.IsPaused()
        && Objects.Find<TutorialRunner>()?.IsAnyActive() != true;
}
