using Engine;

namespace Vostle;

/// <summary>The card of a new monster: keep it, or roll again for a rarer one. It lives by the real clock, since the game is paused.</summary>
public sealed partial class RerollableDropItem : Component, IFrame
{
    private const float time_to_be_seen = 0.6f, presence = 30, most_patience = 1, calm = 0.25f, at_leisure = 0.15f, too_late = 0.35f, familiar = 2;
    private const int first_captures = 15;

    private float time_shown;
    /// <summary>The countdown waits while a trait is read, but not for a mouse that was left there.</summary>
    private float reading_time = 20;
    private List<Tooltipped> tips;
    private bool is_attended;
    private double came_at;
    private bool is_known;
    /// <summary>0: it takes its time.</summary>
    private float haste;

    public QVButton keep_button;
    public QVButton reroll_button;
    public Label keep_text;
    public ProgressBar meter;

    public DropMessages drop_messages;
    public CharacterSourcesAndSinks og_source;
    public bool has_paid_out;
    public bool is_paused;
    public bool is_closing;
    /// <summary>It didn't close by itself.</summary>
    public bool is_answered;

    /// <summary>Until the monster is kept without being asked.</summary>
    public float ttl = 5;
    public float og_ttl = 5;
    public float time_scale = 1;

    /// <summary>A card that comes while somebody taps can be answered only after so long without a touch: the next tap was meant for something else. Who never stops tapping means it.</summary>
    public float activation_ttl;

    /// <summary>Out of the shop and into the bag, as what it was sold for: the card only presents it.</summary>
    private bool IsBought => og_source == CharacterSourcesAndSinks.IAP;

    public void Init(CharacterInstance character, DropMessages drop_messages, CharacterSourcesAndSinks og_source)
    {
        this.drop_messages = drop_messages;
        this.og_source = og_source;
        (is_attended, came_at, is_known) = (Input.TimeSinceTouch < presence, Clock.RealNow, og_source == CharacterSourcesAndSinks.DROP && IsKnown(character));
        tips = Owner.GetAllInChildren<Tooltipped>(activeOnly: false);
        keep_button.OnClick += Keep;
        success_flag.Get<Button>()!.OnClick += Keep;
        failure_flag.Get<Button>()!.OnClick += Keep;
        reroll_button.OnClick += Reroll;
        // Who has paid for it thinks about the offer, and nobody should miss the arrival of somebody rare.
        if (character.def.rarity >= CharacterRarity.EPIC || og_source is CharacterSourcesAndSinks.GACHA or CharacterSourcesAndSinks.AETHER_PACK) time_scale = calm;
        else if (og_source == CharacterSourcesAndSinks.DROP) haste = GetHaste(character);
        if (og_source == CharacterSourcesAndSinks.DROP ? is_attended : Input.TimeSinceTouch < time_to_be_seen) activation_ttl = time_to_be_seen;
        if (activation_ttl > 0) keep_button.Interactable = false;
        // Whoever presses something at this moment can't have meant the card.
        if (is_attended && og_source == CharacterSourcesAndSinks.DROP) Tweens.Later(too_late, Get<Group>()!.BlockTouches().Dispose).Real().Bind(Owner);
        Sync(character, character.def.rarity < CharacterRarity.LEGENDARY && !IsBought ? RerollStatus.NONE : RerollStatus.ROLL_DISALLOWED);
        if (IsWrapped(character.def.rarity)) Wrap();
        else Present(character.def.rarity);
    }

    public void Frame(float dt)
    {
        // Behind the open shop nobody sees it.
        if (is_paused || is_closing || capsule.Owner.Active || Ui.ViewOf(Owner) == null || !TryActivate()) return;
        if (synced_status == RerollStatus.NONE) SyncOffer();
        if (IsRead()) reading_time -= Clock.RealDt;
        CountDown();
        StepReroll();
    }

    private bool TryActivate()
    {
        if (activation_ttl <= 0) return true;
        time_shown += Clock.RealDt;
        activation_ttl = Input.Touches.Count > 0 && time_shown < most_patience ? time_to_be_seen : activation_ttl - Clock.RealDt;
        if (activation_ttl > 0) return false;
        return keep_button.Interactable = true;
    }

    private void CountDown()
    {
        if (synced_status is not (RerollStatus.NONE or RerollStatus.ROLL_DISALLOWED) || ttl <= 0) return;
        // Whoever moves the mouse is reading.
        is_attended |= Input.TimeIdle < Clock.RealNow - came_at;
        if (!IsRead() && !has_expressed_reroll_intent) ttl -= Clock.RealDt * Pace;
        meter.SetProgress(MathF.Max(0, ttl / og_ttl));
        if (is_attended && haste <= 0 && Pace > 0 && ttl > 0) keep_text.Write($"Keep (by itself in {MathF.Ceiling(ttl / Pace)} s)");
        if (ttl <= 0) PayoutAndClose();
    }

    /// <summary>Whoever is there has time to look, though less at what he has seen before or can't change; nobody's team waits long.</summary>
    private float Pace => haste > 0 ? haste * time_scale : (is_attended ? MathF.Min(at_leisure, time_scale) : time_scale) * (is_known || synced_status != RerollStatus.ROLL_SUCCESS && !CanBeRerolled ? familiar : 1);

    /// <summary>What drops every minute holds nobody up.</summary>
    private static float GetHaste(CharacterInstance character) => IsEveryday(character) ? 2 : IsKnown(character) ? 1 : 0;

    public static bool IsEveryday(CharacterInstance character) =>
        character.def.rarity == CharacterRarity.COMMON && (IsKnown(character) || VostleUtil.GetProfile().data.num_characters_captured > first_captures);

    public static bool IsKnown(CharacterInstance character) => VostleUtil.GetProfile().HasKnown(character.def);

    private bool IsRead()
    {
        if (reading_time <= 0) return false;
        foreach (var tip in tips)
            if (tip.IsShown) return true;
        return false;
    }

    /// <summary>After a reroll it only closes.</summary>
    private void Keep()
    {
        if (is_paused || has_paid_out && !has_rerolled) return;
        is_answered = true;
        PayoutAndClose();
    }

    private void PayoutAndClose()
    {
        Payout();
        drop_messages.RemoveDropMessage(this);
    }

    /// <summary>The monster goes into the bag, however full that is.</summary>
    public void Payout()
    {
        if (has_paid_out) return;
        has_paid_out = true;
        if (IsBought) return;
        var profile = VostleUtil.GetProfile();
        profile.data.reroll_inventory.Remove(synced_character);
        profile.AddCharacterToInventory(synced_character, og_source, true);
    }

    public void Pause(bool val) => is_paused = val;

    /// <summary>Of the countdown; 0 stops it.</summary>
    public void SetTimeScale(float time_scale) => (this.time_scale, haste) = (time_scale, 0);
}
