/*
 * Registers the resurrection tracker as a play service and looks it up, giving null if none is
 * found.
 */
namespace Vostle;

[Content]
public static class CombatServices
{
    public static void Register() => PlayServices.Add<ResurrectionTracker>(PlayOrder.WORLD);
}

public static partial class VostleUtil
{
    public static ResurrectionTracker? GetResTracker() => Find<ResurrectionTracker>();
}
