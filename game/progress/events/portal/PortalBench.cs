/*
 * Opens the portal's entry scene in different states of the player's profile and checks what it
 * shows. OpenPortal starts the event, applies the scene's changes to the profile and only then
 * opens the screen; each subclass supplies the event, the hours left and those changes, and adds
 * its own check. The closed portal goes round OpenPortal, since it needs a game without an event.
 */
using Engine;

namespace Vostle;

public abstract class PortalScene : EventBench
{
    /// <summary>
    /// Searched for at each use, so it must not be read before Look has opened the screen.
    /// </summary>
    protected static AetherEntryScene Screen => Objects.Find<AetherEntryScene>()!;

    /// <param name="change">What the player did since the portal opened; none: it was never visited.</param>
    protected void OpenPortal(string event_id, double hours_left, Action<VostleProfileData>? change)
    {
        OpenGame(() =>
        {
            var host = VostleUtil.GetAetherEventHost()!;
            Begin(host, event_id, hours_left);
            // With null the engagement is not noted either, so the profile stays as OpenGame left
            // it. Otherwise change runs after NoteEngagement, so its values have the last word.
            if (change != null)
            {
                host.NoteEngagement();
                change(VostleUtil.GetProfile().data);
            }
            Look();
        });
        CheckPixels();
        CheckTexts();
    }

    protected static void Look() => Objects.Find<WorkArea>()!.GoToAetherEntryScene(Objects.Find<FastTravelUI>()!.GetFastTraveler());
}

/// <summary>The last evening, with keys in hand.</summary>
public sealed class PortalBench : PortalScene
{
    public override void Open()
    {
        // The map index counts from zero: 6 is shown as portal 7. Two keys in hand of three daily
        // ones give "2/3".
        OpenPortal("dark_carnival", 5, static data =>
        {
            (data.furthest_aether_map_reached_idx, data.last_aether_reset_time) = (new(0, 6, WorldID.DARK_CARNIVAL), QVTime.instance.NowSecs);
            (data.num_aether_keys, data.daily_aether_keys) = (2, 3);
        });
        Check("floor and keys", static () => (Screen.heading.Text, Screen.enter_price_text.Text) == ("AETHER PORTAL 7", "2/3"));
    }
}

/// <summary>Nine monsters live there, and no key is left: the next entry costs gems.</summary>
public sealed class PortalWithoutKeyBench : PortalScene
{
    public override void Open()
    {
        OpenPortal("pirates_cove", 60, static data =>
        {
            (data.furthest_aether_map_reached_idx, data.last_aether_reset_time) = (new(2, 49, WorldID.PIRATES_COVE), QVTime.instance.NowSecs);
            // Two entries are already paid for today, and the check expects 33 for the next one.
            data.num_paid_aether_attempts_today = 2;
        });
        Check("the price", static () => Screen.enter_price_text.Text == "33");
    }
}

/// <summary>Neither key nor gems.</summary>
public sealed class PortalTooDearBench : PortalScene
{
    public override void Open()
    {
        OpenPortal("bizarro_world", 30, static data => (data.last_aether_reset_time, data.gems) = (QVTime.instance.NowSecs, 3));
        Check("nobody can go", static () => !Screen.enter_button.IsInteractable);
    }
}

public sealed class PortalFirstVisitBench : PortalScene
{
    public override void Open()
    {
        OpenPortal("dreamworld_ii", 100, null);
        Check("the first map, all keys", static () => (Screen.heading.Text, Screen.enter_price_text.Text) == ("AETHER PORTAL 1", "1/1"));
    }
}

public sealed class PortalClosedBench : PortalScene
{
    public override void Open()
    {
        // Look runs without Begin. EventBench.OpenGame has emptied each host's schedule, so no
        // event is current when the screen opens.
        OpenGame(Look);
        Check("it says so", static () => Screen.time_remaining_text.Text == "NO EVENT");
        CheckPixels();
        CheckTexts();
    }
}
