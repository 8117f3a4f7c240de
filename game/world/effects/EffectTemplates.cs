/*
 * Builds the notice, the bubble, the light of a return to life and the glow of rare monsters.
 * Register stores the first three as templates, while Aura is called directly: its caller puts the
 * aura's owner beside the monster's picture and then calls Init. Each builder hands renderers and
 * animations to the component that drives them, so the fields and the tree must name the same
 * objects.
 */
using Engine;

namespace Vostle;

/// <summary>Small things that come, play and go.</summary>
[Content]
public static class EffectTemplates
{
    /// <summary>
    /// The atlas of the sprites. Template names that begin with the same word don't depend on it.
    /// </summary>
    private const string shelf = "world";

    public static void Register()
    {
        Templates.Register("floaty_text", FloatyTextTree);
        Templates.Register("world/bubble", BubbleTree);
        Templates.Register("world/resurrection_fx", ResurrectionTree);
    }

    /// <summary>Stands beside a monster's picture: one part lies before it, one behind.</summary>
    public static RarityFx Aura()
    {
        // The back frames are set here because RarityFx plays a legendary glow with those it finds
        // in this part; for a master it replaces them.
        AnimatedSprite fg = new(), bg = new() { frames = Sprites.Frames(shelf, "aura_legendary_back") };
        var aura = new RarityFx
        {
            animated_sprite_fg = fg, animated_sprite_bg = bg,
            rare_frames = Sprites.Frames(shelf, "aura_rare"), epic_frames = Sprites.Frames(shelf, "aura_epic"),
            legendary_frames = Sprites.Frames(shelf, "aura_legendary"),
            master_frames_fg = Sprites.Frames(shelf, "aura_master"), master_frames_bg = Sprites.Frames(shelf, "aura_master_back"),
        };
        // The new object becomes the owner of the aura, through which callers reach it, so it
        // needs no variable.
        _ = new SceneObject("aura")
        {
            aura,
            AuraPart("fg", fg, z: -1), AuraPart("bg", bg, z: 1),
        };
        return aura;
    }

    private static SceneObject AuraPart(string name, AnimatedSprite frames, float z)
    {
        // Both parts start hidden and RarityFx wakes those it plays: rare and epic monsters use
        // only the front one, common ones neither.
        var part = new SceneObject(name, active: false) { new SpriteRenderer(), frames };
        part.Z = z;
        return part;
    }

    /// <summary>
    /// FloatyText measures and moves the Rectangle and fades the Group, so the notice needs both on
    /// the same object.
    /// </summary>
    private static SceneObject FloatyTextTree()
    {
        var text = Text.Ringed();
        return new("")
        {
            new Rectangle { Fit = Fit.Both }, Skin.WorldPlate(), new Row { Insets = new(6, 4, 6, 3) }, new Group(),
            new FloatyText { text = text }, text.Free("text"),
        };
    }

    private static SceneObject BubbleTree()
    {
        // The picture sits in a child because Bubble lifts the owner but sways the child, whose
        // height it sets to 0 each time. On a single object the sway would undo the rise.
        var shown = new SpriteRenderer { Layer = Layer.Fg };
        return new("")
        {
            new Smooth(), new Bubble { sprite = shown, large_bubble = Sprites.Get(shelf, "bubble_large")!, small_bubble = Sprites.Get(shelf, "bubble_small")! },
            new SceneObject("sprite") { shown },
        };
    }

    private static SceneObject ResurrectionTree()
    {
        // Bodies appear by the real clock, also in a pause.
        var ring = new AnimatedSprite { frames = Sprites.Frames(shelf, "resurrection_base"), is_looping = false, use_unscaled_time = true };
        var column = new AnimatedSprite { frames = Sprites.Frames(shelf, "resurrection_column"), is_looping = false, use_unscaled_time = true };
        return new("")
        {
            new ResurrectionFx { base_spr = ring, column_spr = column },
            new SceneObject("column") { new SpriteRenderer { Layer = Layer.Fg }, column },
            new SceneObject("base") { new SpriteRenderer { Layer = Layer.Fg }, ring },
        };
    }
}
