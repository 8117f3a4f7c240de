using Engine;

namespace Vostle;

public abstract class AmplifierScene : EventBench
{
    /// <param name="owned">How many amplifiers.</param>
    /// <param name="hours_left">Until it stops; less than nothing when it has, none when it never ran.</param>
    protected void OpenHome(int owned, double? hours_left = null)
    {
        OpenGame(() =>
        {
            var state = VostleUtil.GetProfile().data.accursed_event_state;
            state.num_amplifiers_owned = owned;
            if (hours_left is { } hours) state.amplifier_end_time = QVTime.instance.GetNetworkTime().AddHours(hours);
            Begin(VostleUtil.GetAccursedEventHost()!, "accursed", 50);
            Begin(VostleUtil.GetAetherEventHost()!, "dreamworld_ii", 50);
        });
        Until("both icons are there", static () => Objects.Find<AetherPortal>() != null && Objects.Find<AccursedAmplifierEntrypoint>() != null);
        CheckPixels();
    }
}

/// <summary>Two events at once, and the amplifier is for sale.</summary>
public sealed class AmplifierForSaleBench : AmplifierScene
{
    public override void Open() => OpenHome(0);
}

public sealed class AmplifierBench : AmplifierScene
{
    public override void Open()
    {
        OpenHome(1);
        Step("start it", static () => Objects.Find<AccursedAmplifierEntrypoint>()!.button.Press());
        Check("it runs", static () => VostleUtil.GetAccursedEventHost()!.IsAmplifierActive());
    }
}

public sealed class AmplifierRunningBench : AmplifierScene
{
    public override void Open() => OpenHome(1, 0.7);
}

public sealed class AmplifierRestingBench : AmplifierScene
{
    public override void Open() => OpenHome(1, -0.3);
}

/// <summary>The light in which an accursed map appears.</summary>
public sealed class AccursedFlashBench : EventBench
{
    public override void Open() => OpenGame(static () => Objects.Find<AccursedFlash>()!.Activate());
}
