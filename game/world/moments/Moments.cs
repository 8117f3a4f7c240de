using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Large words over the world for rare events, with a sound for which the music steps back.</summary>
public sealed class Moments : Component, IFrame
{
    /// <summary>How much larger than in the end the words appear.</summary>
    private const float pop = 1.4f;
    /// <summary>Seconds: the words' shrinking, the time until they fade, their fading, and a shake of the ground.</summary>
    private const float pop_time = 0.25f, rest = 1.3f, fade_time = 0.5f, tremor_time = 0.45f;
    /// <summary>Interface units. Words that would be wider are shown at their normal size.</summary>
    private const float widest = 220;

    /// <summary>
    /// Where the words stand, from the middle of the upper edge: below offers and potions, above the monsters' heads. A boss is as high as the
    /// words, so his name stands to his left.
    /// </summary>
    private static readonly Vector2 middle = new(0, -90), beside_boss = new(-54, -86);

    /// <summary>Of whom the words speak, if of anybody. They go with him.</summary>
    private Component? subject;

    public Label text;
    public Group group;

    /// <summary>Shows nothing on a bench without the play screen.</summary>
    public static void Show(string words, Rgba color, string clip) => Objects.Find<Moments>()?.Present(words, color, clip, middle, 2, null);

    public static void ShowBeside(Component boss, string words, Rgba color, string clip) =>
        Objects.Find<Moments>()?.Present(words, color, clip, beside_boss, 1, boss);

    /// <summary>Shakes the ground by so many local units.</summary>
    public static void Shake(World world, float strength)
    {
        if (!Tweens.IsAnimating(world.Owner)) world.Owner.PunchPosition(new(0, strength), tremor_time, vibrato: 16);
    }

    /// <summary>The words go by the real clock, so that a card that comes meanwhile doesn't hold them.</summary>
    private void Present(string words, Rgba color, string clip, Vector2 place, int largest, Component? subject)
    {
        this.subject = subject;
        EngineUtil.GetAudioPlayer()?.PlayFanfare(AudioClips.Get(clip), 1);
        Tweens.Kill(group);
        Tweens.Kill(text.Owner);
        (text.Text, text.Color, group.Alpha) = (words, color, 1);
        int size = largest * text.PreferredSize.X <= widest ? largest : 1;
        text.Owner.Get<Rectangle>()!.Anchored = place;
        text.Owner.Scale = new(size);
        float room = PlayInterface.width - 2 * MathF.Abs(place.X), first = MathF.Min(size * pop, room / text.PreferredSize.X);
        text.Owner.ScaleTo(size, pop_time).From(new Vector2(first)).Ease(EaseKind.OutBack).Real();
        group.Fade(0, fade_time).Delay(rest).Real();
    }

    public void Frame(float dt)
    {
        if (subject == null || subject.Exists()) return;
        subject = null;
        Tweens.Kill(group);
        group.Alpha = 0;
    }
}
