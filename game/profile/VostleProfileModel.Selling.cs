using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    public void SellCharacter(long id) => SellCharacter(GetCharacterInBag(id));

    /// <summary>The vault keeps its monsters.</summary>
    public void SellCharacter(CharacterInstance? character)
    {
        if (character is null || data.character_vault.Contains(character)) return;
        AddGold(character.GetSellPrice(), SourcesAndSinks.SELL);
        data.num_characters_sold++;
        RemoveCharacterInstance(character.id);
        on_sell_character.Raise(character);
        VostleAnalytics.SellCharacter(character);
    }

    public bool TryAutoSell(CharacterInstance character)
    {
        if (!WouldAutoSell(character)) return false;
        SellCharacter(character);
        on_auto_sell_character.Raise(character);
        return true;
    }

    public bool WouldAutoSell(CharacterInstance character) => data.auto_sell_enabled && CheckAutoSellCriteria(character);

    /// <summary>True: nothing spares the monster.</summary>
    public bool CheckAutoSellCriteria(CharacterInstance character) =>
        character.def.rarity < data.auto_sell_min_rarity
        && !(data.avoid_selling_needed_for_tributes && IsNeededForNextTribute(character))
        && !data.auto_sell_trait_whitelist.Exists(pref => HasWantedTrait(character, pref));

    private static bool HasWantedTrait(CharacterInstance character, AutoSellPref pref) =>
        character.GetTraitsAndAbility().Exists(trait => trait.trait_id == pref.trait_id
            && (pref.type == AutoSellType.ANY || pref.type == AutoSellType.LEARNABLE && trait.level >= 1));

    /// <summary>Who is given away now will be missed at the altar.</summary>
    public bool IsNeededForNextTribute(CharacterInstance character)
    {
        if (FindNextTribute(GetBuildingLevel(BuildingID.ALTAR)) is not { } tribute) return false;
        var others = data.character_inventory.Where(other => other.id != character.id);
        if (character.IsDummy()) return HelpsAsDummy(character, tribute, others);

        int wanted = CountWanted(tribute, character.def);
        return wanted > 0 && wanted > others.Count(other => other.def_id == character.def_id && !IsInAnyParty(other.id));
    }

    /// <summary>Null while the altar takes no more.</summary>
    private TributeDef? FindNextTribute(int altar_level)
    {
        int next = data.last_tribute_claimed + (data.tribute_start_time >= 0 ? 2 : 1);
        return next < TributeRules.GetNumTributesUnlocked(altar_level) ? TributeDefStore.Get(next) : null;
    }

    private static int CountWanted(TributeDef tribute, CharacterDef kind)
    {
        int count = 0;
        for (int i = 0; i < tribute.characters.Count; i++)
            if (tribute.characters[i].personality == kind.personality) count++;
        return count;
    }

    private bool HelpsAsDummy(CharacterInstance dummy, TributeDef tribute, IEnumerable<CharacterInstance> others) =>
        TributeRules.ApplySelected(this, tribute, others.Where(static other => other.IsDummy()))
            .Exists(member => CharacterDefStore.Get(member.personality).rarity <= dummy.def.rarity);
}
