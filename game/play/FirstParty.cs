namespace Vostle;

/// <summary>Who walks with a new player from the first moment.</summary>
public static class FirstParty
{
    private static readonly CharacterPersonality[] kinds = [CharacterPersonality.WARRIOR, CharacterPersonality.MAGE, CharacterPersonality.TOAD];

    /// <summary>The tutorials that would hand them out count as done, or the next start would begin anew.</summary>
    public static void Join(VostleProfileModel profile)
    {
        if (profile.data.character_inventory.Count > 0) return;
        foreach (var kind in kinds)
        {
            var character = profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null);
            profile.AddCharacterToInventory(character, CharacterSourcesAndSinks.STARTER, true);
            if (!profile.GetParty(0).members.Contains(character.id)) profile.GetParty(0).AddMember(character.id, profile.GetParty(0).members.Count);
        }
        OnboardingHelper.ForceMonsters(profile);
        profile.SetTutorialProgress("startup", 1);
        profile.SetTutorialProgress("rarity_boost", 1);
        profile.SaveLocal();
    }
}
