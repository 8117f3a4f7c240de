/*
 * Registers BlessingSystem as a play service at PlayOrder.WORLD and offers a lookup whose result
 * may be null.
 */
namespace Vostle;

[Content]
public static class BlessingServices
{
    public static void Register() => PlayServices.Add<BlessingSystem>(PlayOrder.WORLD);
}

public static partial class VostleUtil
{
    public static BlessingSystem? GetBlessingSystem() => Find<BlessingSystem>();
}
