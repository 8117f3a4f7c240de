using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    public BuildingInstance? GetBuildingInstance(BuildingID building_id)
    {
        foreach (var building in data.buildings)
            if (building.id == building_id) return building;
        return null;
    }

    /// <summary>0 for what isn't built.</summary>
    public int GetBuildingLevel(BuildingID building_id) => GetBuildingInstance(building_id)?.level ?? 0;

    /// <summary>Pays for the next level and builds it. The caller has made sure that the player can pay.</summary>
    public void LevelBuilding(BuildingID building_id)
    {
        var building = GetBuildingInstance(building_id);
        if (building is null) data.buildings.Add(building = new() { id = building_id });
        if (building.level >= BuildingInstance.max_level) return;

        long price = BuildingHelpers.GetGoldLevelPrice(building_id, building.level);
        building.level++;
        AddGold(-price, SourcesAndSinks.LEVEL_UP_BUILDINGS);
        on_level_building.Raise(building);
        VostleAnalytics.LevelUpBuilding(building);
    }
}
