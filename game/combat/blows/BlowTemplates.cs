/*
 * Registers the hit spark and the bolt under the names by which a body's template looks them up.
 * Both draw in front of the bodies, and both go back to the pool by themselves once they are done.
 */
using Engine;

namespace Vostle;

/// <summary>The pictures of a blow.</summary>
[Content]
public static class BlowTemplates
{
    /// <summary>Drawing order, above all bodies.</summary>
    private const int in_front = 45;

    public static void Register()
    {
        Templates.Register("world/hit_spark", () =>
        {
            // It must not loop: the spark returns to the pool when its animation ends.
            var frames = new AnimatedSprite { frames = Sprites.Frames("world", "hit_spark"), fps = 24, is_looping = false };
            return new("") { new SpriteRenderer { Order = in_front }, frames, new HitSpark { frames = frames } };
        });
        Templates.Register("world/bolt", () => new("")
        {
            new SpriteRenderer { Order = in_front }, new Bolt { warrior = Sprites.Get("world", "bolt_warrior")!, mage = Sprites.Get("world", "bolt_mage")! },
        });
    }
}
