using Engine;

namespace Vostle;

/// <summary>Bodies that are thrown through a box, which lights up while one is inside.</summary>
public sealed class ThrowsBench : SceneTest
{
    public override void Open()
    {
        Templates.Place(new("camera") { new Camera { IsMain = true, Background = Rgba.Hex(0x3a2739) } });
        Physics.Gravity = new(0, -6);
        var lamp = new Lamp();
        var gate = Templates.Place(new("gate")
        {
            new SpriteRenderer { Sprite = Skin.Sprite("well_gold"), Layer = Layer.Bg }, new Box { IsTrigger = true, Size = new(0.3f) }, lamp,
        });
        (gate.Position, gate.Scale) = (new(0, 1.5f), new(4));
        Throw();
        Until("it came through", () => lamp.count == 1, 2);
        Until("it has left", () => !lamp.is_lit, 2);
        Step("throw another one", Throw);
    }

    private static void Throw()
    {
        var arc = new Arc();
        var toad = new SpriteRenderer { Sprite = CharacterDataHelpers.GetSprite(CharacterPersonality.TOAD, 0) };
        var body = Templates.Place(new("body") { toad, new Box { Size = new(0.2f) }, arc });
        (body.Position, body.Scale) = (new(-2.4f, -1), new(2));
        arc.Launch(new(2.6f, 5.5f));
        Tweens.Later(3, () => Objects.Destroy(body));
    }

    private sealed class Lamp : Component, ITrigger, IPhysics
    {
        public int count;
        public bool is_lit;

        public void Entered(Box other) => count++;

        public void Stays(Box other) => is_lit = true;

        /// <summary>Hooks come before overlaps, so this holds for what the last step has told.</summary>
        public void Step()
        {
            Get<SpriteRenderer>()!.Color = is_lit ? Rgba.White : Rgba.Hex(0x777777);
            is_lit = false;
        }
    }
}
