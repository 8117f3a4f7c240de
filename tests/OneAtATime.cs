using System.Diagnostics;
using System.Reflection;
using Xunit.v3;

// A process holds one game: tests of one program run one after another.
[assembly: Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
[assembly: Tests.TimeLimit]

namespace Tests;

/// <summary>Names a test that hangs, and ends the program: a test can't be stopped from outside.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class TimeLimitAttribute : BeforeAfterTestAttribute
{
    private static readonly TimeSpan limit = TimeSpan.FromMinutes(10);

    private Timer? watch;

    public override void Before(MethodInfo method, IXunitTest test)
    {
        if (Debugger.IsAttached) return;
        watch = new(_ => Environment.FailFast($"{test.TestDisplayName} hangs: it has not ended after {limit}."), null, limit, Timeout.InfiniteTimeSpan);
    }

    public override void After(MethodInfo method, IXunitTest test) => watch?.Dispose();
}
