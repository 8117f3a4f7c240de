/*
 * Turns monsters into gold, by hand or automatically. TryAutoSell asks CheckAutoSellCriteria first
 * and then takes the same SellCharacter path as a sale by hand, so both pay, count and report
 * alike. The criteria can spare what the next tribute needs, which is reckoned from the tributes
 * claimed and the other monsters in the inventory.
 */
using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    public void SellCharacter(long id) => SellCharacter(GetCharacterInBag(id));

    /// <summary>Not out of the vault.</summary>
    public void SellCharacter(CharacterInstance? character)
    {
        if (character is null || data.character_vault.Contains(character)) return;
        AddGold(character.GetSellPrice(), SourcesAndSinks.SELL);
        data.num_characters_sold++;
        RemoveCharacterInstance(character.id);
        on_sell_character.Raise(character);
        VostleAnalytics.SellCharacter(character);
    }

    /// <summary>
    /// Rarity must lie strictly below auto_sell_min_rarity: a monster exactly at it is kept.
    /// </summary>
    public bool TryAutoSell(CharacterInstance character)
    {
        if (!data.auto_sell_enabled || !CheckAutoSellCriteria(character)) return false;
        SellCharacter(character);
        on_auto_sell_character.Raise(character);
        return true;
    }

    /// <summary>Whether the auto-scrapper may take the monster: neither its rarity nor a trait nor the next tribute spares it.</summary>
    public bool CheckAutoSellCriteria(CharacterInstance character) =>
        character.def.rarity < data.auto_sell_min_rarity
        && !(data.avoid_selling_needed_for_tributes && IsNeededForNextTribute(character))
        && !data.auto_sell_trait_whitelist.Exists(pref => HasWantedTrait(character, pref));

    /// <summary>
    /// A trait at level 0 matches ANY, but not LEARNABLE.
    /// </summary>
    private static bool HasWantedTrait(CharacterInstance character, AutoSellPref pref) =>
        character.GetTraitsAndAbility().Exists(trait => trait.trait_id == pref.trait_id
            && (pref.type == AutoSellType.ANY || pref.type == AutoSellType.LEARNABLE && trait.level >= 1));

    private bool IsNeededForNextTribute(CharacterInstance character)
    {
        // A tribute under way is skipped: with 3 as the last claimed, next is 5 while one runs,
        // otherwise 4.
        int next = data.last_tribute_claimed + (data.tribute_start_time >= 0 ? 2 : 1);
        if (next >= TributeRules.GetNumTributesUnlocked(GetBuildingLevel(BuildingID.ALTAR)) || TributeDefStore.Get(next) is not { } tribute) return false;
        var others = data.character_inventory.Where(other => other.id != character.id);
        // Spares in a party don't count. If two are wanted and one other is free, 2 > 1 keeps this
        // one; with two free, it may go.
        return character.IsDummy()
            ? HelpsAsDummy(character, tribute, others)
            : tribute.characters.Count(member => member.personality == character.def.personality)
                > others.Count(other => other.def_id == character.def_id && !IsInAnyParty(other.id));
    }

    /// <summary>
    /// The other dummies are applied first; this one is needed if its rarity reaches that of any
    /// member ApplySelected then returns.
    /// </summary>
    private bool HelpsAsDummy(CharacterInstance dummy, TributeDef tribute, IEnumerable<CharacterInstance> others) =>
        TributeRules.ApplySelected(this, tribute, others.Where(static other => other.IsDummy()))
            .Exists(member => CharacterDefStore.Get(member.personality).rarity <= dummy.def.rarity);
}
