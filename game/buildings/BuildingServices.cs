namespace Vostle;

[Content]
public static class BuildingServices
{
    public static void Register() => PlayServices.Add<BuildingHost>(PlayOrder.BUILDINGS);
}

public static partial class VostleUtil
{
    public static BuildingHost? GetBuildingHost() => Find<BuildingHost>();
    public static LockTracker? GetLockTracker() => Find<LockTracker>();
}
