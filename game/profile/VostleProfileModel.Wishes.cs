namespace Vostle;

/// <summary>What the altar wishes for, as the player is told: also before it stands, or the first wishes would be used up by then.</summary>
public sealed partial class VostleProfileModel
{
    private TributeDef? GetWish()
    {
        int level = GetBuildingLevel(BuildingID.ALTAR);
        return FindNextTribute(level < 1 && VostleUtil.GetBuildingHost()?.HasUnlockedBuildings() == true ? 1 : level);
    }

    /// <summary>Whether the altar would wait for one of this kind without these. Whoever lies before a full bag asks in every frame, so it must leave no garbage.</summary>
    public bool IsMissedAtAltar(CharacterDef kind, IReadOnlyCollection<CharacterInstance> gone)
    {
        int missing = GetWish() is { } wish ? CountWanted(wish, kind) : 0;
        if (missing < 1) return false;
        foreach (var other in data.character_inventory)
            if (other.def_id == kind.id && !IsInAnyParty(other.id) && !gone.Contains(other)) missing--;
        return missing > 0;
    }
}
