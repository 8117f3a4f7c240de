using Engine;

namespace Vostle;

/// <summary>Shows a card for the first monsters, and later for all that are rare or useful, one after the other. The game stands still meanwhile.</summary>
public sealed class DropMessages : Component, IFrame
{
    public const string pause_tag = "drop_message";
    private const float fade_time = 0.25f, busy = 5, playing = 30, time_to_notice = 0.8f, time_to_grieve = 1.5f;

    private VostleProfileModel profile;
    /// <summary>The press that answered a card is no other business.</summary>
    private double answered_at = double.MinValue;

    public Template rerollable_drop_fab;
    /// <summary>Only monsters from these get a card here. No two hosts may share one, or the monster is paid twice.</summary>
    public List<CharacterSourcesAndSinks> whitelisted_sources = [];
    public RerollableDropItem? active_items;
    public readonly Queue<QueuedDropMessage> queued_items = [];
    public bool is_paused;
    public bool is_stopped;

    protected override void Created()
    {
        profile = VostleUtil.GetProfile();
        profile.on_add_character_to_reroll_inventory += Profile_OnAddCharacterToRerollInventory;
    }

    protected override void Destroyed() => profile.on_add_character_to_reroll_inventory -= Profile_OnAddCharacterToRerollInventory;

    public void Frame(float dt)
    {
        if (CanShow() && queued_items.TryPeek(out var next) && !MustWait(next.reason)) AddRerollableDropMessage(next.character, queued_items.Dequeue().reason);
    }

    /// <summary>What is bought comes at once, and a lesson may be waiting for the card.</summary>
    private bool MustWait(CharacterSourcesAndSinks reason) =>
        reason == CharacterSourcesAndSinks.DROP && (VostleUtil.GetDialogue()?.IsTelling == true || (IsPlayerPressing() || IsPlayerPlaying()) && Objects.Find<TutorialRunner>()?.IsAnyActive() != true);

    /// <summary>In a fight or on another page a card would come under the hand. It waits for the end of the one, or the return from the other.</summary>
    private static bool IsPlayerPlaying() =>
        Input.TimeSinceTouch < playing && (IsPlayerElsewhere || VostleUtil.GetPlayScene()?.GetPlayerParty()?.IsFighting == true);

    /// <summary>Whoever is pressing buttons below the world finishes that first.</summary>
    private bool IsPlayerPressing() =>
        Input.TimeSinceTouch < Math.Min(busy, Clock.RealNow - answered_at) && Input.LastTouch is { } last
        && VostleUtil.GetPlayScene()?.bottom_gui_container is { } below && Ui.Covers(below.Owner, last);

    public bool IsCardShown => active_items.Exists();

    private bool CanShow() => !is_paused && !is_stopped && active_items == null;

    private void Profile_OnAddCharacterToRerollInventory(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (!whitelisted_sources.Contains(reason)) return;
        if (reason == CharacterSourcesAndSinks.DROP && RerollableDropItem.IsEveryday(character) && (IsPlayerElsewhere || IsNothingToDecide(character))) TakeIn(character, reason);
        else Show(character, reason);
    }

    /// <summary>On another page than the one beside the fight.</summary>
    internal static bool IsPlayerElsewhere =>
        VostleUtil.GetPlayScene()?.work_area.Get<FabSceneManager>()?.current_scene.OrNone() is { } page && page.Get<PartyMembersList>() == null;

    /// <summary>No place in the team, no wish of the altar, no reroll that was earned, and nobody who has yet to learn where captures go.</summary>
    private bool IsNothingToDecide(CharacterInstance character) =>
        profile.GetRerollPrice(character.def.rarity) > 0 && !profile.IsMissedAtAltar(character.def, [])
        && profile.GetTutorialProgress("natural_drops") > 0 && !(VostleUtil.GetPlayScene()?.GetPlayerParty()?.instance.members.Count < PartyInstance.max_members);

    /// <summary>The fight goes on, and nothing comes over what is read or pressed.</summary>
    private void TakeIn(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        profile.data.reroll_inventory.Remove(character);
        profile.AddCharacterToInventory(character, reason, true);
    }

    /// <summary>At once, or after those that came before.</summary>
    public void Show(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (CanShow() && queued_items.Count == 0 && !MustWait(reason)) AddRerollableDropMessage(character, reason);
        else if (!is_stopped) QueueRerollableDropMessage(character, reason);
    }

    public void AddRerollableDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        var item = active_items = Templates.Make<RerollableDropItem>(rerollable_drop_fab, Owner);
        item.Init(character, this, reason);
        item.Get<Group>()!.Fade(1, fade_time).From(0).Real();
        Pauser.instance.Pause(true, pause_tag);
    }

    public void QueueRerollableDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason) => queued_items.Enqueue(new(character, reason));

    /// <summary>A card closes once: a second close would take the next card's pause away.</summary>
    public void RemoveDropMessage(RerollableDropItem item)
    {
        if (item.is_closing) return;
        item.is_closing = true;
        answered_at = Clock.RealNow;
        var group = item.Get<Group>()!;
        Tweens.Kill(group);
        group.Fade(0, fade_time).Real().OnComplete(() =>
        {
            if (active_items == item) active_items = null;
            Pauser.instance.Pause(false, pause_tag);
            if (!item.is_answered) LastTap.Take(item.Get<Rectangle>()!, Owner, item.has_rerolled ? time_to_grieve : time_to_notice);
            Destroy(item.Owner);
        });
    }

    public bool IsDropping() => IsCardShown || queued_items.Count > 0;

    /// <summary>New monsters wait for their card.</summary>
    public void SetPause(bool value) => is_paused = value;

    public void TogglePause() => SetPause(!is_paused);

    /// <summary>New monsters get no card.</summary>
    public void SetStopped(bool value) => is_stopped = value;
}

/// <summary>A new monster that waits for its card.</summary>
public readonly record struct QueuedDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason);
