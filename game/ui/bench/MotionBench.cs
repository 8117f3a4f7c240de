/*
 * Gives each kind of tween a line with its name and a coin, and lets it run until a step ends them
 * all. The table holds functions and not tweens, because a tween needs its coin, which is made
 * only in the loop. Each function starts its tween and returns it, and the loop then makes it
 * endless.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Every kind of tween on a coin of its own, again and again.</summary>
public sealed class MotionBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        (string name, Func<SceneObject, Image, Tween> start)[] kinds =
        [
            ("MOVE", static (x, _) => x.MoveX(60, 1).Relative()), ("JUMP", static (x, _) => x.Jump(x.Position + new Vector2(60, 0), 14, 1, arcs: 3)),
            ("TURN", static (x, _) => x.Turn(180, 1)), ("SCALE", static (x, _) => x.ScaleTo(2, 1)),
            ("PUNCH PLACE", static (x, _) => x.PunchPosition(new(12, 0), 1)), ("PUNCH SCALE", static (x, _) => x.PunchScale(new(0.6f), 1)),
            ("TINT", static (_, image) => image.Tint(Rgba.Hex(0xff3030), 1)), ("FADE", static (_, image) => image.Fade(0, 1)),
            ("FLASH", static (_, image) => image.Fade(0, 1).Ease(EaseKind.Flash, 6)),
            ("TWO AT ONCE", static (x, _) =>
            {
                // Loops by itself, since only the returned tween gets its loops below. Both are
                // additive, so that moving up and moving sideways add up on one position.
                x.MoveY(8, 0.25f).Relative().Additive().Loops(Tweens.Endless, LoopMode.BackAndForth);
                return x.MoveX(60, 1).Relative().Additive();
            }),
            ("SEQUENCE", static (x, _) => Tweens.Sequence()
                .Append(x.MoveX(60, 0.4f).Relative()).Join(x.Turn(180, 0.4f)).Gap(0.2f).Append(x.MoveX(-60, 0.4f).Relative()).Bind(x)),
        ];
        var coins = new List<SceneObject>();
        for (int i = 0; i < kinds.Length; i++)
        {
            // The same image goes onto the coin and into the function: tints and fades work on the
            // image, moves and turns on the coin.
            var image = Icon.Gold;
            var coin = image.At(100, 12 + i * 28, 10, 14, "coin");
            page.Add([Text.Caption(kinds[i].name).At(8, 16 + i * 28, 80, 5), coin]);
            kinds[i].start(coin, image).Loops(Tweens.Endless, LoopMode.BackAndForth);
            coins.Add(coin);
        }
        Until("the first one moves", () => coins[0].X != 0 && Tweens.IsAnimating(coins[0]), 1);
        // Tweens are ended by the coin they belong to; the sequence is tied to its coin by Bind.
        Step("end all", () => coins.ForEach(static coin => Tweens.Kill(coin)));
        Check("they rest", () => coins.TrueForAll(static coin => !Tweens.IsAnimating(coin)));
    }
}
