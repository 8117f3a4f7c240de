using Engine;

namespace Vostle;

/// <summary>Offers to pay a sticker again for a video.</summary>
public sealed class StickerDoubler : Component
{
    public double time_remaining = 8;

    public void InitGems(long gems, double ad_opp_duration) => time_remaining = ad_opp_duration;

    public void InitGold(long gold, double ad_opp_duration) => time_remaining = ad_opp_duration;

    public float GetTimeRemaining() => (float)time_remaining;
}
