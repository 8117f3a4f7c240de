/*
 * Shows one boost and lets the player raise it with a video or with gems. Created wires labels and
 * buttons, Init then binds the view to a boost by its placement id, and Sync reads the boost anew
 * in every frame. Because of that polling neither button has to report back. Init has to come
 * before the first Frame, as Sync uses the boost without a check.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>One boost: how strong it is, how long it lasts, and what makes it more.</summary>
public sealed class AdBoostableView : Component, IFrame
{
    private RollingNumber boost;
    /// <summary>
    /// Both start below zero, so that the first Sync sees a change and writes the label even when
    /// no watches are left.
    /// </summary>
    private float shown_bonus = -1;
    private int shown_watches = -1;
    private Countdown countdown;

    public Label time_remaining;
    public Label watches_remaining;
    public Label current_boost;
    public QVButton watch_button;
    public QVButton skip_button;
    public CurrencyView skip_price_label;
    public string placement_id;
    public AdBoostSystem ad_boost_system;
    public AdBoostable boostable;
    /// <summary>What skipping costs, in gems.</summary>
    public int skip_price = 20;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Created()
    {
        boost = new(current_boost, static percent => Math.Round(percent).ToString(CultureInfo.InvariantCulture) + "%");
        countdown = new(time_remaining, TimespanHelpers.ToClock);
        // Lets Watch hear a press while the button is off, so that it can tell the reason.
        watch_button.is_half_interactible = true;
        watch_button.OnClick += Watch;
        skip_button.OnClick += Skip;
        skip_price_label.Init(new FiatPrice(skip_price, "gems", new LocalPriceFormatter()));
    }

    public void Init(string placement_id, AdBoostSystem ad_boost_system)
    {
        (this.placement_id, this.ad_boost_system) = (placement_id, ad_boost_system);
        boostable = ad_boost_system.GetBoostable(placement_id);
        Sync();
    }

    public void Frame(float dt) => Sync();

    /// <summary>Shows the state of the boost. It is called in every frame, so texts are made only when they change.</summary>
    public void Sync()
    {
        // A video must be ready as well as allowed. Skipping below needs only the allowance and
        // the gems, so it also works without a network.
        watch_button.Interactable = boostable.CanBoost() && ad_boost_system.IsAdAvailable(placement_id);
        skip_button.Interactable = boostable.CanBoost() && Profile.data.gems >= skip_price;
        float bonus = boostable.GetCurrentBonus();
        if (bonus != shown_bonus)
        {
            // The bonus is a factor, so 1.75 is shown as 75%. At 1 there is no boost, and the
            // label is dimmed.
            boost.Show(((shown_bonus = bonus) - 1) * 100);
            current_boost.Color = bonus > 1 ? Tone.Bright : Tone.Off;
        }
        int watches = boostable.GetWatchesRemaining();
        if (watches != shown_watches) watches_remaining.Text = $"{shown_watches = watches} left";
        countdown.Show(TimeSpan.FromSeconds(boostable.GetTimeRemaining()));
    }

    private void Watch()
    {
        // The empty callbacks are enough, since Sync picks up the new state in the next frame. If
        // the boost could still grow, the video is what's lacking; otherwise the day's watches are
        // used up.
        if (watch_button.IsInteractable) ad_boost_system.ShowAd(placement_id, static _ => { }, static () => { });
        else LockTracker.Tell(boostable.CanBoost() ? "No show now" : "More tomorrow", watch_button);
    }

    /// <summary>Takes gems in place of a video, and counts as one that was watched.</summary>
    private void Skip()
    {
        // Asked again here, because the button's state is only as fresh as the last Sync.
        if (Profile.data.gems < skip_price || !boostable.CanBoost()) return;
        boostable.NoteWatch();
        Profile.NoteAdWatch(placement_id);
        Profile.AddGems(-skip_price, SourcesAndSinks.AD_BOOST_SKIP);
        Sync();
    }
}
