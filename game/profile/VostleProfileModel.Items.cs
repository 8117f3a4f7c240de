/*
 * Adds and uses up items, and keeps the formations the player owns together with their mastery.
 * Items are limited by max_num_items, formations by kind instead. Each successful change touches
 * the data, queues a save, raises an event for listeners and, for items and mastery, reports to
 * analytics.
 */
using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>False when the bag is full.</summary>
    public bool AddItemToInventory(ItemInstance item, ItemSourcesAndSinks reason)
    {
        if (data.item_inventory.Count >= max_num_items) return false;
        data.item_inventory.Add(item);
        on_add_item_to_inventory.Raise(item.item_type);
        SaveLocal();
        VostleAnalytics.AddItemToInventory(item.item_type, reason);
        return true;
    }

    /// <summary>An item was used up.</summary>
    public void DepleteItem(ItemInstance item)
    {
        data.item_inventory.Remove(item);
        data.num_items_used++;
        SaveLocal();
        VostleAnalytics.UseItem(item);
        on_remove_item_from_inventory.Raise(item.item_type);
    }

    /// <summary>False when one of its kind is owned.</summary>
    public bool AddFormationToInventory(FormationInstance formation)
    {
        // Compares the definition, not the id of the instance: a second copy with a new id is
        // still refused.
        if (data.formations.Exists(owned => owned.formation_def_id == formation.formation_def_id)) return false;
        data.formations.Add(formation);
        SaveLocal();
        on_add_formation_to_inventory.Raise(formation);
        return true;
    }

    public void FinishFormationMastery(long formation_id)
    {
        if (data.formations.Find(owned => owned.id == formation_id) is not { } formation) return;
        formation.mastery_complete = true;
        on_finish_formation_mastery.Raise(formation);
        SaveLocal();
        // Mastery is already recorded here; a formation without a definition only goes unreported,
        // because the report needs its numbers.
        if (FormationDefStore.Get(formation.formation_def_id) is { } def)
            VostleAnalytics.MasterFormation(formation_id, def.droprate, def.mastery_time_required);
    }
}
