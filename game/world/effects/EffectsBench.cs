/*
 * Shows five monsters with their glows, then plays a return to life, a bubble and a notice. Open
 * builds the camera, the canvas and the bodies first, since the steps use them. The last two
 * checks wait for the effects to remove themselves, within limits of 3 and 4.
 */
using Engine;

namespace Vostle;

/// <summary>The glow of every rarity, a return to life, bubbles and notices.</summary>
public sealed class EffectsBench : SceneTest
{
    private static readonly CharacterPersonality[] kinds =
        [CharacterPersonality.TOAD, CharacterPersonality.OCTOPUS, CharacterPersonality.GRIFFIN, CharacterPersonality.T_REX, CharacterPersonality.TIGER];

    public override void Open()
    {
        var canvas = new Canvas();
        var root = new SceneObject("root", "root")
        {
            new SceneObject("camera", "gui_cam") { new Camera { IsMain = true, Background = Rgba.Hex(0x3a2739) } },
            new SceneObject("canvas") { canvas },
        };
        root.Scale = new(2);
        Templates.Place(root);

        // The bodies stand half a unit apart, from -1 to 1. ToList builds them once; a lazy query
        // would make new monsters at each use.
        var bodies = kinds.Select((kind, i) => Show(kind, -1 + 0.5f * i, root)).ToList();
        var spawner = new FloatyTextSpawner { text_fab = Templates.Get("floaty_text"), canvas = canvas };
        Step("return to life", () => bodies.ForEach(static body => Pool.Take(Templates.Get("world/resurrection_fx"), body).Position = new(0, 1.28f)));
        Step("bubble", () => Templates.Make("world/bubble", root).Position = new(0, -1));
        Step("notice", () => spawner.Spawn("Buildings\nMap 13", new(0, -2)));
        // The light is found by its name as a child of each body, so renaming the template can
        // make this pass without testing anything.
        Until("the light is gone", () => bodies.TrueForAll(static body => body.Child("resurrection_fx") == null), 3);
        // A notice rests for 0.35 s and fades for 2.5 s by default, 2.85 s in all, which fits the
        // limit.
        Until("the notice is gone", () => canvas.Owner.Children.Count == 0, 4);
    }

    private static SceneObject Show(CharacterPersonality kind, float x, SceneObject root)
    {
        // Only the renderer goes into the scene; the aura reads the rarity from the instance,
        // which therefore must be set before Init.
        var monster = new WorldCharacter
        {
            instance = new(1, CharacterDefStore.Get(kind), true, 1, null), character_renderer = new() { Sprite = CharacterDataHelpers.GetSprite(kind, 0) },
        };
        var aura = EffectTemplates.Aura();
        var body = Templates.Place(new("monster") { aura.Owner, new SceneObject("body") { monster.character_renderer } }, root);
        body.Position = new(x, 0.5f);
        aura.Init(monster);
        return body;
    }
}
