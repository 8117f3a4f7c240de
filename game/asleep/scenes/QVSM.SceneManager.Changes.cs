using Engine;

namespace Vostle;

public static partial class QVSM
{
    public enum SceneTransition
    {
        NONE                        = 0,
        VERTICAL_SLIDE_UP           = 1,
        VERTICAL_SLIDE_DOWN         = 2,
        HORIZONTAL_SLIDE_LEFT       = 3,
        HORIZONTAL_SLIDE_RIGHT      = 4,
        COVER_SLIDE_UP              = 5,
        VERTICAL_SHUTTER_TRANSITION = 6,
    }

    /// <summary>Replaces one scene by another and remembers the way back.</summary>
    public partial class SceneManager
    {
        private readonly List<string> scene_stack = [];

        public Template shutter_fab = Templates.Get("vertical_shutter");
        public bool is_transitioning;

        public void ChangeScene(string scene_name, SceneTransition trans, Action? on_complete = null, bool is_unhistorical = false)
        {
            if (is_transitioning) return;
            if (scene_name == current_scene)
            {
                ReloadCurrentScene();
                return;
            }
            if (!is_unhistorical) scene_stack.Add(scene_name);
            Run(Change(scene_name, trans, on_complete));
        }

        public void ReloadCurrentScene()
        {
            string name = current_scene;
            ChangeScene("blank", SceneTransition.NONE, () => ChangeScene(name, SceneTransition.NONE, null, true), true);
        }

        public void GoToPriorScene()
        {
            if (is_transitioning || scene_stack.Count < 2) return;
            ChangeScene(scene_stack[^2], SceneTransition.HORIZONTAL_SLIDE_RIGHT, null, true);
            scene_stack.RemoveAt(scene_stack.Count - 1);
        }

        private IEnumerator<Wait> Change(string scene_name, SceneTransition trans, Action? on_complete)
        {
            var current_root = EngineUtil.GetSceneRoot();
            string old_scene = current_scene;
            (current_scene, is_transitioning) = (scene_name, true);
            yield return Wait.For(Scenes.Load(scene_name));

            var scene = Objects.FindName(scene_name + suffix)!.Get<Scene>()!;
            var new_root = scene.Owner;
            new_root.Active = false;
            new_root.SetParent(Owner);
            if (current_root?.GetInAll<Canvas>() is { } old_canvas && new_root.GetInAll<Canvas>() is { } new_canvas) old_canvas.Order = new_canvas.Order + 1;
            scene.SetAwake(false);
            yield return Wait.For(Run(ResolveSceneDependencies(scene)));
            scene.SetAwake(true);
            var background = ChangeBackground(current_root, scene);

            yield return Wait.For(Run(Show(trans, current_root, new_root)));
            Scenes.Unload(old_scene);
            new_root.Tag = "scene_root";
            background?.SetParent(Owner);
            is_transitioning = false;
            on_complete.Raise();
        }

        /// <summary>The old background leaves with its scene, the new one comes with the next. One that both share stays where it is.</summary>
        private SceneObject? ChangeBackground(SceneObject? current_root, Scene scene)
        {
            string old_name = current_root?.Get<Scene>()?.background_fab?.Name ?? "", new_name = scene.background_fab?.Name ?? "";
            var background = new_name == "" ? null : Owner.Child(new_name) ?? MakeBackground(scene.background_fab!);
            if (old_name == new_name) return null;
            if (old_name != "") Owner.Child(old_name)?.SetParent(current_root);
            background?.SetParent(scene.Owner);
            return background;
        }

        private SceneObject MakeBackground(Template background_fab)
        {
            var background = Templates.Make(background_fab, Owner);
            // The next scene may share the background, and the one that has made it goes first.
            background.KeepOverScenes();
            return background;
        }
    }
}
