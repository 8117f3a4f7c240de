namespace Vostle;

public static partial class CharacterDataHelpers
{
    /// <summary>Whether the next level can be paid now.</summary>
    public static bool CanLevel(VostleProfileModel profile, CharacterInstance character) => CanLevel(profile, character, character.GetLevelUpPrice());

    /// <summary>The same for screens, which ask in every frame and keep the price.</summary>
    public static bool CanLevel(VostleProfileModel profile, CharacterInstance character, LevelPrice price)
    {
        if (price.gold > 0) return profile.data.gold >= price.gold;

        int num_spare = 0;
        foreach (var other in profile.data.character_inventory)
            if (other != character && other.def.rarity >= price.rarity
                && (other.level >= price.min_level || other.IsDummy()) && profile.CanSpare(other)
                && ++num_spare >= price.quantity)
                return true;
        return false;
    }

    /// <summary>0: now; -1: not at all; else the level that the secret lab must reach first.</summary>
    public static int CanFuse(VostleProfileModel profile, CharacterInstance character)
    {
        if (profile.data.fusion_start_time > 0) return -1;
        if (character.def.rarity < CharacterRarity.EPIC || character.fusion_level >= CharacterInstance.max_fusion_level) return -1;

        int lab_level = GetLabLevelForFusion(character);
        if (profile.GetBuildingLevel(BuildingID.SECRET_LAB) < lab_level) return lab_level;
        return profile.data.character_inventory.Any(other => CanFuseWith(profile, character, other)) ? 0 : -1;
    }

    /// <summary>The last fusion of any rarity waits for the last level of the lab.</summary>
    private static int GetLabLevelForFusion(CharacterInstance character) =>
        character.fusion_level == 3 ? 10 : 3 * (character.def.rarity - CharacterRarity.EPIC) + character.fusion_level + 1;

    private static bool CanFuseWith(VostleProfileModel profile, CharacterInstance character, CharacterInstance other) =>
        other != character && !other.is_locked && other.fusion_level <= character.fusion_level
        && (other.def_id == character.def_id || other.IsDummy() && other.def.rarity >= character.def.rarity)
        && !profile.IsInAnyParty(other.id);

    /// <summary>In seconds.</summary>
    public static double GetFusionCooktime(int level) => Util.seconds_per_hour * (6 * level + 6);

    /// <summary>Level and quality, or "-" for kinds that don't fuse.</summary>
    public static string GetFusionLevelString(CharacterInstance character, bool include_prefix) =>
        character.def.rarity < CharacterRarity.EPIC
            ? "-"
            : $"{(include_prefix ? "FUS " : "")}{character.fusion_level},{character.fusion_quality}";
}
