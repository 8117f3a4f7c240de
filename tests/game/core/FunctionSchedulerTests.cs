using Vostle;

namespace Tests;

public sealed class FunctionSchedulerTests
{
    private readonly FunctionSchedulerModel scheduler = new();
    private readonly List<string> calls = [];

    private void Schedule(string name, float delay) => scheduler.CallDelayed(() => calls.Add(name), delay);

    [Fact]
    public void Functions_run_when_due()
    {
        Schedule("late", 1);
        Schedule("early", 0.5f);
        scheduler.CallDelayed(() => Schedule("nested", 0), 0);
        Assert.Empty(calls);
        scheduler.Step(0.5f);
        Assert.Equal(["early", "nested"], calls);
        scheduler.Step(0.5f);
        scheduler.Step(0.5f);
        Assert.Equal(["early", "nested", "late"], calls);
    }

    [Fact]
    public void Cancelling_in_the_midst_stops_the_rest()
    {
        Schedule("first", 0);
        scheduler.CallDelayed(scheduler.CancelAll, 0);
        Schedule("never", 0);
        scheduler.Step(1);
        scheduler.Step(1);
        Assert.Equal(["first"], calls);
    }
}
