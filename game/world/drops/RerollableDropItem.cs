using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The card of a new monster: keep it, or roll again for a rarer one. It lives by the real clock, since the game is paused.</summary>
public sealed partial class RerollableDropItem : Component, IFrame
{
    /// <summary>Pixels that the pointer has to move to open the gate before its time.</summary>
    private const float moved_away = 30;

    public QVButton keep_button;
    public QVButton reroll_button;
    public ProgressBar meter;

    public DropMessages drop_messages;
    public CharacterSourcesAndSinks og_source;
    public bool has_paid_out;
    public bool is_paused;
    public bool is_closing;

    /// <summary>Seconds until the monster is kept by itself.</summary>
    public float ttl = 5;
    public float og_ttl = 5;
    public float time_scale = 1;

    /// <summary>Seconds for which no button acts, unless the pointer moves away: a tap may still be meant for the game.</summary>
    public float activation_ttl;
    public Vector2 activation_start_pos;

    public void Init(CharacterInstance character, DropMessages drop_messages, CharacterSourcesAndSinks og_source)
    {
        this.drop_messages = drop_messages;
        this.og_source = og_source;
        keep_button.OnClick += Keep;
        reroll_button.OnClick += Reroll;
        if (activation_ttl > 0) keep_button.Interactable = false;
        Sync(character, character.def.rarity < CharacterRarity.LEGENDARY ? RerollStatus.NONE : RerollStatus.ROLL_DISALLOWED);
        if (IsWrapped(character.def.rarity)) Wrap();
        else Present(character.def.rarity);
    }

    public void Frame(float dt)
    {
        if (is_paused || is_closing || capsule.Owner.Active || !TryActivate()) return;
        if (synced_status == RerollStatus.NONE) SyncOffer();
        CountDown();
        StepReroll();
    }

    private bool TryActivate()
    {
        if (activation_ttl <= 0) return true;
        activation_ttl -= Clock.RealDt;
        // A finger that has just come down elsewhere hasn't moved there: it meant what the card covers now.
        if (activation_ttl > 0 && (Input.Touches.Count > 0 || Vector2.Distance(Input.Pointer, activation_start_pos) <= moved_away)) return false;
        activation_ttl = 0;
        return keep_button.Interactable = true;
    }

    private void CountDown()
    {
        if (synced_status is not (RerollStatus.NONE or RerollStatus.ROLL_DISALLOWED) || ttl <= 0) return;
        if (!has_expressed_reroll_intent) ttl -= Clock.RealDt * time_scale;
        meter.SetProgress(MathF.Max(0, ttl / og_ttl));
        if (ttl <= 0) PayoutAndClose();
    }

    private void Keep()
    {
        if (!has_paid_out && !is_paused) PayoutAndClose();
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
        var profile = VostleUtil.GetProfile();
        // A monster that waits no longer is in the bag already.
        if (profile.data.reroll_inventory.Remove(synced_character)) profile.AddCharacterToInventory(synced_character, og_source, true);
    }

    public void Pause(bool val) => is_paused = val;

    /// <summary>Speed of the countdown; 0 stops it.</summary>
    public void SetTimeScale(float time_scale) => this.time_scale = time_scale;
}
