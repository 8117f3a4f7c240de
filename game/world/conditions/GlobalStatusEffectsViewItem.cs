using Engine;

namespace Vostle;

/// <summary>The icon of a running effect: it pales with the time and blinks before the end.</summary>
public sealed class GlobalStatusEffectsViewItem : Component, IFrame
{
    private const float blink_time = 4, blink_step = 0.25f, end_alpha = 0.6f;

    private Tween blink_tween;
    private bool is_blinking;

    /// <summary>The running effect, or none for a condition.</summary>
    public IItemImpl? item_impl;
    public Image image;
    public Label? text;

    public void Init(Sprite? sprite, IItemImpl? item_impl)
    {
        this.item_impl = item_impl;
        image.Sprite = sprite;
        image.SetNativeSize();
    }

    public void Init(string str)
    {
        if (text != null) text.Text = str;
    }

    public void Frame(float dt)
    {
        if (item_impl == null || is_blinking) return;
        float left = item_impl.GetTimeRemaining();
        if (left > blink_time)
        {
            float duration = left / item_impl.GetRelativeTimeRemaining();
            image.Color = Rgba.White with { A = (1 - (duration - left) / (duration - blink_time)) * (1 - end_alpha) + end_alpha };
            return;
        }
        is_blinking = true;
        blink_tween = image.Fade(0, blink_step).Loops((int)(blink_time / blink_step), LoopMode.BackAndForth);
    }

    public void PrettyDestroy()
    {
        blink_tween.Kill();
        is_blinking = true;
        Owner.ScaleTo(0, blink_step);
        image.Fade(0, blink_step).OnComplete(() => Destroy(Owner));
    }
}
