using Engine;

namespace Vostle;

public static partial class QVSM
{
    /// <summary>Knows the scene that the game has begun with. The game itself changes its scenes with the engine's <c>Scenes</c>.</summary>
    public sealed partial class SceneManager : Component
    {
        public string current_scene = "";

        public string GetCurrentSceneName() => current_scene;

        /// <summary>Makes what is missing and waits until it is ready.</summary>
        public static IEnumerator<Wait> ResolveSceneDependencies(Scene scene)
        {
            var waiting = new List<Dependency>();
            foreach (string path in scene.depends)
            {
                var fab = Templates.Get(path);
                if (Objects.FindName(fab.Name) == null && Templates.Make(fab).Get<Dependency>() is { } dependency) waiting.Add(dependency);
            }
            while (waiting.Count > 0)
            {
                waiting.RemoveAll(static dependency => dependency.IsReady());
                yield return Wait.PhysicsStep;
            }
        }
    }
}
