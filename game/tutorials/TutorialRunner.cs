using Engine;

namespace Vostle;

public sealed class TutorialRunner : Component, IFrame
{
    public readonly List<Tutorial> active_tutorials = [];

    public void Frame(float dt) { }

    public bool IsAnyActive() => GetActiveTutorial() != null;

    public Tutorial? GetActiveTutorial() => active_tutorials.Find(static tutorial => tutorial.IsActive());

    public void Register<T>() where T : Tutorial, new()
    {
        var tutorial = new T();
        if (!tutorial.IsFinished()) active_tutorials.Add(tutorial);
    }
}
