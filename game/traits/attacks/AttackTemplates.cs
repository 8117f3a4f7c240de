/*
 * Registers, under "attacks/" names, the builders of the objects that WorldEffectTrait.Spawn makes
 * for traits. Spawn adds the same prefix and then asks for the effect component, so a name and its
 * component type must agree with the trait that uses them. The effects find their renderer or
 * animation with Get, so each tree must hold what its effect looks up.
 */
using Engine;

namespace Vostle;

/// <summary>What some traits call into the world. All pictures look to the left.</summary>
[Content]
public static class AttackTemplates
{
    private const string shelf = "world";

    public static void Register()
    {
        Templates.Register("attacks/wall_of_sound", () => Picture(new WorldProjectile { lifetime = 4 }, "wall_of_sound"));
        Templates.Register("attacks/sonic_boom", () => Picture(new WorldSonicBoom { velocity = 0.03f }, "sonic_boom"));
        Templates.Register("attacks/spectre", () => Picture(new WorldSpectre(), "spectre"));
        Templates.Register("attacks/concussion", ConcussionTree);
        Templates.Register("attacks/rockfall", RockfallTree);
        // WorldReap divides its 20 frames by this fps, so the blow lands about 0.83 seconds in;
        // another fps moves the blow too.
        Templates.Register("attacks/reap", () => Played(new WorldReap(), "reap", fps: 24));
        Templates.Register("attacks/underlick", () => Played(new WorldUnderlick { end_frames = Sprites.Frames(shelf, "underlick_end") }, "underlick", fps: 14));
        Templates.Register("attacks/laser_vision", LaserTree);
    }

    /// <summary>
    /// Without a name the sprite stays empty, for an animation or the effect itself to fill.
    /// </summary>
    private static SpriteRenderer Shown(string? name = null) => new() { Layer = Layer.Fg, Sprite = name == null ? null : Sprites.Get(shelf, name) };

    private static SceneObject Picture(Component effect, string name) => new("") { Shown(name), new Smooth(), effect };

    /// <summary>Plays by the real clock, as its blow comes.</summary>
    private static SceneObject Played(Component effect, string name, float fps) =>
        new("") { Shown(), new AnimatedSprite { frames = Sprites.Frames(shelf, name), fps = fps, is_looping = false, use_unscaled_time = true }, effect };

    private static SceneObject ConcussionTree()
    {
        var fx = ImpactFx("concussion_impact");
        return new("") { Shown("concussion"), new WorldConcussion { impact_fx = fx }, fx.Owner };
    }

    /// <summary>
    /// The rock starts without a picture because WorldRockfall chooses one when it is created.
    /// </summary>
    private static SceneObject RockfallTree()
    {
        var fx = ImpactFx("rockfall_impact");
        return new("") { Shown(), new WorldRockfall { impact_fx = fx, rock_sprites = Sprites.Frames(shelf, "rock") }, fx.Owner };
    }

    /// <summary>
    /// The impact has an object and renderer of its own, so Missile can hide the flying picture and
    /// still show the burst. It does not play until Burst starts it. Callers must add its Owner to
    /// their tree.
    /// </summary>
    private static AnimatedSprite ImpactFx(string name)
    {
        var fx = new AnimatedSprite { frames = Sprites.Frames(shelf, name), fps = 18, is_looping = false, is_playing = false };
        _ = new SceneObject("impact_fx") { Shown(), fx };
        return fx;
    }

    /// <summary>
    /// The beam sits on a child, so it can be stretched and turned while the root stays at the
    /// caster's eyes.
    /// </summary>
    private static SceneObject LaserTree()
    {
        var beam = Shown("laser_beam");
        return new("") { new WorldLaserVision { beam = beam }, new SceneObject("beam") { beam } };
    }
}
