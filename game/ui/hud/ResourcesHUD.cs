/*
 * Copies gold, gems, tickets and saved hours from the profile to their labels each frame. A label
 * may be missing, and its counter is then skipped, so different layouts can use the same
 * component.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The counters over the world.</summary>
public sealed class ResourcesHUD : Component, IFrame
{
    /// <summary>From this much gold on the amount is shortened.</summary>
    private const long most_written_out = 100_000_000;

    /// <summary>
    /// Starting at -1 makes the first frame write even an amount of 0.
    /// </summary>
    private long shown_gold = -1;
    private int shown_hours = -1;

    public Label? gold_text;
    public Label? gems_text;
    public Label? tickets_text;
    public Label? hours_text;

    public void Frame(float dt)
    {
        var data = VostleUtil.GetProfile().data;
        // The amount is stored before the label is looked for, so a gold label set later stays as
        // it is until the gold changes.
        if (data.gold != shown_gold) ShowGold(shown_gold = data.gold);
        if (gems_text.Exists()) gems_text.SetNumber(data.gems);
        if (tickets_text.Exists()) tickets_text.SetNumber(data.tickets);
        if (hours_text.Exists() && GiftTime.GetSavedHours() is var hours && hours != shown_hours) hours_text.Text = $"{shown_hours = hours}h";
    }

    private void ShowGold(long gold)
    {
        if (!gold_text.Exists()) return;
        // 99,999,999 is still written out with commas, in any system language; 100,000,000 is the
        // first to be shortened.
        gold_text.Text = gold >= most_written_out ? NumberAbbreviator.Suffix(gold, 4) : gold.ToString("N0", CultureInfo.InvariantCulture);
    }
}
