/*
 * Runs one state object at a time: each transition builds a new one, and the bot's steps are
 * passed on to it.
 */
namespace Vostle;

/// <summary>What the bot is just about.</summary>
public sealed class VostleStateMachine(VostleAI ai)
{
    public readonly VostleAI ai = ai;
    public VostleState? current_state;
    /// <summary>The bot's time at its last step.</summary>
    public double time;

    public void TransitionTo(AIState state_id)
    {
        // An id without a state here gives null, and the current state goes on without Exit.
        VostleState? next = state_id switch { AIState.HOME_WAIT => new HomeWait(), AIState.TRAVELLING => new Travelling(), _ => null };
        if (next == null) return;
        current_state?.Exit();
        next.Init(this);
        current_state = next;
        // Step stores its time only after the state has run, so a transition from within a state's
        // Step hands Enter the time of the step before.
        next.Enter(time);
    }

    public void Step(float dt, double time)
    {
        current_state?.Step(dt, time);
        this.time = time;
    }
}

public abstract class VostleState
{
    protected VostleStateMachine state_machine;

    protected VostleAI AI => state_machine.ai;

    /// <summary>0 at home.</summary>
    protected int DistanceIdx => AI.play_scene.world.GetCurrentChunk()?.idx.distance_idx ?? 0;

    public void Init(VostleStateMachine sm) => state_machine = sm;

    public virtual void Step(float dt, double time) { }

    public virtual void Enter(double time) { }

    public virtual void Exit() { }
}
