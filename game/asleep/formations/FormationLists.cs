/*
 * Chooses and orders the formations for the list on the screen. Filter tests lazily while its
 * result is read; Sort reads it into a new list, so the profile's own order stays as it is.
 */
namespace Vostle;

/// <summary>Which formations are listed, and in which order.</summary>
public static class FormationLists
{
    /// <summary>Those for which every flag holds.</summary>
    public static IEnumerable<FormationInstance> Filter(this IEnumerable<FormationInstance> formations, FormationFilter filter)
    {
        // One entry for each owned monster, in ascending order and with duplicates, the same form
        // that FormationSystem hands to Test.
        List<long> bag = [.. VostleUtil.GetProfile().data.character_inventory.Select(static monster => monster.def_id).Order()];
        // A flag that isn't set lets everything through. ACTIVE with MASTERED therefore keeps only
        // formations that are both.
        return formations.Where(formation =>
            (!filter.HasFlag(FormationFilter.ACTIVE) || formation.IsActive())
            && (!filter.HasFlag(FormationFilter.INACTIVE) || !formation.IsActive())
            && (!filter.HasFlag(FormationFilter.MASTERED) || formation.mastery_complete)
            && (!filter.HasFlag(FormationFilter.POSSIBLE) || !formation.IsActive() && formation.Test(bag)));
    }

    /// <summary>
    /// Equal keys keep their incoming order, since OrderByDescending is stable.
    /// </summary>
    public static List<FormationInstance> Sort(this IEnumerable<FormationInstance> formations, FormationSort sort) => sort switch
    {
        FormationSort.RECENT => [.. formations.OrderByDescending(static formation => formation.discovery_time)],
        FormationSort.NUMBER => [.. formations.OrderByDescending(static formation => formation.formation_def_id)],
        FormationSort.MASTERY => [.. formations.OrderByDescending(static formation => formation.GetMasteryProgress())],
        _ => [.. formations],
    };
}
