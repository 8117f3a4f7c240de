/*
 * Shows a row for each EaseKind, with a name and a coin on an endless tween, so that the curves
 * can be compared side by side. It makes its own canvas and camera; the steps then set the clock's
 * scale to 0 and back to 1.
 */
using Engine;

namespace Vostle;

/// <summary>Every easing as a coin that runs to and fro, with its name.</summary>
public sealed class EasingsScene : SceneTest
{
    public override void Open()
    {
        var camera = new Camera { Background = Rgba.Hex(0x281a2c) };
        var rows = new SceneObject("rows") { new Canvas { Camera = camera }, new SceneObject("camera") { camera } };
        var kinds = Enum.GetValues<EaseKind>();
        for (int i = 0; i < kinds.Length; i++)
        {
            float y = 6 + i * 25;
            var coin = new SceneObject("coin") { Rectangle.At(110, y - 2, 8, 8), new Image { Sprite = Sprites.Get("characters_atlas", "coin") } };
            rows.Add(coin);
            rows.Add(new SceneObject("name") { Rectangle.At(8, y, 90, 10), new Label { Text = kinds[i].ToString() } });
            // The move is relative: 130 to the right in 1.5 seconds, then back. Flash alone gets a
            // 4 with its easing, the others 0.
            coin.MoveX(130, 1.5f).Relative().Ease(kinds[i], kinds[i] == EaseKind.Flash ? 4 : 0).Loops(Tweens.Endless, LoopMode.BackAndForth);
        }
        Templates.Place(rows);
        var first = rows.Child("coin")!;
        Step("pause", () => Clock.Scale = 0);
        Step("go on", () => Clock.Scale = 1);
        Check("coins run", () => Tweens.IsAnimating(first));
    }
}
