/*
 * Collects the texts that float above a body and the histories behind its damage and healing
 * rates. A text starts as data in queued_damage_views, while the views themselves have their own
 * list. Both rates go through GetHistoryPS and differ only in the history they pass.
 */
namespace Vostle;

/// <summary>The numbers that float above it, and what it dealt and healed of late.</summary>
public partial class WorldCharacter
{
    public readonly List<DamageHistoryEntry> damage_history = [];
    public readonly List<DamageHistoryEntry> heal_history = [];
    public readonly List<DamageViewData> queued_damage_views = [];
    public readonly List<DamageView> damage_views = [];

    /// <summary>
    /// Only queues the data and shows nothing yet. The Damage record is stored by reference, so a
    /// change made to it later would reach the text too.
    /// </summary>
    public void QueueText(Damage damage, bool did_avoid, bool is_critical, bool is_heal, bool is_dispell, bool is_cure, WorldCharacter? from_who) =>
        queued_damage_views.Add(new(damage, did_avoid, is_critical, is_heal, is_dispell, is_cure, from_who));

    public static List<DamageViewData> MergeDamageViews(List<DamageViewData> views) => views;

    public void SpawnText(DamageViewData data) { }

    public void TickDamageHistory() { }

    public float GetDPS() => GetHistoryPS(damage_history);

    public float GetHPS() => GetHistoryPS(heal_history);

    public float GetHistoryPS(List<DamageHistoryEntry> history) => 0;
}
