using Engine;

namespace Vostle;

/// <summary>A light runs over the star of a special quest, and a spark flies off. Neighbours shine one after the other.</summary>
public sealed class ShinyQuestFx : Component
{
    private const float period = 3, step = 0.25f;
    private const int steps = 3;

    public AnimatedImage shine;
    public AnimatedImage sparkle;

    protected override void TurnedOn()
    {
        Show(shine, false);
        Show(sparkle, false);
        Run(Shine());
    }

    private IEnumerator<Wait> Shine()
    {
        // Its row gets its place only after it has been taken from the pool.
        yield return Wait.Frame;
        yield return Wait.RealSeconds(Owner.Parent!.SiblingIndex % steps * step);
        while (true)
        {
            Play(shine, () => Play(sparkle, null));
            yield return Wait.RealSeconds(period);
        }
    }

    private static void Play(AnimatedImage light, Action? then)
    {
        light.SetFrameIdx(0);
        Show(light, true);
        light.Play(() =>
        {
            Show(light, false);
            then?.Invoke();
        });
    }

    private static void Show(AnimatedImage light, bool is_shown) => light.Get<Image>()!.Color = is_shown ? Rgba.White : Rgba.Clear;
}
