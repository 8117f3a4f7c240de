using Engine;

namespace Vostle;

/// <summary>The dot on a button behind which something waits for the player.</summary>
public sealed class RedDotIndicator : Component
{
    /// <summary>The height of a hop in layout units, and its seconds.</summary>
    private const float hop = 4, period = 0.5f;

    private static int idx;

    private bool is_active;
    private bool is_bouncing;
    private Tween tween;

    static RedDotIndicator() => Host.OnReset(() => idx = 0);

    public Sprite red_circle;
    public Sprite blue_arrow;

    public void SetAlertType(AlertType type) => Get<Image>()!.Sprite = type == AlertType.UPGRADE ? blue_arrow : red_circle;

    public void SetActive(bool val, bool bounce)
    {
        if (val != is_active)
        {
            if (val) Owner.Active = true;
            Get<Image>()!.Enabled = val;
        }
        if (bounce && !is_bouncing)
        {
            tween = VostleUtil.MakeBounceSequence(Owner, hop, period);
            // Dots that begin together bob out of step.
            tween.Seek(idx++ * period / 2);
        }
        else if (!bounce && is_bouncing)
        {
            tween.Seek(2 * period);
            tween.Kill();
        }
        (is_bouncing, is_active) = (bounce, val);
    }
}
