/*
 * Shows what an absence or a bought warp has earned and lets the player double the gold once. Init
 * fills the texts and slots, and Frame keeps the two offer buttons in step with gems and ads. Both
 * offers end in DoubleReward, where is_doubled stops a second payment. The close button, the
 * offers and a fast travel all lead to Leave, which goes back to the party scene.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>What the time away has brought, and an offer to double its gold. All of it is paid already.</summary>
public sealed class OfflineProgressDialog : Component, IFrame
{
    /// <summary>
    /// The container in the template is 252 wide and a slot 42, so exactly six fit in the row.
    /// </summary>
    private const int num_slots = 6;
    private const string placement = "offline_progress";

    private long away_gold;
    private bool is_doubled;

    public WorkArea work_area;
    public FastTravelUI fast_travel_ui;
    public int skip_price = 30;
    public Template found_list_item_fab;
    public SceneObject found_list_container;
    public Label header;
    public Label gold_text;
    public Label note_text;
    public QVButton watch_ad_button;
    public QVButton skip_ad_button;
    public QVButton close_button;

    protected override void Created()
    {
        // Watch has a branch for a button that isn't interactable, so presses must still arrive
        // then to bring up its message.
        watch_ad_button.is_half_interactible = true;
        watch_ad_button.OnClick += Watch;
        skip_ad_button.OnClick += Skip;
        close_button.OnClick += Leave;
    }

    /// <summary>
    /// Needs work_area and fast_travel_ui to be set before. A null in away_characters stands for a
    /// monster that found no room, while a list that is merely shorter leaves empty slots.
    /// </summary>
    public void Init(double time_away, long away_gold, List<CharacterInstance?> away_characters)
    {
        this.away_gold = away_gold;
        float most_hours = work_area.play_scene.offline_progress.GetMaxOfflineTime() / Util.seconds_per_hour;
        header.Text = $"WHILE YOU WERE OUT ({Describe(time_away, most_hours)})";
        gold_text.Text = NumberAbbreviator.Suffix(away_gold, 3);
        note_text.Text = Texts.Get("OFFLINE_PROGRESS_HELP", ("num_hours", most_hours));

        int num_open = VostleUtil.GetProfile().GetMaxNumAwayCharacters();
        // The lock is tested first, so it wins over anything in the list. With four open slots and
        // the list [monster, null], slot 0 shows the monster, slot 1 "No room", slots 2 and 3 stay
        // empty, and 4 and 5 are locked.
        for (int i = 0; i < num_slots; i++)
        {
            var slot = Templates.Make<FoundListItem>(found_list_item_fab, found_list_container);
            if (i >= num_open) slot.InitLocked();
            else if (i >= away_characters.Count) slot.InitEmpty();
            else if (away_characters[i] is { } found) slot.Init(found);
            else slot.InitOverflow();
        }
        SyncAdButtons();
        fast_travel_ui.on_travel += OnTravel;
    }

    /// <summary>The time away in words. A plus marks a span that was cut to the longest one paid.</summary>
    public static string Describe(double time_away, float most_hours)
    {
        // Units are cut, not rounded: 119 seconds give "1 minutes". From an hour on there is one
        // decimal, so 5400 seconds give "1.5 hours". With a limit of 12, 43200 seconds give "12.0+
        // hours", but an uncapped warp of 20 hours gets no plus.
        if (time_away < Util.seconds_per_minute) return $"{(int)time_away} seconds";
        if (time_away < Util.seconds_per_hour) return $"{(int)(time_away / Util.seconds_per_minute)} minutes";
        double hours = time_away / Util.seconds_per_hour;
        return hours.ToString("N1", CultureInfo.InvariantCulture) + (Math.Abs(hours - most_hours) < 1e-5 ? "+" : "") + " hours";
    }

    protected override void Destroyed()
    {
        // Takes back the subscription from Init, or the travel menu would go on calling a screen
        // that is gone. The menu itself may have been destroyed first.
        if (fast_travel_ui.Exists()) fast_travel_ui.on_travel -= OnTravel;
    }

    public void Frame(float dt) => SyncAdButtons();

    private void SyncAdButtons()
    {
        skip_ad_button.Interactable = VostleUtil.GetProfile().data.gems >= skip_price;
        // Without an ad system the comparison is null == true, which is false, so the button is
        // simply disabled.
        watch_ad_button.Interactable = VostleUtil.GetAdBoostSystem()?.IsAdAvailable(placement) == true;
    }

    private void Watch()
    {
        if (!watch_ad_button.IsInteractable)
        {
            LockTracker.Tell("No show now", watch_ad_button);
            return;
        }
        // Only a show watched to its end doubles the gold. Leave is handed over as a callback of
        // its own.
        VostleUtil.GetAdBoostSystem()!.ShowAd(placement, was_watched =>
        {
            if (was_watched) DoubleReward(false);
        }, Leave);
    }

    private void Skip()
    {
        var profile = VostleUtil.GetProfile();
        // Checked before the gems are taken: DoubleReward would ignore a second call, but the
        // price would already be gone. Exactly 30 gems are enough at a price of 30.
        if (is_doubled || profile.data.gems < skip_price) return;
        profile.AddGems(-skip_price, SourcesAndSinks.OFFLINE_DOUBLER);
        DoubleReward(true);
        Leave();
    }

    /// <summary>Adds the gold again, once, whatever is pressed until the screen has gone.</summary>
    private void DoubleReward(bool is_skip)
    {
        if (is_doubled) return;
        is_doubled = true;
        VostleUtil.GetProfile().AddGold(away_gold, is_skip ? SourcesAndSinks.OFFLINE_DOUBLER_SKIP : SourcesAndSinks.OFFLINE_DOUBLER_AD);
    }

    private void OnTravel(string destination) => Leave();

    /// <summary>
    /// Several routes lead here, and a callback can come late, so a screen that no longer exists
    /// must not pull the player out of another one.
    /// </summary>
    private void Leave()
    {
        if (this.Exists()) work_area.GoToPartyScene();
    }
}
