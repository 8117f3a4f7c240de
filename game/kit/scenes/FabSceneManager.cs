using Engine;

namespace Vostle;

/// <summary>Shows one sub-screen at a time. The template "party_scene" answers to "party".</summary>
public sealed class FabSceneManager : Component, IFrame
{
    public List<Template> scene_fabs = [];
    public FabScene? current_scene;
    public FabScene? next_scene;
    public IFabSceneTransition? active_transition;

    public void Frame(float dt) => active_transition?.Step(dt);

    /// <summary>Changes to another sub-screen, which is handed over once it is current: initialise it there.</summary>
    public void ChangeScene(string scene_name, IFabSceneTransition transition, Action<FabScene>? on_complete)
    {
        if (active_transition != null) throw new InvalidOperationException("there is a limit of 1 active fab scene transition at any time");
        var fab = scene_fabs.Find(fab => fab.Name.Replace("_scene", "") == scene_name)
            ?? throw new InvalidOperationException($"Scene \"{scene_name}\" not found.");

        next_scene = Templates.Make(fab, Owner).Get<FabScene>()!;
        next_scene.is_transitioning = true;
        if (current_scene != null) current_scene.is_transitioning = true;
        active_transition = transition;
        transition.Run(current_scene, next_scene, () => Complete(on_complete));
    }

    /// <summary>Ends a change. Whatever a handler does, the next one is possible afterwards.</summary>
    private void Complete(Action<FabScene>? on_complete)
    {
        if (current_scene.Exists())
        {
            current_scene.on_transition_out_complete.Raise();
            Destroy(current_scene.Owner);
        }
        var scene = current_scene = next_scene!;
        next_scene = null;
        scene.is_transitioning = false;
        active_transition = null;
        scene.on_transition_in_complete.Raise();
        on_complete.Raise(scene);
    }
}
