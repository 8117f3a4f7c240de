using Engine;

namespace Vostle;

public static class FabSceneTransitions
{
    /// <summary>Swaps at once; the old screen is destroyed after a delay.</summary>
    public sealed class InstantUI(float destro_delay) : IFabSceneTransition
    {
        private Action? on_complete;
        private float delay_accum;

        public readonly float destro_delay = destro_delay;

        public void Run(FabScene? current_scene, FabScene next_scene, Action on_complete)
        {
            next_scene.Get<Rectangle>()!.Anchored = default;
            this.on_complete = on_complete;
            if (destro_delay <= 0) on_complete();
        }

        public void Step(float dt)
        {
            delay_accum += dt;
            if (destro_delay <= delay_accum) on_complete.Raise();
        }
    }
}
