namespace Engine;

/// <summary>One thing to do or to check, with the button's text. A check tells what is wrong; none when all is well.</summary>
public sealed record SceneStep(string Name, Action? Do = null, Func<string?>? Fault = null, float Seconds = 0);

/// <summary>
/// A screen or a fight that can be opened by itself. The same class is a test that runs without a window, and a bench with a button
/// for each step in one.
/// </summary>
public abstract class SceneTest
{
    private readonly List<SceneStep> steps = [];

    public string Name => GetType().Name.Replace("Scene", "").Replace("Bench", "");

    public IReadOnlyList<SceneStep> Steps => steps;

    /// <summary>Builds what is to be seen, and writes down the steps.</summary>
    public abstract void Open();

    protected void Step(string name, Action action) => steps.Add(new(name, action));

    protected void Check(string name, Func<bool> test) => Until(name, test, 0);

    /// <summary>For what can name the culprits.</summary>
    protected void Check(string name, Func<string?> fault) => steps.Add(new(name, Fault: fault));

    /// <summary>Waits for it, at most so many seconds.</summary>
    protected void Until(string name, Func<bool> test, float seconds = 10) => steps.Add(new(name, Fault: () => test() ? null : "it is not so", Seconds: seconds));

    /// <summary>Every scene of a program, in order of their names.</summary>
    public static IReadOnlyList<SceneTest> AllIn(System.Reflection.Assembly program) => [.. program.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(SceneTest)) && !type.IsAbstract)
        .Select(type => (SceneTest)Activator.CreateInstance(type)!)
        .OrderBy(scene => scene.Name, StringComparer.Ordinal)];

    /// <summary>Opens it with a button for each step.</summary>
    public void Show()
    {
        Open();
        StepButtons.Show(this);
    }

    /// <summary>Opens it and takes every step; the first check that fails throws.</summary>
    public void Run(Host host)
    {
        Open();
        host.Run(0.5f);
        foreach (var step in steps)
        {
            step.Do?.Invoke();
            string? fault = null;
            if (step.Fault != null && !host.RunUntil(() => (fault = step.Fault()) == null, step.Seconds))
                throw new InvalidOperationException($"{Name}: \"{step.Name}\": {fault}");
            host.Run(0.1f);
        }
    }
}
