using Engine;

namespace Vostle;

/// <summary>Writes on an event's dialog when the portal is open.</summary>
public sealed class AetherEventAd : Component
{
    public Label date_text;

    protected override void Created()
    {
        if (VostleUtil.GetAetherEventHost()?.GetCurrentScheduleEntry() is { } current) date_text.Text = EventTexts.DescribeDates(current);
    }
}
