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

    /// <summary>The new screen is handed over once it is current: initialise it there.</summary>
    public void ChangeScene(string scene_name, IFabSceneTransition transition, Action<FabScene>? on_complete) { }
}
