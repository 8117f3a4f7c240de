/*
 * Swaps the current scene root for a new one, in a coroutine that plays the animation for the
 * given transition. Slides move both roots together, a cover lifts the old one off the new, a
 * shutter hides the swap behind closed shades, and other values cut at once.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public static partial class QVSM
{
    public partial class SceneManager
    {
        /// <summary>Seconds.</summary>
        private const float slide_time = 0.5f, cover_time = 0.75f, shutter_rest = 0.125f, shutter_time = 0.5f;

        private IEnumerator<Wait> Show(SceneTransition trans, SceneObject? current_root, SceneObject new_root)
        {
            var screen = new Vector2(Screen.Width / EngineUtil.pixels_per_unit, Screen.Height / EngineUtil.pixels_per_unit);
            var way = trans switch
            {
                SceneTransition.HORIZONTAL_SLIDE_LEFT  => new(-screen.X, 0),
                SceneTransition.HORIZONTAL_SLIDE_RIGHT => new(screen.X, 0),
                SceneTransition.VERTICAL_SLIDE_UP      => new(0, screen.Y),
                SceneTransition.VERTICAL_SLIDE_DOWN    => new(0, -screen.Y),
                _                                      => Vector2.Zero,
            };
            // On a screen 10 units wide, sliding left makes way (-10, 0): the new root starts at
            // (10, 0) and moves to zero while the old one leaves for (-10, 0).
            new_root.Position = -way;
            if (trans == SceneTransition.VERTICAL_SHUTTER_TRANSITION)
            {
                var shutter = Templates.Make<VerticalShutterTransition>(shutter_fab);
                // Closed shades hide the moment in which the roots change places.
                yield return Wait.For(shutter.Run(shutter.Close()));
                new_root.Active = true;
                Destroy(current_root);
                yield return Wait.RealSeconds(shutter_rest);
                yield return Wait.For(shutter.Run(shutter.Open(null, shutter_time)));
                Destroy(shutter.Owner);
                yield break;
            }

            new_root.Active = true;
            // Without an old root there is nothing to lift, and as way is zero here, the new one
            // simply appears.
            if (trans == SceneTransition.COVER_SLIDE_UP && current_root != null)
                yield return Wait.For(current_root.MoveY(screen.Y, cover_time).Ease(EaseKind.InOutBack));
            else if (way != Vector2.Zero)
            {
                // Not waited for, since the new root's move starts with it and takes as long.
                current_root?.Move(way, slide_time).Ease(EaseKind.Linear).Real();
                yield return Wait.For(new_root.Move(Vector2.Zero, slide_time).Ease(EaseKind.Linear).Real());
            }
            Destroy(current_root);
        }
    }
}
