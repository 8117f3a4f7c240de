namespace Vostle;

public static partial class BuildingHelpers
{
    /// <summary>The gold for the step from a level, 0 for not built, to the next.</summary>
    public static long GetGoldLevelPrice(BuildingID building_id, int level)
    {
        (float first, float growth) = building_id switch
        {
            BuildingID.BARRACKS => (10_000, 2.95f),
            BuildingID.ALTAR => (200_000, 2.05f),
            BuildingID.APOTHECARY => (50_000, 2.44f),
            BuildingID.MERCHANT => (5_000, 3.19f),
            BuildingID.SECRET_LAB => (1_000_000, 2.3f),
            BuildingID.ALCHEMIST => (500_000, 2.32f),
            _ => (0f, 0f),
        };
        return (long)(first * MathF.Pow(growth, level));
    }
}
