/*
 * Turns taps into a charge and the charge into the party's speed. AddTap raises click_accum, while
 * Step drains it, records the full levels it holds and sets party.speed_bonus from the mean of the
 * last ten records. Started must have run before the first Step, as it fetches the profile and
 * fills the history that Step takes from. The charge never drains below the auto tapper's level.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The charge that taps on the world leave, which makes the party faster until it is used up.</summary>
public sealed class TapBattery : Component, IPhysics
{
    private const int charge_per_level = 100, click_history_length = 10, drain_per_second = 4;
    /// <summary>Above this level of the altar the battery has one level more.</summary>
    private const int altar_level_for_more = 4;

    private VostleProfileModel profile;
    /// <summary>
    /// No percentage is -1, so the first call of Show writes the label.
    /// </summary>
    private int shown_percent = -1;

    public float click_accum;
    /// <summary>The full levels of the last ten steps. Their mean is the speed, so that it doesn't jump.</summary>
    public readonly Queue<int> bonus_history = [];
    public Label speed_text;
    public ProgressBar progress_bar;
    public PlayScene play_scene;

    protected override void Started()
    {
        profile = VostleUtil.GetProfile();
        SetLevel(profile.GetAutoTapperLevel());
    }

    public void Init(PlayScene play_scene) => this.play_scene = play_scene;

    public void AddTap()
    {
        // Integer division makes higher levels harder to fill: a tap gives 25 at level 0, 12 at
        // level 1, 8 at level 2 and 5 at level 4.
        int gain = 25 / ((int)(click_accum / charge_per_level) + 1);
        // The limit lies one level above the highest bonus, so that the bar can still fill at the
        // top: with a bonus of 4 the charge ends at 500.
        click_accum = MathF.Min(click_accum + gain, (GetMaxBonus() + 1) * charge_per_level);
        profile.data.total_num_taps++;
        profile.SaveLocal();
    }

    public void SetLevel(int level)
    {
        // All ten entries are replaced, so the mean equals the new level at once and doesn't creep
        // towards it.
        bonus_history.Clear();
        for (int i = 0; i < click_history_length; i++) bonus_history.Enqueue(level);
        click_accum = level * charge_per_level;
    }

    public int GetMaxBonus() => VostleUtil.GetProfile().GetBuildingLevel(BuildingID.ALTAR) > altar_level_for_more ? 5 : 4;

    public void Step()
    {
        if (!play_scene.Exists() || play_scene.GetPlayerParty() is not { } party) return;
        // Without taps a full level of 100 lasts 25 seconds.
        click_accum = MathF.Max(MathF.Max(0, click_accum - Clock.Step * drain_per_second), profile.GetAutoTapperLevel() * charge_per_level);
        // One out and one in keeps the count at ten, on which the division below relies.
        bonus_history.Dequeue();
        bonus_history.Enqueue((int)(click_accum / charge_per_level));

        float sum = 0;
        foreach (int sample in bonus_history) sum += sample;
        // At the limit the samples can be one above the highest bonus, hence the cap.
        float level = MathF.Min(GetMaxBonus(), sum / click_history_length);
        party.speed_bonus = level / 5;
        if (speed_text.Exists()) Show(level);
        // Counts only when the altar allows a fifth level, since the cap is 4 otherwise.
        if (level >= 5) profile.data.time_spent_at_6x += Clock.Step;
    }

    private void Show(float level)
    {
        // The level is a mean and lags behind the charge. After a tap from 199 to 211 it is 1.1 on
        // the next step, which would give 1.01 without the clamp.
        progress_bar.SetProgress(Math.Clamp((click_accum - level * charge_per_level) / charge_per_level, 0, 1));
        int percent = (int)MathF.Round(level * 20);
        if (percent == shown_percent) return;
        shown_percent = percent;
        speed_text.Text = string.Create(CultureInfo.InvariantCulture, $"+{percent}%");
    }
}
