using Engine;

namespace Vostle;

/// <summary>Stands beside the world at home while a portal is open: where it leads, and for how long.</summary>
public sealed class AetherPortal : Component, IFrame
{
    private long shown_time = -1;

    public Label label;
    public QVButton button;
    public AetherEventHost event_host;
    public WorkArea work_area;
    public FastTravelUI fast_travel_ui;

    protected override void Created() => button.OnClick += () => work_area.GoToAetherEntryScene(fast_travel_ui.GetFastTraveler());

    public void Frame(float dt)
    {
        // The icon goes a moment after its portal.
        button.Interactable = event_host.GetCurrentEvent() != null;
        if (event_host.GetCurrentEvent() is not { } running) return;
        var left = event_host.GetTimeUntilCurrentEventEnds();
        if (left == TimeSpan.MaxValue || EventTexts.CountUnits(left) == shown_time) return;
        shown_time = EventTexts.CountUnits(left);
        label.Text = $"{WorldIDHelpers.GetLocalizedString(running.world_id).ToUpperInvariant()}\n{EventTexts.DescribeTimeLeft(left, "days")}";
    }
}
