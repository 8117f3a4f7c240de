using Engine;

namespace Vostle;

/// <summary>The scene manager: scenes and how one follows another.</summary>
public static partial class QVSM
{
    private const string suffix = "_root";

    /// <summary>On a scene's topmost object, which is called "SCENE_root". The scene sleeps until all that it depends on is ready.</summary>
    [HookOrder(2)]
    public sealed class Scene : Component
    {
        public Template? background_fab;
        /// <summary>Paths of templates that have to be there once.</summary>
        public IReadOnlyList<string> depends = [];

        public string scene_name => Owner.Name[..^suffix.Length];

        protected override void Started() => Run(Bootstrap());

        /// <summary>Only the first scene of a run finds no root.</summary>
        private IEnumerator<Wait> Bootstrap()
        {
            if (EngineUtil.GetRoot() != null) yield break;
            var root = RootTemplate.GetOrMake();
            Owner.SetParent(root);
            root.Get<SceneManager>()!.current_scene = scene_name;
            SetAwake(false);
            yield return Wait.For(Run(SceneManager.ResolveSceneDependencies(this)));
            SetAwake(true);
        }

        internal void SetAwake(bool is_awake)
        {
            EngineUtil.ActivateAllChildren(Owner, is_awake);
            foreach (var component in Owner.Components)
                if (component != this) component.Enabled = is_awake;
        }
    }

    /// <summary>On something a scene depends on, to hold the scene back.</summary>
    public class Dependency : Component
    {
        public virtual bool IsReady() => true;
    }
}
