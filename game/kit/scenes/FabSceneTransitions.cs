/*
 * Holds the ways in which FabSceneManager can exchange sub-screens. Run places the new screen and
 * starts the movement; the callback it gets makes the manager destroy the old screen and drop the
 * transition. Instant counts its delay in Step, while FadeIn and Slide leave the timing to tweens
 * and have an empty Step.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public static class FabSceneTransitions
{
    /// <summary>Shows the new screen at once; the old one is destroyed after a delay in seconds.</summary>
    public class Instant(float destro_delay) : IFabSceneTransition
    {
        private Action? on_complete;
        /// <summary>
        /// Grows with each Step and is not set back, so an instance serves one change.
        /// </summary>
        private float delay_accum;

        public readonly float destro_delay = destro_delay;

        public void Run(FabScene? current_scene, FabScene next_scene, Action on_complete)
        {
            Place(current_scene, next_scene);
            this.on_complete = on_complete;
            // Without a delay the change ends inside Run. The manager has stored the transition
            // before that, so its callback can clear it and no Step follows.
            if (destro_delay <= 0) on_complete();
        }

        protected virtual void Place(FabScene? current_scene, FabScene next_scene) => PutOnto(current_scene, next_scene);

        public void Step(float dt)
        {
            delay_accum += dt;
            // The callback makes the manager let go of this transition, which ends the calls of
            // Step; otherwise it would be raised again in the next frame.
            if (destro_delay <= delay_accum) on_complete.Raise();
        }
    }

    /// <summary>The same for screens that fill the work area.</summary>
    public sealed class InstantUI(float destro_delay) : Instant(destro_delay)
    {
        /// <summary>
        /// Ignores where the old screen stood and sets the anchored position to zero.
        /// </summary>
        protected override void Place(FabScene? current_scene, FabScene next_scene) => next_scene.Get<Rectangle>()!.Anchored = default;
    }

    /// <summary>Shows the new screen out of the dark.</summary>
    public sealed class FadeIn : IFabSceneTransition
    {
        private const float fade_time = 1;

        public void Run(FabScene? current_scene, FabScene next_scene, Action on_complete)
        {
            var dark = new Image { Color = Rgba.Black };
            // The cover lies on the root canvas and starts black, so the new screen's jump into
            // place below it isn't seen.
            var cover = Templates.Place(new("fade") { Rectangle.Fill(), dark }, EngineUtil.GetRootCanvas()!.Owner);
            PutOnto(current_scene, next_scene);
            dark.Fade(0, fade_time).OnComplete(() =>
            {
                on_complete();
                Objects.Destroy(cover);
            });
        }

        public void Step(float dt) { }
    }

    /// <summary>The new screen comes from one side and pushes the old one out at the other.</summary>
    public sealed class Slide(Direction slide_dir, float duration) : IFabSceneTransition
    {
        public readonly Direction slide_dir = slide_dir;
        public readonly float duration = duration;

        public void Run(FabScene? current_scene, FabScene next_scene, Action on_complete)
        {
            // One parent's width along the direction: with (1, 0) and a width of 800 the new
            // screen starts at 800, and the old one leaves for -800.
            var way = slide_dir.ToVector2() * next_scene.Owner.Parent!.Get<Rectangle>()!.Width;
            next_scene.Get<Rectangle>()!.Anchored = way;
            next_scene.Owner.Slide(current_scene?.Get<Rectangle>()!.Anchored ?? Vector2.Zero, duration);
            // The end hangs on the old screen's movement. Without an old screen the change is
            // complete at once, while the new one still slides in.
            if (current_scene == null) on_complete();
            else current_scene.Owner.Slide(-way, duration).OnComplete(on_complete);
        }

        public void Step(float dt) { }
    }

    private static void PutOnto(FabScene? current_scene, FabScene next_scene) =>
        next_scene.Get<Rectangle>()!.Anchored = current_scene?.Get<Rectangle>()!.Anchored ?? Vector2.Zero;
}
