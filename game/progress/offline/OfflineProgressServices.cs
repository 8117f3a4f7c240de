/*
 * Registers OfflineProgress as a play service in the place TIME_AWAY.
 */
namespace Vostle;

[Content]
public static class OfflineProgressServices
{
    public static void Register() => PlayServices.Add<OfflineProgress>(PlayOrder.TIME_AWAY);
}
