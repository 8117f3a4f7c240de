namespace Vostle;

/// <summary>Takes a breath at home.</summary>
public sealed class HomeWait : VostleState
{
    private const float home_embark_delay = 2, longest_stay = 90;

    private double home_arrival_time = -1;

    public override void Enter(double time) => home_arrival_time = time;

    public override void Step(float dt, double time)
    {
        // The party may be under way already, since a journey can begin late.
        if (DistanceIdx > 0 || time > home_arrival_time + (AI.HasVideos ? longest_stay : home_embark_delay) && AI.IsFirstTeamOut()) state_machine.TransitionTo(AIState.TRAVELLING);
    }
}
