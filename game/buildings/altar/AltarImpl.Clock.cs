using Engine;

namespace Vostle;

/// <summary>A tribute takes its time, also while the game is closed. Without the network's time nothing moves.</summary>
public partial class AltarImpl
{
    private const int shortest_minutes = 15;

    public bool IsOnline() => QVTime.instance.NetworkNowSecs > 0;

    /// <summary>Each bracket takes twice as long as the one before.</summary>
    public double GetDuration() => MathF.Pow(2, (int)GetCurrentTribute().droprate) * shortest_minutes * Util.seconds_per_minute;

    public double GetTimeElapsed() => IsOnline() ? Profile.GetWarpedNetworkTime() - Data.tribute_start_time : 0;

    public double GetTimeRemaining() => Math.Max(0, GetDuration() - GetTimeElapsed());

    /// <summary>How much of the time has passed, from 0 to 1.</summary>
    public float GetRelativeTimeRemaining() => (float)Math.Clamp(GetTimeElapsed() / GetDuration(), 0, 1);

    public override void Step(float dt)
    {
        if (!IsOnline() || !IsPayingTribute() || IsTributeReady()) return;
        double now = Profile.GetWarpedNetworkTime();
        if (Data.tribute_start_time > now)
        {
            // The tribute was begun while the computer's date was ahead, and would last until that day.
            Data.tribute_start_time = now;
            Profile.SaveLocal();
        }
        if (now < Data.tribute_start_time + GetDuration()) return;
        Data.tribute_complete_time = now;
        Profile.SaveLocal();
        on_complete_tribute.Raise(GetCurrentTribute());
    }

    public override void Pause(bool pause)
    {
        if (pause && IsOnline() && IsPayingTribute() && !IsTributeReady()) Remind("Altar", "Your tribute has been paid.", "altar", GetTimeRemaining());
    }
}
