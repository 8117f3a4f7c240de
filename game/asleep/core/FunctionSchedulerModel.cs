namespace Vostle;

/// <summary>Runs functions after a delay, in the order in which they were scheduled.</summary>
public sealed class FunctionSchedulerModel
{
    private readonly List<DelayedFunction> delayed_functions = [];

    public void CallDelayed(Action fun, float delay) => delayed_functions.Add(new(fun, delay));

    /// <summary>Also while a step runs: nothing that was waiting is called any more.</summary>
    public void CancelAll() => delayed_functions.Clear();

    /// <summary>What a function schedules while it runs is stepped, too, and may run at once.</summary>
    public void Step(float dt)
    {
        for (int i = 0; i < delayed_functions.Count;)
        {
            var next = delayed_functions[i];
            next.delay_remaining -= dt;
            if (next.delay_remaining > 0)
            {
                i++;
                continue;
            }
            delayed_functions.RemoveAt(i);
            next.fun();
        }
    }
}

public sealed class DelayedFunction(Action fun, float delay)
{
    public readonly Action fun = fun;
    public float delay_remaining = delay;
}
