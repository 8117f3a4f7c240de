using Engine;

namespace Vostle;

/// <summary>Fades while its effect runs down, and blinks through the last seconds.</summary>
public sealed class GlobalStatusEffectsViewItem : Component, IFrame
{
    private const float blink_from = 4, blink_time = 0.25f, vanish_time = 0.25f;

    private Image image;
    private Tween blink_tween;

    /// <summary>The running effect, or none for a condition.</summary>
    public IItemImpl? item_impl;

    public void Init(Sprite? sprite, IItemImpl? item_impl)
    {
        this.item_impl = item_impl;
        image = Get<Image>()!;
        image.Sprite = sprite;
        image.SetNativeSize();
    }

    public void Frame(float dt)
    {
        if (item_impl == null) return;
        float left = item_impl.GetTimeRemaining();
        if (left > blink_from)
        {
            float whole = left / item_impl.GetRelativeTimeRemaining();
            image.Color = Rgba.White with { A = (1 - (whole - left) / (whole - blink_from)) * 0.4f + 0.6f };
        }
        else if (!blink_tween.IsAlive) blink_tween = image.Fade(0, blink_time).Loops(Tweens.Endless, LoopMode.BackAndForth);
    }

    public void PrettyDestroy()
    {
        Enabled = false;
        Owner.ScaleTo(0, vanish_time);
        image.Fade(0, vanish_time).OnComplete(() => Destroy(Owner));
    }
}
