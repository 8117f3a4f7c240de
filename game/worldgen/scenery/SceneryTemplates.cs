/*
 * Registers a builder for each piece of scenery that needs components of its own, under the name
 * by which generators ask for it. The small methods below put the common sets together: a still
 * picture, an animated one, the tower with its smoke, and the flag. ChunkResident.Create finishes
 * what they build, so each must carry a ParallaxElement, and one that needs its map must carry a
 * WorldChunkReference for Create to fill.
 */
using Engine;

namespace Vostle;

/// <summary>The pieces of scenery that are more than a picture.</summary>
[Content]
public static class SceneryTemplates
{
    public static void Register()
    {
        // Left without a picture, because Create sets sprite and breeze on each plain piece it
        // takes from the pool.
        Templates.Register("world/chunk_resident", static () => new("") { new SpriteRenderer(), new ParallaxElement() });
        Templates.Register("world/outpost_flag", FlagTree);
        Templates.Register("world/forest/fabs/home_base_tower", TowerTree);
        Templates.Register("world/city/peeling_flyer", static () => PeelableSticker.On(Moving("city", "peeling_flyer", 6)));
        Templates.Register("world/swamp/peelable_lantern", static () => PeelableSticker.On(Moving("swamp", "peelable_lantern", 6)));
        Templates.Register("world/underworld/animated_skull", static () => PeelableSticker.On(Moving("underworld", "animated_skull", 6)));
        Templates.Register("world/underworld/animated_wall", static () => Moving("underworld", "animated_wall", 6));
        Templates.Register("world/underworld/outpost_animated_wall_bg", static () => Moving("underworld_outpost", "animated_wall", 6));
        for (int i = 0; i < 3; i++)
        {
            // Declared inside the loop so that each builder captures its own name. A builder
            // reading i itself would see 3 once the loop is over, and ask for wall_bg_3.
            string wall = $"wall_bg_{i}";
            Templates.Register("world/tower/" + wall, () => Still("tower", wall));
        }
        // Has no SpriteRenderer, so Create skips sorting and daylight for it.
        Templates.Register("world/pirates_cove/bubble_emitter", static () =>
            new("") { new ParallaxElement(), new WorldChunkReference(), new BubbleEmitter { bubble_fab = Templates.Get("world/bubble") } });
    }

    /// <summary>
    /// The smoke is both a child of the tower and known to WorldTower, hence the local variable. It
    /// gets its order here because Create sorts only one renderer, the one it finds on the tower.
    /// </summary>
    private static SceneObject TowerTree()
    {
        var smoke = new SceneObject("smoke")
        {
            new SpriteRenderer { Order = ChunkResident.behind_fighters },
            new AnimatedSprite { frames = Sprites.Frames("forest_atlas", "chimney_smoke"), fps = 5 },
        };
        smoke.Position = new(0.70f, -0.21f);
        return new("", "tower") { new SpriteRenderer(), new ParallaxElement(), new WorldChunkReference(), new WorldTower { smoke = smoke }, smoke };
    }

    /// <summary>
    /// The sprite is set here, as Create assigns one only to pieces without a template.
    /// </summary>
    private static SceneObject Still(string atlas, string name) =>
        new("") { new SpriteRenderer { Sprite = Sprites.Get(atlas, name) }, new ParallaxElement(), new WorldChunkReference() };

    private static SceneObject Moving(string atlas, string name, float fps) =>
        new("")
        {
            new SpriteRenderer(), new ParallaxElement(), new WorldChunkReference(), new AnimatedSprite { frames = Sprites.Frames(atlas, name), fps = fps },
        };

    /// <summary>
    /// Starts at rest and without frames: the animation neither plays nor loops at first, and
    /// OutpostFlag holds the frames for raising and for waving.
    /// </summary>
    private static SceneObject FlagTree() => new("")
    {
        new SpriteRenderer(), new ParallaxElement(), new WorldChunkReference(),
        new AnimatedSprite { fps = 8, is_looping = false, is_playing = false },
        new Box { IsTrigger = true, Size = new(0.2f, 1.2f) },
        new OutpostFlag
        {
            raise_sfx = AudioClips.Get("unlock"),
            raise_frames = Sprites.Frames("world", "outpost_flag_raise"), wave_frames = Sprites.Frames("world", "outpost_flag_wave"),
        },
    };
}
