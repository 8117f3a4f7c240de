/*
 * Registers the object trees for a monster's body, its health bar with status icons, and the texts
 * that rise from a fight. Each builder makes the parts that a component must reach first, then
 * puts them into the tree and into that component's fields, so both hold the same object. The body
 * finds the bar and the damage text by their template names, which must match those in Register.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A monster's body, and what floats above it.</summary>
[Content]
public static class BodyTemplates
{
    public static void Register()
    {
        Templates.Register("world/hp_bar", HPBarTree);
        Templates.Register("world/status_icon", () => new("") { Rectangle.At(0, 0, 9, 9), new Image() });
        Templates.Register("world/damage_text", DamageTextTree);
        Templates.Register("world/announce_text", () => new("") { Rectangle.Middle(80, 10, 0, 0), Text.Ringed(), new DamageTextCharacter() });
        Templates.Register("world/character", BodyTree);
    }

    private static SceneObject BodyTree()
    {
        // WorldCharacter draws through this renderer. It must stay two levels down, in "body"
        // within "holder": ContactShadow takes the renderer's parent object for the holder and
        // reads its place and scale.
        var shown = new SpriteRenderer();
        var aura = EffectTemplates.Aura();
        return new("")
        {
            new WorldCharacter
            {
                character_renderer = shown, rarity_fx = aura,
                hp_bar_fab = Templates.Get("world/hp_bar"), damage_text_fab = Templates.Get("world/damage_text"), resurrection_fx_fab = Templates.Get("world/resurrection_fx"),
                damage_clip = AudioClips.Get("damage_clip"), damage_clip_1 = AudioClips.Get("damage_clip_1"),
            },
            new Box { Size = new(0.28f, 0.4f), Offset = new(0, 0.2f) },
            new Arc(),
            new SceneObject("holder") { aura.Owner, new SceneObject("body") { shown } },
        };
    }

    private static SceneObject HPBarTree()
    {
        var fill = Rectangle.Fill();
        // The row starts at -10 and is 9 high, which leaves a gap of 1 to the bar. Two icons of 9
        // with their spacing take 19 of the 26 units; a third would need 29.
        var icons = new SceneObject("icons") { Rectangle.At(0, -10, 26, 9), new Row { Spacing = 1 } };
        return new("")
        {
            Rectangle.Middle(26, 5, 0, 0), new Image { Color = Rgba.Hex(0x1a1020) },
            new HPBar { fill = fill, status_icon_fab = Templates.Get("world/status_icon"), status_icon_container = icons },
            new SceneObject("inside") { Rectangle.Fill(1, 1, 1, 1), new SceneObject("fill") { fill, new Image { Color = Rgba.Hex(0x7cc950) } } },
            icons,
        };
    }

    private static SceneObject DamageTextTree()
    {
        var text = Text.Ringed();
        var icons = new SceneObject("icons") { Rectangle.Middle(40, 14, 0, 12), new Row { Spacing = 1, Align = Align.Centre } };
        // The three icon objects are made here along with the text, and DamageView reaches them
        // through their container.
        for (int i = 0; i < 3; i++) icons.Add(new SceneObject("icon") { Rectangle.At(0, 0, 14, 14), new Image(), new SimpleTraitIcon() });
        return new("") { Rectangle.Middle(60, 10, 0, 0), new Group(), new DamageView { text = text, trait_icon_container = icons }, new SceneObject("text") { Rectangle.Fill(), text }, icons };
    }
}
