using Engine;

namespace Vostle;

/// <summary>A team that is left alone at home sets out by itself: nobody who comes back from a coffee should have earned nothing. Whoever rode last and still looks on is not shown the first meadows again.</summary>
public sealed class SetsOut : Component, IFrame
{
    private const float patience = 45, reading_patience = 180;
    /// <summary>Through a night the whole way brings in more than the ride.</summary>
    private const float looking_on = 900;
    private const int fares_in_hand = 10;

    private float time_at_rest;
    /// <summary>The player's own last departure was the ride to the outpost.</summary>
    private bool likes_to_ride;
    private (double time, long gold)? last_ride;

    public FastTravelUI travel;

    protected override void Created() => travel.on_travel += destination =>
    {
        if (destination != "home") (likes_to_ride, last_ride) = (destination == "furthest_outpost", null);
    };

    protected override void TurnedOn() => time_at_rest = 0;

    public void Frame(float dt)
    {
        // Whoever comes back to a sleeping game finds the team there.
        time_at_rest += EngineUtil.SeenDt;
        // Whoever moves the mouse is still there, be it only to read.
        float time_alone = MathF.Min(time_at_rest, Input.TimeIdle);
        if (time_alone < patience || !CanGo() || time_alone < reading_patience && Objects.Find<Dialog>() != null) return;
        time_at_rest = 0;
        // No journey that others hear of: the summary of the time away would close, and with it the offer of more gold.
        if (Ride() || travel.GetFastTraveler().WalkOut()) travel.FadeOut();
    }

    private bool Ride()
    {
        var (traveler, gold) = (travel.GetFastTraveler(), VostleUtil.GetProfile().data.gold);
        // What the player has bought since is no loss of the ride's.
        if (last_ride is { } last && gold < last.gold && Clock.RealNow - Input.TimeSinceTouch < last.time) likes_to_ride = false;
        if (!likes_to_ride || Input.TimeIdle > looking_on || !travel.furthest_outpost_button.IsInteractable) return false;
        long fare = traveler.furthest_outpost_price;
        if (fare > gold / fares_in_hand || !traveler.Ride()) return false;
        last_ride = (Clock.RealNow, gold);
        if (travel.play_scene.GetPlayerParty()?.GetLeader()?.instance is { } leader)
            travel.play_scene.notifications.Queue(new("TO THE OUTPOST", $"The ride cost {NumberAbbreviator.Suffix(fare, 3)} gold", leader) { is_quiet = true });
        return true;
    }

    /// <summary>Behind the shop and the players' guide the world sleeps.</summary>
    private bool CanGo() =>
        travel.world.IsLive && travel.first_map_button is { IsLive: true, IsInteractable: true } && !Pauser.instance.IsPaused()
        && Objects.Find<TutorialRunner>()?.IsAnyActive() != true;
}
