namespace Vostle;

public static class FabSceneTransitions
{
    /// <summary>Swaps at once; the old screen is destroyed after a delay.</summary>
    public sealed class InstantUI(float destro_delay) : IFabSceneTransition
    {
        public readonly float destro_delay = destro_delay;

        public void Run(FabScene? current_scene, FabScene next_scene, Action on_complete) => on_complete();

        public void Step(float dt) { }
    }
}
