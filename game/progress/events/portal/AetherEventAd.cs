using Engine;

namespace Vostle;

/// <summary>Writes on an event's dialog when the portal is open.</summary>
public sealed class AetherEventAd : Component
{
    public AetherEventHost event_host;
    public Label date_text;

    protected override void Created()
    {
        if (event_host.GetCurrentScheduleEntry() is { } current) date_text.Text = EventTexts.DescribeDates(current);
    }
}
