/*
 * Builds the object tree of a monster's body and wires its parts together. The renderers, the aura
 * and the shadow are made first, because the character component needs references to them. The
 * shadow in turn gets the character, whose sprite and height it follows.
 */
using Engine;

namespace Vostle;

/// <summary>A monster's body, and what stands around it in the world.</summary>
[Content]
public static class BodyTemplates
{
    public static void Register()
    {
        // Hands over the method itself, so the other templates are looked up when the tree is
        // built.
        Templates.Register("world/character", BodyTree);
    }

    private static SceneObject BodyTree()
    {
        var (body, light) = (new SpriteRenderer(), new SpriteRenderer());
        var (aura, shadow) = (EffectTemplates.Aura(), new ContactShadow { sizes = Sprites.Frames("world", "contact_shadow") });
        // ContactShadow takes the body's parent as the holder and reads its scale and x, so the
        // body must stay directly under it.
        var lean = new SceneObject("lean") { new SceneObject("holder") { aura.Owner, new SceneObject("body") { body, new SceneObject("light") { light } } } };
        // The shadow stands beside lean, not inside it, so that it doesn't tilt or rise with the
        // body. Order -100 keeps it behind.
        var stand = new SceneObject("stand") { new SceneObject("shadow") { new SpriteRenderer { Layer = Layer.Character, Order = -100 }, shadow }, lean };
        var character = shadow.character = new()
        {
            character_renderer = body, light = light, rarity_fx = aura, lean = lean, stand = stand, ground = shadow.Owner,
            hp_bar_fab = Templates.Get("world/hp_bar"), damage_text_fab = Templates.Get("world/damage_text"),
            resurrection_fx_fab = Templates.Get("world/resurrection_fx"),
            spark_fab = Templates.Get("world/hit_spark"), bolt_fab = Templates.Get("world/bolt"),
            damage_clip = AudioClips.Get("damage_clip"), damage_clip_1 = AudioClips.Get("damage_clip_1"), faint_clip = AudioClips.Get("faint"),
        };
        // The offset of 0.2 is half the height of 0.4, so a box centred on it stands on the
        // ground.
        return new("") { character, new Box { Size = new(0.28f, 0.4f), Offset = new(0, 0.2f) }, new Arc(), stand };
    }
}
