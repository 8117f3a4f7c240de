/*
 * Runs the one-time effects once a building has its new level. Handle_On_Level_Building adds the
 * implementation of a new building, passes the level to the handler for its id, and last announces
 * the unlocking. The handlers change the profile, act on implementations or speak to the player;
 * levels they don't list do nothing here.
 */
using Engine;

namespace Vostle;

/// <summary>What a building's new level does once. Everything else reads the level whenever it needs it.</summary>
public partial class BuildingHost
{
    /// <summary>In seconds.</summary>
    private const float speech_time = 7;

    private void Handle_On_Level_Building(BuildingInstance building)
    {
        // Comes before the handlers, because those of the apothecary and the alchemist ask GetImpl
        // for the implementation.
        if (building.level == 1) AddImpl(building);
        switch (building.id)
        {
            case BuildingID.BARRACKS:
                OnLevelBarracks(building.level);
                break;
            case BuildingID.MERCHANT:
                OnLevelMerchant(building.level);
                break;
            case BuildingID.APOTHECARY:
                // ApothecaryLevels counts from 0, so level 1 passes the value 0 and level 5 the
                // value 4.
                OnLevelApothecary((ApothecaryLevels)(building.level - 1));
                break;
            case BuildingID.ALCHEMIST:
                OnLevelAlchemist(building.level);
                break;
        }
        // Raised last, so listeners find the implementation added and the effects of level 1 done.
        if (building.level == 1) on_unlock_building.Raise(building.id);
    }

    private void OnLevelBarracks(int level)
    {
        switch (level)
        {
            // These are levels reached, while GetLevelPrice takes the level left: this one is
            // priced there as (BARRACKS, 2).
            case 3:
                profile!.data.forced_spawns.Add(new() { rarity = CharacterRarity.LEGENDARY });
                break;
            case 6:
                // The party is filled before the message that says so.
                FillSecondParty();
                Say("A second team of monsters is now available from the \"2\" tab above your team overview. "
                    + "It has been automatically filled with monsters from your inventory.");
                break;
            case 7:
                profile!.data.forced_spawns.Add(new() { rarity = CharacterRarity.MASTER });
                break;
        }
    }

    /// <summary>The second party gets the highest monsters that are in no other one; warriors walk in front.</summary>
    private void FillSecondParty()
    {
        // False sorts before true, so free monsters come first, the highest level leading, and
        // monsters from other parties only fill places left over. With four places, free ones of
        // level 3 and 9 and used ones of 12 and 20 give 9, 3, 20, 12. The last sort moves warriors
        // to the end, so they are added last, and otherwise keeps this order.
        var members = profile!.data.character_inventory.Where(static monster => !monster.IsDummy())
            .OrderBy(monster => profile.IsInAnyParty(monster.id)).ThenByDescending(static monster => monster.level).Take(PartyInstance.max_members)
            .OrderBy(static monster => monster.def.@class == CharacterClass.WARRIOR).ToList();
        foreach (var member in members) profile.AddCharacterToParty(PartyID.PARTY_1, 0, member.id);
    }

    /// <summary>
    /// Levels 4 and 5 only tell the player what is new.
    /// </summary>
    private void OnLevelMerchant(int level)
    {
        switch (level)
        {
            case 1:
                StartNBP();
                break;
            case 4:
                Say("Your Merchant can now scrap monsters for more gold than you invest to level them up. "
                    + "Try leveling up and scrapping monsters to earn gold.");
                break;
            case 5:
                Say("Use the Auto-Scrapper to save time by scrapping unwanted monsters before they hit your inventory.");
                break;
        }
    }

    /// <summary>A level that changes what is brewed finishes the batches under way, so that the next ones are of the new kind.</summary>
    private void OnLevelApothecary(ApothecaryLevels added)
    {
        // Levels that raise potion effects leave the running batches alone.
        if (added is ApothecaryLevels.INCREASE_POTION_EFFECTS_0 or ApothecaryLevels.INCREASE_POTION_EFFECTS_1) return;
        var apothecary = GetImpl<ApothecaryImpl>(BuildingID.APOTHECARY);
        // Without an implementation there are no batches to finish, and both calls are skipped.
        apothecary?.FinishProduction();
        apothecary?.FinishScrollProduction();
    }

    /// <summary>
    /// Levels 1, 2 and 5 are announced, while 8 resets the cooldowns without a word.
    /// </summary>
    private void OnLevelAlchemist(int level)
    {
        switch (level)
        {
            case 1:
                Say("Use the Transformer to exchange potions and scrolls for random replacements.");
                break;
            case 2:
                Say("Use the Condenser to combine two of the same potion into a larger one, "
                    + "or two different potions into one with multiple effects.");
                break;
            case 5:
                Say("Use the Rarifier to combine a group of monsters of the same rarity into a random monster of a higher rarity.");
                break;
            case 8:
                GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST)?.ResetCooldowns();
                break;
        }
    }

    /// <summary>
    /// Gives the messages of all handlers the same seven seconds.
    /// </summary>
    private void Say(string message) => dialogue.Say(message, speech_time);
}
