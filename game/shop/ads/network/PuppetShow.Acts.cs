using Engine;

namespace Vostle;

/// <summary>What the star does on the stage, and what the others think of it.</summary>
public partial class PuppetShow
{
    private const int num_acts = 3;
    // Times in seconds, heights and ways in layout units, speed in units a second.
    private const float rest = 0.7f, hop_height = 14, hop_time = 0.16f, walk = 34, speed = 42, turn_time = 0.1f, leap = 30, leap_time = 0.28f;
    private const float cheer_height = 4, cheer_time = 0.12f;
    /// <summary>Seconds: the longest extra rest of a spectator between two jumps, and by how much more each next one rests.</summary>
    private const float longest_calm = 1.4f, uneven = 0.85f;

    private static int next_act;

    /// <summary>Lets the star jump, stroll or turn over, by turns.</summary>
    private void Act()
    {
        var act = (next_act++ % num_acts) switch { 0 => Jump(Tweens.Sequence().Gap(rest), star.Owner, hop_height, hop_time), 1 => Stroll(), _ => TurnOver() };
        act.Loops(Tweens.Endless).Real().Bind(star.Owner);
    }

    /// <summary>Lets the star walk to both ends of the stage.</summary>
    private TweenSequence Stroll()
    {
        var act = Tweens.Sequence().Gap(rest / 2);
        Walk(act, walk).Append(star.Owner.ScaleXTo(-1, turn_time));
        Walk(act, -2 * walk).Append(star.Owner.ScaleXTo(1, turn_time));
        return Walk(act, walk);
    }

    private TweenSequence Walk(TweenSequence act, float way)
    {
        float time = MathF.Abs(way) / speed;
        return act.Append(star.Owner.SlideX(way, time).Relative()).Join(shadow.SlideX(way, time).Relative());
    }

    private TweenSequence TurnOver() =>
        Jump(Tweens.Sequence().Gap(rest), star.Owner, leap, leap_time).Insert(rest, star.Owner.Turn(-360, 2 * leap_time).Relative());

    private static TweenSequence Jump(TweenSequence act, SceneObject who, float height, float time) =>
        act.Append(who.SlideY(height, time).Relative().Ease(EaseKind.OutQuad)).Append(who.SlideY(-height, time).Relative().Ease(EaseKind.InQuad));

    /// <summary>Lets the spectators jump, each in a rhythm of its own.</summary>
    private void Cheer()
    {
        float calm = 0;
        foreach (var head in spectators.Children)
        {
            calm = (calm + uneven) % longest_calm;
            Jump(Tweens.Sequence().Gap(rest + calm), head, cheer_height, cheer_time).Loops(Tweens.Endless).Real().Bind(head);
        }
    }
}
