using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A monster's body, and what stands around it in the world.</summary>
[Content]
public static class BodyTemplates
{
    public static void Register()
    {
        Templates.Register("world/resurrection_fx", ResurrectionTree);
        Templates.Register("world/character", BodyTree);
    }

    private static SceneObject BodyTree()
    {
        var (body, aura, shadow, lean) = (new SpriteRenderer(), Aura(), new ContactShadow { sizes = Frames.contact_shadow }, new SceneObject("lean"));
        var character = shadow.character = new()
        {
            character_renderer = body, rarity_fx = aura, lean = lean,
            hp_bar_fab = Templates.Get("world/hp_bar"), damage_text_fab = Templates.Get("world/damage_text"),
            resurrection_fx_fab = Templates.Get("world/resurrection_fx"),
            damage_clip = AudioClips.Get("damage_clip"), damage_clip_1 = AudioClips.Get("damage_clip_1"),
        };
        lean.Add(new SceneObject("holder")
        {
            Part("aura_back", aura.animated_sprite_bg), new SceneObject("body") { body }, Part("aura_front", aura.animated_sprite_fg),
            new SceneObject("aura") { aura },
        });
        return new("")
        {
            character, new Box { Size = new(0.28f, 0.4f), Offset = new(0, 0.2f) }, new Arc(),
            new SceneObject("shadow") { new SpriteRenderer { Layer = Layer.Character, Order = -100 }, shadow },
            lean,
        };
    }

    private static RarityFx Aura() => new()
    {
        rare_frames = Frames.rare, epic_frames = Frames.epic, legendary_frames = Frames.legendary,
        master_frames_fg = Frames.master, master_frames_bg = Frames.master_back,
        animated_sprite_bg = new() { frames = Frames.legendary_back }, animated_sprite_fg = new(),
    };

    private static SceneObject Part(string name, AnimatedSprite animation) => new(name, active: false) { new SpriteRenderer(), animation };

    private static SceneObject ResurrectionTree()
    {
        var ring = new AnimatedSprite { frames = Frames.ring, is_looping = false, fps = 20 };
        var column = new AnimatedSprite { frames = Frames.column, is_looping = false, fps = 20 };
        return new("")
        {
            new ResurrectionFx { base_spr = ring, column_spr = column },
            new SceneObject("column") { new SpriteRenderer { Order = -50 }, column },
            new SceneObject("ring") { new SpriteRenderer { Order = 50 }, ring },
        };
    }

    /// <summary>Looked up when the first body is made, and shared by all.</summary>
    private static class Frames
    {
        public static readonly Sprite[]
            contact_shadow = Of("contact_shadow"), ring = Of("resurrection_base"), column = Of("resurrection_column"),
            rare = Of("aura_rare"), epic = Of("aura_epic"), legendary = Of("aura_legendary"), legendary_back = Of("aura_legendary_back"),
            master = Of("aura_master"), master_back = Of("aura_master_back");

        private static Sprite[] Of(string name) => Sprites.Frames("world", name);
    }
}
