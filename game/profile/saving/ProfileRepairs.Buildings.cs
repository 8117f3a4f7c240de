namespace Vostle;

internal static partial class ProfileRepairs
{
    [Repair]
    private static void MendBuildings(VostleProfileData data)
    {
        data.buildings.RemoveAll(static building => building.id == BuildingID.NONE || !Enum.IsDefined(building.id));
        foreach (var building in data.buildings) building.level = Math.Clamp(building.level, 1, BuildingInstance.max_level);
        // Of one that is listed twice, only the first would ever be asked for its level.
        data.buildings = [.. data.buildings.GroupBy(static building => building.id).Select(static same => same.MaxBy(static building => building.level)!)];
    }

    [Repair]
    private static void MendTribute(VostleProfileData data)
    {
        data.last_tribute_claimed = Math.Clamp(data.last_tribute_claimed, -1, TributeDefStore.Count - 1);
        if (TributeDefStore.Get(data.last_tribute_claimed + 1) == null) data.tribute_start_time = data.tribute_complete_time = -1;
        // What can be claimed has been begun.
        else if (data.tribute_complete_time > 0 && data.tribute_start_time <= 0) data.tribute_start_time = data.tribute_complete_time;
    }
}
