namespace Vostle;

public interface IFabSceneTransition
{
    /// <summary>Calls back exactly once.</summary>
    void Run(FabScene? current_scene, FabScene next_scene, Action on_complete);

    void Step(float dt);
}
