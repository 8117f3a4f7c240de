/*
 * Puts a fixed set of monsters, two parties, a building, map progress and money into the player's
 * profile, then starts the game on it. OpenGame walks the sample table from top to bottom, so in a
 * bag that was empty a row's place in the table is also its place in the bag. BenchPage.OpenGame
 * comes last, so that the play scene loads with all this in place.
 */
namespace Vostle;

/// <summary>The bag of somebody who has played for some weeks, for looking at screens.</summary>
internal static class BenchMonsters
{
    private static readonly (CharacterPersonality kind, long level, int fusion, TraitID[] traits)[] samples =
    [
        (CharacterPersonality.WARRIOR,           31,  0, [TraitID.TAUNT]),
        (CharacterPersonality.MAGE,              28,  0, []),
        (CharacterPersonality.OCTOPUS,           49,  0, [TraitID.HEALING_AURA, TraitID.SNEAKY]),
        (CharacterPersonality.RED_WYVERN,        64,  1, [TraitID.HEALER, TraitID.SNEAKY, TraitID.BURN, TraitID.STAFF_BASH]),
        (CharacterPersonality.ANCIENT_ASTRONAUT, 160, 4,
            [TraitID.FOCUS, TraitID.SNEAKY, TraitID.VENOMOUS, TraitID.TAUNT, TraitID.STEELY, TraitID.HEALER, TraitID.GREEDY, TraitID.MUD_SHIELD]),
        (CharacterPersonality.TOAD,              12,  0, [TraitID.SLIME]),
        (CharacterPersonality.RAT,               3,   0, []),
        (CharacterPersonality.ANGEL,             1,   0, [TraitID.SNEAKY]),
        (CharacterPersonality.GRIFFIN,           41,  0, [TraitID.DEFLECT, TraitID.HEAVY_HITTER]),
        (CharacterPersonality.LESSER_DUMMY_EPIC, 1,   0, []),
        (CharacterPersonality.GREATER_DUMMY_RARE, 1,  0, []),
    ];

    /// <summary>Opens the game with the first five in the first party and two in the second.</summary>
    public static void OpenGame(Action? then = null)
    {
        var profile = VostleUtil.GetProfile();
        // GetParty is asked for parties 0 and 1 below. A profile that already has parties isn't
        // reset, and the samples come on top of what it holds.
        if (profile.data.parties.Count == 0) profile.Reset();
        foreach (var (kind, level, fusion, traits) in samples)
        {
            var character = profile.CreateCharacter(CharacterDefStore.Get(kind), true, level, null);
            if (fusion > 0) character.SetFusion(fusion, fusion + 1);
            // The last digit of the monster's level sets the trait's, from 1 to 10: level 49 gives
            // 10, level 160 gives 1.
            foreach (var trait in traits) character.LearnTrait(new(TraitDefStore.Get(trait), 1 + (int)level % 10));
            // Comes after the fusion and the traits, so that max_hp is read with both applied.
            character.hp = character.max_hp;
            profile.AddCharacterToInventory(character, CharacterSourcesAndSinks.STARTER, true);
        }
        var bag = profile.data.character_inventory;
        // One member of the first party has no health left: the mage, if the bag was empty before.
        bag[1].hp = 0;
        for (int i = 0; i < 5; i++) profile.GetParty(0).AddMember(bag[i].id, -1);
        for (int i = 5; i < 7; i++) profile.GetParty(1).AddMember(bag[i].id, -1);
        profile.data.buildings.Add(new() { id = BuildingID.BARRACKS, level = 6 });
        profile.data.mono_furthest_map_reached_idx = new(1, 3, WorldID.REGULAR);
        // Moves the date back by twenty days from where it stands, so a second call moves it
        // again.
        profile.data.join_date -= 20 * Util.seconds_per_day;
        profile.AddGold(48_213_950, SourcesAndSinks.NONE);
        profile.AddGems(1284, SourcesAndSinks.NONE);
        BenchPage.OpenGame(then);
    }
}
