using Engine;

namespace Vostle;

/// <summary>An icon of the strip. It pales while its effect lasts, and blinks when that is about to end.</summary>
public sealed class GlobalStatusEffectsViewItem : Component, IFrame
{
    /// <summary>Seconds: how long before its end an effect's icon blinks, one blink, and the icon's vanishing.</summary>
    private const float blink_for = 4, blink_time = 0.25f, vanish_time = 0.25f;
    /// <summary>The icon's alpha when it begins to blink.</summary>
    private const float palest = 0.6f;

    private Graphic image;
    private bool is_blinking;

    /// <summary>The running effect, or none for a condition.</summary>
    public IItemImpl? item_impl;

    public void Init(Sprite? sprite, IItemImpl? item_impl)
    {
        Get<Image>()!.Sprite = sprite;
        image = Get<Graphic>()!;
        this.item_impl = item_impl;
    }

    public void Init(string str)
    {
        Get<Label>()!.Text = str;
        image = Get<Graphic>()!;
    }

    public void Frame(float dt)
    {
        if (item_impl == null || is_blinking) return;
        float left = item_impl.GetTimeRemaining();
        if (left > blink_for)
        {
            float duration = left / item_impl.GetRelativeTimeRemaining();
            image.Color = Rgba.White with { A = palest + (1 - palest) * (left - blink_for) / (duration - blink_for) };
            return;
        }
        is_blinking = true;
        image.Fade(0, blink_time).Loops((int)(blink_for / blink_time), LoopMode.BackAndForth);
    }

    public void PrettyDestroy()
    {
        is_blinking = true;
        Tweens.Kill(image);
        Owner.ScaleTo(0, vanish_time);
        image.Fade(0, vanish_time).OnComplete(() => Destroy(Owner));
    }
}
