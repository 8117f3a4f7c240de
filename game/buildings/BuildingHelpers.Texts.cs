/*
 * Words a building's name, its levels and its unmet requirements for the player. Names and
 * descriptions are looked up by keys built from the id, with a fallback for a null or empty text.
 * Requirements count from 0 inside and from 1 on screen, so map index 39 reads "REACH MAP 40".
 */
using Engine;

namespace Vostle;

public static partial class BuildingHelpers
{
    /// <summary>
    /// MERCHANT is looked up as "MERCHANT_NAME" and, without a text, shown as "MERCHANT".
    /// </summary>
    public static string GetLocalizedName(BuildingID building_id) =>
        Texts.Get(building_id + "_NAME") is { Length: > 0 } text ? text : building_id.ToString();

    /// <summary>What the level after this one adds.</summary>
    public static string GetLocalizedDescription(BuildingID building_id, int level) =>
        Texts.Get($"{building_id}_{level}") is { Length: > 0 } text ? text : "NO DESCRIPTION";

    /// <summary>What the level button says while something must still be reached.</summary>
    public static string Describe(BuildingRequirement missing, BuildingLevelPrice price) => missing switch
    {
        BuildingRequirement.BUILDING => $"REQUIRES {price.other_building}",
        BuildingRequirement.MAP => $"REACH MAP {price.min_furthest_map_reached_idx + 1}",
        BuildingRequirement.TOWER => $"REACH TOWER {price.min_tower_map_reached + 1}",
        BuildingRequirement.DIMENSION => $"REACH DIMENSION {price.min_furthest_depth_reached + 1}",
        _ => "",
    };
}
