using Engine;

namespace Vostle;

/// <summary>Calls a new player back who left before the first outpost.</summary>
public sealed class OnboardingNotifications : Component, IAppPause
{
    public NotificationHub hub;

    protected override void Started()
    {
        if (VostleUtil.GetProfile().HasReachedFirstOutpost()) Enabled = false;
    }

    public void Paused(bool paused)
    {
        if (!paused || !Enabled || !hub.CanSendNotifications()) return;
        var profile = VostleUtil.GetProfile();
        int missing = PartyInstance.max_members - profile.GetParty(0).members.Count;
        if (missing <= 0 && profile.HasReachedFirstOutpost())
        {
            Enabled = false;
            return;
        }
        var (title, body, topic) = missing <= 0
            ? ("So close!", "Conquer the outpost at map 6 to unlock the Ulterbrink!", "ob_outpost")
            : ("Gimme Five", $"Capture {missing} more {(missing == 1 ? "monster" : "monsters")} to finish your team.", "ob_five");
        hub.ScheduleNotification(title, body, "gameplay", topic, Clock.Utc.AddHours(1));
    }
}
