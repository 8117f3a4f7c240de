using Engine;

namespace Vostle;

public static partial class BuildingHelpers
{
    public static string GetLocalizedName(BuildingID building_id) =>
        Texts.Get(building_id + "_NAME") is { Length: > 0 } text ? text : building_id.ToString();

    /// <summary>What the level after this one adds.</summary>
    public static string GetLocalizedDescription(BuildingID building_id, int level) =>
        Texts.Get($"{building_id}_{level}") is { Length: > 0 } text ? text : "NO DESCRIPTION";
}
