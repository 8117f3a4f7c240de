using Engine;

namespace Vostle;

/// <summary>Shows a card for every new monster, one after the other.</summary>
public sealed class DropMessages : Component, IFrame
{
    public Template rerollable_drop_fab;
    /// <summary>Only monsters from these get a card here.</summary>
    public List<CharacterSourcesAndSinks> whitelisted_sources = [];
    public RerollableDropItem? active_items;
    public readonly Queue<(CharacterInstance character, CharacterSourcesAndSinks reason)> queued_items = [];
    public bool is_paused;
    public bool is_stopped;

    public void Frame(float dt) { }

    public void AddRerollableDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason) { }

    public void QueueRerollableDropMessage(CharacterInstance character, CharacterSourcesAndSinks reason) => queued_items.Enqueue((character, reason));

    public void RemoveDropMessage(RerollableDropItem item) { }

    public bool IsDropping() => active_items.Exists() || queued_items.Count > 0;

    /// <summary>New monsters wait for their card.</summary>
    public void SetPause(bool value) => is_paused = value;

    public void TogglePause() => SetPause(!is_paused);

    /// <summary>New monsters get no card.</summary>
    public void SetStopped(bool value) => is_stopped = value;
}
