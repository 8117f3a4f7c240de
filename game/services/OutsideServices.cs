/*
 * Adds three services to PlayServices at the OUTSIDE order and gives VostleUtil lookups for two of
 * them, whose results may be null.
 */
namespace Vostle;

[Content]
public static class OutsideServices
{
    public static void Register()
    {
        PlayServices.Add<NotificationHub>(PlayOrder.OUTSIDE);
        PlayServices.Add<CloudSavior>(PlayOrder.OUTSIDE);
        PlayServices.Add<RatingRequester>(PlayOrder.OUTSIDE);
    }
}

public static partial class VostleUtil
{
    public static CloudSavior? GetCloudSavior() => Find<CloudSavior>();
    public static NotificationHub? GetNotificationHub() => Find<NotificationHub>();
}
