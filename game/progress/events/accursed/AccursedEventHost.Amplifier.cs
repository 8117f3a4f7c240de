namespace Vostle;

/// <summary>While the amplifier runs, every map is accursed. It isn't used up, but has to rest.</summary>
public partial class AccursedEventHost
{
    private static readonly TimeSpan rest = TimeSpan.FromHours(3);

    /// <summary>The amplifier runs an hour for each one that the player owns.</summary>
    private static TimeSpan LongestRun => TimeSpan.FromHours(State.num_amplifiers_owned);

    public bool IsAmplifierOwned() => State.num_amplifiers_owned > 0;

    /// <summary>What is left of the amplifier's run: negative when it has stopped, the smallest span when it never ran.</summary>
    public TimeSpan GetAmplifierTimeRemaining()
    {
        if (!IsOnline() || Util.ToUniversalSecs(State.amplifier_end_time) <= 0) return TimeSpan.MinValue;
        var left = State.amplifier_end_time - QVTime.instance.GetNetworkTime();
        // The amplifier was started by a clock that ran ahead.
        return left > LongestRun ? TimeSpan.MinValue : left;
    }

    public bool IsAmplifierActive() => GetAmplifierTimeRemaining() > TimeSpan.Zero;

    /// <summary>What is left of the amplifier's rest: the smallest span when it isn't resting.</summary>
    public TimeSpan GetAmplifierCooldownTimeRemaining() =>
        GetAmplifierTimeRemaining() is var left && left < TimeSpan.Zero && left > -rest ? rest + left : TimeSpan.MinValue;

    public bool IsAmplifierCoolingDown() => GetAmplifierCooldownTimeRemaining() > TimeSpan.Zero;

    public bool CanAmplify() => IsAmplifierOwned() && is_event_active && !IsAmplifierActive() && !IsAmplifierCoolingDown();

    public bool ActivateAmplifier()
    {
        if (!IsOnline() || !CanAmplify()) return false;
        var (end, event_end) = (QVTime.instance.GetNetworkTime() + LongestRun, GetEventEndTime());
        if (event_end < end) end = event_end;
        State.amplifier_end_time = new(end.Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond, DateTimeKind.Utc);
        Profile.SaveLocal();
        return true;
    }
}
