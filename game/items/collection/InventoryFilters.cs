namespace Vostle;

/// <summary>Which monsters a list shows.</summary>
public static class InventoryFilters
{
    private static readonly InventoryFilterID[] chooseable_filters =
        [InventoryFilterID.UNEQUIPPED, InventoryFilterID.NONE, InventoryFilterID.EQUIPPED, InventoryFilterID.LOCKED, InventoryFilterID.UNLOCKED];

    public static bool Test(CharacterInstance character, IReadOnlyList<InventoryFilterParams> filters, IReadOnlyList<long> filtered_ids)
    {
        if (filters is [] or [{ filter_id: InventoryFilterID.NONE }]) return true;
        foreach (var filter in filters)
            if (!Passes(character, filter.filter_id, filter.param_0, filtered_ids)) return false;
        return !filtered_ids.Contains(character.id);
    }

    private static bool Passes(CharacterInstance character, InventoryFilterID filter, int param_0, IReadOnlyList<long> filtered_ids) => filter switch
    {
        InventoryFilterID.UNEQUIPPED => !VostleUtil.GetProfile().IsInAnyParty(character.id),
        InventoryFilterID.EQUIPPED => VostleUtil.GetProfile().IsInAnyParty(character.id),
        InventoryFilterID.COMMON => character.def.rarity == CharacterRarity.COMMON,
        InventoryFilterID.RARE => character.def.rarity == CharacterRarity.RARE,
        InventoryFilterID.EPIC => character.def.rarity == CharacterRarity.EPIC,
        InventoryFilterID.LEGENDARY => character.def.rarity == CharacterRarity.LEGENDARY,
        InventoryFilterID.MASTER => character.def.rarity == CharacterRarity.MASTER,
        InventoryFilterID.MIN_RARITY => (int)character.def.rarity >= param_0,
        InventoryFilterID.DEAD => character.hp <= 0 && !character.IsDummy(),
        InventoryFilterID.ENRICHING => CanEnrich(character, filtered_ids),
        InventoryFilterID.MIN_LEVEL => character.level >= param_0 || character.IsDummy(),
        InventoryFilterID.HAS_TRAIT => character.GetTraitsAndAbility().Exists(trait => (int)trait.trait_id == param_0),
        InventoryFilterID.UNLOCKED => !character.is_locked,
        InventoryFilterID.LOCKED => character.is_locked,
        InventoryFilterID.LOOKALIKE => (int)character.def.personality == param_0 || character.IsDummy(),
        InventoryFilterID.MAX_FUSION => character.fusion_level <= param_0,
        InventoryFilterID.EQUIPPABLE => !character.IsDummy(),
        InventoryFilterID.NOT_FUSING => character.id != VostleUtil.GetProfile().data.fusion_target_id,
        InventoryFilterID.FULFILLS_TRIBUTE => FulfillsTribute(character, TributeDefStore.Get(param_0)),
        _ => true,
    };

    /// <summary>Whether the monster can teach the learner a trait. The learner is the first of the monsters that aren't listed.</summary>
    private static bool CanEnrich(CharacterInstance character, IReadOnlyList<long> filtered_ids) =>
        filtered_ids.Count > 0 && VostleUtil.GetProfile().GetCharacterInstance(filtered_ids[0])?.GetTraitsLearnableFrom(character).Count > 0;

    private static bool FulfillsTribute(CharacterInstance character, TributeDef? tribute) => tribute != null && tribute.characters.Any(member =>
        member.personality == character.def.personality || character.IsDummy() && character.def.rarity >= CharacterDefStore.Get(member.personality).rarity);

    /// <summary>The filters after a press of the filter button, or none while it shows more or less than one. Hidden filters stay.</summary>
    public static List<InventoryFilterParams>? GetNext(IReadOnlyList<InventoryFilterParams> filters)
    {
        var visible = filters.Where(static filter => !filter.hidden).ToList();
        if (visible.Count != 1) return null;
        return [new(chooseable_filters.After(visible[0].filter_id)), .. filters.Where(static filter => filter.hidden)];
    }
}
