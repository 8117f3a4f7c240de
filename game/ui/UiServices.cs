/*
 * Registers the interface's services with PlayServices: those given to Add carry a PlayOrder, and
 * those given to Share have none.
 */
namespace Vostle;

[Content]
public static class UiServices
{
    public static void Register()
    {
        PlayServices.Add<LayoutSelector>(PlayOrder.SHOP);
        PlayServices.Add<LockTracker>(PlayOrder.INTERFACE);
        PlayServices.Add<BiomeSyncer>(PlayOrder.INTERFACE);
        PlayServices.Share<WorkArea>();
        PlayServices.Share<NotificationsView>();
        PlayServices.Share<MainNav>();
        PlayServices.Share<ConditionalIcons>();
    }
}
