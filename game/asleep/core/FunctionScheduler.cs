using Engine;

namespace Vostle;

/// <summary>A <see cref="FunctionSchedulerModel"/> that runs with game time.</summary>
public sealed class FunctionScheduler : Component, IFrame
{
    public readonly FunctionSchedulerModel model = new();

    public void CallDelayed(Action fun, float delay) => model.CallDelayed(fun, delay);

    public void CancelAll() => model.CancelAll();

    public void Frame(float dt) => model.Step(dt);
}
