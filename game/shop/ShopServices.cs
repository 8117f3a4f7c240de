/*
 * Adds the catalog host to the services of play and gives the rest of the game short ways to it
 * and to the ad boosts.
 */
namespace Vostle;

[Content]
public static class ShopServices
{
    public static void Register() => PlayServices.Add<QVIAPCatalogHost>(PlayOrder.SHOP);
}

public static partial class VostleUtil
{
    public static QVIAPCatalogHost? GetCatalogHost() => Find<QVIAPCatalogHost>();
    /// <summary>
    /// Null while there is no play scene.
    /// </summary>
    public static AdBoostSystem? GetAdBoostSystem() => GetPlayScene()?.ad_boost_system;
}
