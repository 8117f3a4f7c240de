using Engine;

namespace Vostle;

/// <summary>Remembers in which half of an experiment the player is.</summary>
public sealed class ABRunner : Component
{
    private static ABRunner? current;

    static ABRunner() => Host.OnReset(() => current = null);

    public static ABRunner instance
    {
        get
        {
            if (current.Exists()) return current;
            var go = Templates.Place(new SceneObject("ab_runner") { new ABRunner() });
            go.KeepOverScenes();
            return current = go.Get<ABRunner>()!;
        }
    }

    public void JoinGroup(string experiment_name, ABGroup group) { }

    public ABGroup GetExperimentGroup(string experiment_name) => ABGroup.NONE;
}

public static partial class VostleUtil
{
    public static ABRunner GetABRunner() => ABRunner.instance;
}
