using System.Globalization;
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The counters over the world.</summary>
public sealed class ResourcesHUD : Component, IFrame
{
    private const long most_written_out = 100_000_000;

    private const float swell = 1.5f, swell_time = 0.25f;

    private long shown_gold = -1, gold_underway;
    private int shown_hours = -1;

    public Label? gold_text;
    public Label? gems_text;
    public Label? tickets_text;
    public Label? hours_text;
    /// <summary>Where coins and gems from the world arrive.</summary>
    public Image? gold_icon;
    public Image? gems_icon;

    public void Frame(float dt)
    {
        var data = VostleUtil.GetProfile().data;
        long gold = Math.Max(0, data.gold - gold_underway);
        if (gold != shown_gold) ShowGold(shown_gold = gold);
        if (gems_text.Exists()) gems_text.SetNumber(data.gems);
        if (tickets_text.Exists()) tickets_text.SetNumber(data.tickets);
        if (hours_text.Exists() && GiftTime.GetSavedHours() is var hours && hours != shown_hours) hours_text.Text = $"{shown_hours = hours}h";
    }

    private void ShowGold(long gold)
    {
        if (gold_text.Exists()) gold_text.Text = gold >= most_written_out ? NumberAbbreviator.Suffix(gold, 4) : gold.ToString("N0", CultureInfo.InvariantCulture);
    }

    /// <summary>The player has it already, but sees it counted when its coins arrive.</summary>
    public void Await(long gold, float delay, float time)
    {
        long left = gold;
        gold_underway += gold;
        Tweens.Value(1, 0, time, share =>
        {
            long now = (long)(gold * (double)share);
            (gold_underway, left) = (gold_underway + now - left, now);
        }).Delay(delay).Real();
    }

    /// <summary>Something arrives at this counter.</summary>
    public void Swell(Image icon)
    {
        Tweens.Kill(icon.Owner);
        icon.Owner.ScaleTo(1, swell_time).From(new Vector2(swell)).Real();
        if ((icon == gold_icon ? gold_text : gems_text) is not { } amount) return;
        Tweens.Kill(amount);
        amount.Color = Tone.Bright;
        amount.Tint(Tone.Main, swell_time).Delay(swell_time).Real();
    }
}
