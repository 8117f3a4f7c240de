namespace Vostle;

/// <summary>The way in which one sub-screen takes the place of another.</summary>
public interface IFabSceneTransition
{
    /// <summary>Begins the change and calls back exactly once, when it is done.</summary>
    void Run(FabScene? current_scene, FabScene next_scene, Action on_complete);

    void Step(float dt);
}
