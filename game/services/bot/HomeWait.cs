namespace Vostle;

/// <summary>The bot waits at home, longer while there are videos to watch.</summary>
public sealed class HomeWait : VostleState
{
    /// <summary>In seconds.</summary>
    private const float home_embark_delay = 2, longest_stay = 90;

    private double home_arrival_time = -1;

    public override void Enter(double time) => home_arrival_time = time;

    public override void Step(float dt, double time)
    {
        // The party may be under way already, since a journey can begin late.
        bool is_rested = time > home_arrival_time + (AI.HasVideos ? longest_stay : home_embark_delay);
        if (DistanceIdx > 0 || is_rested && AI.IsFirstTeamOut()) state_machine.TransitionTo(AIState.TRAVELLING);
    }
}
