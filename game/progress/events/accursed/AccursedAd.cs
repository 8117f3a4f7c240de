using Engine;

namespace Vostle;

/// <summary>Writes on the event's dialog when it runs.</summary>
public sealed class AccursedAd : Component
{
    public AccursedEventHost event_host;
    public Label date_text;

    protected override void Created()
    {
        if (event_host.GetCurrentScheduleEntry() is { } current) date_text.Text = EventTexts.DescribeDates(current);
    }
}
