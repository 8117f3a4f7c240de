/*
 * Checks the order of calls when a StateMachineModel changes its state. The machine's
 * on_transition and the Named states write into one list of calls, which the tests compare as a
 * whole.
 */
using Vostle;

namespace Tests;

public sealed class StateMachineModelTests
{
    private readonly List<string> calls = [];
    private readonly StateMachineModel machine = new();

    public StateMachineModelTests() => machine.on_transition = state => calls.Add($"to {state}");

    [Fact]
    public void A_change_enters_leaves_and_tells_in_this_order()
    {
        // A step without a state must do nothing and leave no entry in the list.
        machine.Step(1);
        machine.SetState(new Named("A", calls));
        machine.SetState(new Named("B", calls));
        Assert.Equal(["A enters from ", "to A", "B enters from A", "A leaves for B", "to B"], calls);
    }

    [Fact]
    public void A_state_may_refuse()
    {
        var a = new Named("A", calls);
        machine.SetState(a);
        calls.Clear();
        machine.SetState(new Named("B", calls) { Refuses = true });
        Assert.Same(a, machine.current_state);
        Assert.Equal(["B enters from A"], calls);
    }

    private sealed class Named(string name, List<string> calls) : StateModel
    {
        public bool Refuses;

        public override bool Enter(StateModel? source)
        {
            calls.Add($"{name} enters from {source}");
            // The new state is asked before the old one leaves, so a refusal ends the change with
            // neither a leave nor a transition told.
            return !Refuses;
        }

        public override void Leave(StateModel dest) => calls.Add($"{name} leaves for {dest}");

        public override string ToString() => name;
    }
}
