/*
 * Celebrates a win with a sound, a shower of coins or gems that flies from the source to its
 * counter, and words that pop up above the source. Present and PresentGems choose sound, number
 * and colour, then share Shower and Write. If the counters or their icon can't be found, the
 * shower is left out, but the sound and the words still come.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A win that doesn't come every minute: large words before everybody, and coins that fly to their counter.</summary>
public static class Windfall
{
    private const float burst_time = 0.35f, flight_time = 0.5f, gap = 0.035f, pop = 1.6f, pop_time = 0.25f, above_small_words = 16;
    private const int coins = 8, many_coins = 20;

    public static void Present(SceneObject source, WinSize size, string words, long gold)
    {
        bool is_huge = size == WinSize.HUGE;
        EngineUtil.GetAudioPlayer()?.PlayFanfare(AudioClips.Get(is_huge ? "collect_meta_clip" : "gold_clip"), 1);
        if (Objects.Find<ResourcesHUD>() is { gold_icon: { } icon } counters)
        {
            int count = is_huge ? many_coins : coins;
            // The first coin lands after 0.35 + 0.5 = 0.85 s; the others follow over count * gap,
            // which is 0.7 s for 20 coins and 0.28 s for 8.
            counters.Await(gold, burst_time + flight_time, count * gap);
            Shower(source, icon, count, counters.Swell);
        }
        Write(source, words, Tone.Bright, is_huge ? 2.4f : 1.8f);
    }

    public static void PresentGems(SceneObject source, string words, int gems)
    {
        EngineUtil.GetAudioPlayer()?.Play(AudioClips.Get("gem_clip"));
        // One picture flies for each gem, so the number sets how long the shower lasts.
        if (Objects.Find<ResourcesHUD>() is { gems_icon: { } icon } counters) Shower(source, icon, gems, counters.Swell);
        Write(source, words, Rgba.White, 1.8f);
    }

    /// <summary>After its coins, since it stands before them.</summary>
    private static void Write(SceneObject source, string words, Rgba color, float ttl)
    {
        var text = DamageTextCharacter.Announce(Templates.Get("world/windfall_text"), source, new(0, above_small_words), ttl, words, color);
        text.ScaleTo(1, pop_time).From(new Vector2(pop)).Ease(EaseKind.OutBack);
    }

    /// <summary>By the real clock: a card that comes meanwhile doesn't hold them.</summary>
    private static void Shower(SceneObject source, Image counter, int count, Action<Image> arrive)
    {
        var sky = FloatingTexts.Front;
        var from = FloatingTexts.PlaceOf(source);
        for (int i = 0; i < count; i++)
        {
            // The angles fan out over the upper half, from 0.1 to 0.9 of pi, each coin in the
            // middle of its share. Steps of 7 modulo count keep neighbours at different distances:
            // of 20 coins, the first three reach 24, 33.1 and 42.2.
            float angle = MathF.PI * (0.1f + 0.8f * (i + 0.5f) / count), reach = 24 + 26 * (i * 7 % count) / (float)count, start = burst_time + i * gap;
            var coin = Templates.Place(new("coin") { new Rectangle { Anchored = from, Fit = Fit.Both }, new Image { Sprite = counter.Sprite } }, sky);
            // The counter hangs elsewhere in the interface, so its place is converted to the
            // coin's own coordinates before the slides aim at it.
            var to = EngineUtil.SwitchToRectTransform(counter.Get<Rectangle>()!, coin.Get<Rectangle>()!);
            coin.Slide(from + reach * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), burst_time).Ease(EaseKind.OutQuad).Real();
            // Different easing on the two axes bends the path into a curve. The delay lets the
            // burst finish first.
            coin.SlideX(to.X, flight_time).Ease(EaseKind.InQuad).Delay(start).Real();
            // Both slides share delay and length, so the end of this one can stand for the end of
            // the flight.
            coin.SlideY(to.Y, flight_time).Ease(EaseKind.InOutQuad).Delay(start).Real().OnComplete(() =>
            {
                Objects.Destroy(coin);
                arrive(counter);
            });
        }
    }
}
