using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Stands beside the world at home during the accursed event: starts the amplifier, or leads to where one can buy it.</summary>
public sealed class AccursedAmplifierEntrypoint : Component, IFrame
{
    private const string heading = "<size=6>ACCURSED AMPLIFIER</size>\n";

    private (bool is_owned, bool is_active, bool is_resting, long time)? shown;

    public Label label;
    public QVButton button;
    public AccursedEventHost event_host;
    public ShopOverlayLauncher shop;

    protected override void Created() => button.OnClick += () =>
    {
        if (!event_host.IsAmplifierOwned()) shop.Launch("deals", "accursed_bundle");
        else if (event_host.CanAmplify()) event_host.ActivateAmplifier();
    };

    public void Frame(float dt)
    {
        // The icon goes a moment after the event.
        button.Interactable = event_host.IsAccursedEventRunning();
        // The time can become unknown again while an event runs.
        if (!event_host.IsOnline()) return;
        bool is_active = event_host.IsAmplifierActive(), is_resting = event_host.IsAmplifierCoolingDown();
        // Only a running or resting amplifier counts its seconds.
        long time = is_active || is_resting ? (long)QVTime.instance.NetworkNowSecs : EventTexts.CountUnits(event_host.GetTimeUntilEventEnds());
        var wanted = (event_host.IsAmplifierOwned(), is_active, is_resting, time);
        if (shown == wanted) return;
        shown = wanted;
        label.Text = Describe(event_host);
    }

    internal static string Describe(AccursedEventHost host)
    {
        string event_time = EventTexts.DescribeTimeLeft(host.GetTimeUntilEventEnds());
        if (!host.IsAmplifierOwned()) return $"{heading}Not owned\n{event_time}";
        if (host.IsAmplifierActive())
            return string.Create(CultureInfo.InvariantCulture, $@"{heading}Active{"\n"}{host.GetAmplifierTimeRemaining():mm\:ss} left");
        return host.IsAmplifierCoolingDown()
            ? $"{heading}Ready in {TimespanHelpers.ToClock(host.GetAmplifierCooldownTimeRemaining())}\n{event_time} in event"
            : $"{heading}Tap to activate\n{event_time} in event";
    }
}
