using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>A new monster that belongs to nobody yet. Its id is spent even if nobody keeps it.</summary>
    public CharacterInstance CreateCharacter(CharacterDef def, bool is_clean, long level, RandomSource? rng) =>
        new(++data.last_created_character_id, def, is_clean, level, rng);

    public CharacterInstance CreateCharacter(CharacterSpecializationDef sp11n_def, long level) =>
        new(++data.last_created_character_id, sp11n_def, level);

    /// <summary>False when the bag is full.</summary>
    public bool AddCharacterToInventory(CharacterInstance character, CharacterSourcesAndSinks reason, bool ignore_limit)
    {
        if (!ignore_limit && IsBagFull()) return false;
        if (character.capture_time <= 0) character.capture_time = NowSecs;
        if (reason is CharacterSourcesAndSinks.DROP or CharacterSourcesAndSinks.REROLL) data.num_characters_captured++;
        data.character_inventory.Add(character);
        SaveLocal();
        on_add_character_to_inventory.Raise(character, reason);
        VostleAnalytics.AddCharacterToInventory(character, reason);
        if (reason == CharacterSourcesAndSinks.OFFLINE_PROGRESS) TryAutoSell(character);
        return true;
    }

    /// <summary>
    /// Has a new monster wait for its card, on which the player keeps or rerolls it. The auto-scrapper may take a drop before.
    /// False when the bag is full.
    /// </summary>
    public bool AddCharacterToRerollInventory(CharacterInstance character, CharacterSourcesAndSinks reason, bool ignore_limit)
    {
        if (reason == CharacterSourcesAndSinks.DROP && TryAutoSell(character))
        {
            data.num_characters_captured++;
            return true;
        }
        if (!ignore_limit && IsBagFull()) return false;
        data.reroll_inventory.Add(character);
        SaveLocal();
        on_add_character_to_reroll_inventory.Raise(character, reason);
        return true;
    }

    /// <summary>Puts the monsters whose card was open when the game was saved into the bag: nobody will ask about them any more.</summary>
    public void KeepStaleRerolls()
    {
        var waiting = data.reroll_inventory;
        if (waiting.Count == 0) return;
        foreach (var monster in waiting.ToArray()) AddCharacterToInventory(monster, CharacterSourcesAndSinks.DROP, ignore_limit: true);
        waiting.Clear();
        SaveLocal();
    }

    /// <summary>In the bag or the vault.</summary>
    public CharacterInstance? GetCharacterInstance(long id) => GetCharacterInBag(id) ?? Find(data.character_vault, id);

    private CharacterInstance? GetCharacterInBag(long id) => Find(data.character_inventory, id);

    /// <summary>The secret lab asks in every frame, so it must leave no garbage.</summary>
    private static CharacterInstance? Find(List<CharacterInstance> characters, long id)
    {
        foreach (var character in characters)
            if (character.id == id) return character;
        return null;
    }

    /// <summary>Takes a monster out of the bag and out of every party: a party can't be built with a member that is gone.</summary>
    public void RemoveCharacterInstance(long id)
    {
        if (GetCharacterInBag(id) is { } character)
        {
            data.character_inventory.Remove(character);
            foreach (var party in data.parties)
                if (party.members.Contains(id)) party.RemoveMember(id);
        }
        SaveLocal();
    }

    /// <summary>Whether it may be consumed: not locked, not being fused, in no party.</summary>
    public bool CanSpare(CharacterInstance character) =>
        !character.is_locked && character.id != data.fusion_target_id && !IsInAnyParty(character.id);
}
