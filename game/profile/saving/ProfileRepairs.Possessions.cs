namespace Vostle;

internal static partial class ProfileRepairs
{
    private const int max_trait_level = 20;

    /// <summary>The highest level a monster may have. Gold pays for any level, but close to the largest long its number would wrap.</summary>
    private const long max_level = long.MaxValue / 2;

    /// <summary>The highest number a monster may have. Close to the largest int, new ones would soon run out.</summary>
    private const int last_monster_id = int.MaxValue / 2;

    private static void MendMonsters(VostleProfileData data)
    {
        Mend(data.character_inventory);
        Mend(data.character_vault);
        Mend(data.reroll_inventory);
        Mend(data.alchemist_state.rarifier_inputs);
        Mend(ref data.alchemist_state.rarifier_output);
        Mend(ref data.fusion_fodder);
    }

    /// <summary>Gives each monster a number of its own: whoever sells one of two with the same number might lose the other.</summary>
    private static void NumberMonsters(VostleProfileData data)
    {
        List<CharacterInstance> owned = [.. data.character_inventory, .. data.character_vault, .. data.reroll_inventory];
        if (data.fusion_fodder is { } fodder) owned.Add(fodder);
        var known = new HashSet<long>();
        var unnumbered = owned.FindAll(character => character.id is < 1 or > last_monster_id || !known.Add(character.id));
        int last_id = (int)known.DefaultIfEmpty().Max();
        if (data.last_created_character_id < last_id || data.last_created_character_id > last_monster_id) data.last_created_character_id = last_id;
        foreach (var character in unnumbered) character.id = ++data.last_created_character_id;
    }

    /// <summary>Leaves out what can't be mended, and tells how many.</summary>
    private static int Mend(List<CharacterInstance>? characters) => characters?.RemoveAll(character => !Mend(character)) ?? 0;

    private static int Mend(ref CharacterInstance? character)
    {
        if (character is null || Mend(character)) return 0;
        character = null;
        return 1;
    }

    /// <summary>Brings a monster's values back into their range. False for a kind that doesn't exist.</summary>
    private static bool Mend(CharacterInstance character)
    {
        if (!CharacterDefStore.Has(character.def_id)) return false;
        character.level = Math.Clamp(character.level, 1, max_level);
        character.fusion_level = Math.Clamp(character.fusion_level, 0, CharacterInstance.max_fusion_level);
        // It could neither be revived nor ever strike. Dummies needn't.
        if (character.max_hp < 1 && !character.IsDummy()) character.SetLevel(character.level);
        if (character.atk_spd <= 0 && !character.IsDummy()) character.atk_spd = character.def.atk_spd;
        character.hp = Math.Min(character.hp, character.max_hp);
        character.traits.RemoveAll(trait => !TraitDefStore.GetAll().ContainsKey(trait.trait_id));
        foreach (var trait in character.traits) trait.level = Math.Clamp(trait.level, 1, max_trait_level);
        return true;
    }

    [Repair]
    private static void MendPossessions(VostleProfileData data)
    {
        // Who is in debt could not earn anything.
        (data.gold, data.gems, data.tickets) = (Math.Max(0, data.gold), Math.Max(0, data.gems), Math.Max(0, data.tickets));
        (data.num_tower_keys, data.num_aether_keys) = (Math.Max(0, data.num_tower_keys), Math.Max(0, data.num_aether_keys));
        int last_expander_level = Enumerable.Range(0, 100).First(InventoryExpanderHelpers.IsMaxLevel);
        data.inventory_expander_level = Math.Clamp(data.inventory_expander_level, 0, last_expander_level);
        // It is no rarity to sell by, and the merchant's page would not open.
        if (data.auto_sell_min_rarity == CharacterRarity.NONE) data.auto_sell_min_rarity = CharacterRarity.RARE;
        data.character_reroll_accums.RemoveAll(accum => !Enum.IsDefined(accum.rarity));
        RerollAccum.Complete(data.character_reroll_accums);
        data.formations.RemoveAll(formation => FormationDefStore.Get(formation.formation_def_id) is null);
        data.item_inventory.RemoveAll(item => !ItemImplFactory.Has(item.item_type));
        data.forced_spawns.RemoveAll(spawn => !IsKnown(spawn));
    }

    private static bool IsKnown(ForcedSpawnDef spawn) => Enum.IsDefined(spawn.rarity)
        && (spawn.character_id == CharacterPersonality.NONE || CharacterDefStore.GetAll().ContainsKey(spawn.character_id));

    private static int Mend(ref ItemInstance? item)
    {
        if (item is null || ItemImplFactory.Has(item.item_type)) return 0;
        item = null;
        return 1;
    }
}
