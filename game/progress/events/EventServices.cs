namespace Vostle;

[Content]
public static class EventServices
{
    public static void Register()
    {
        PlayServices.Add<AetherEventHost>(PlayOrder.EVENTS);
        PlayServices.Add<AccursedEventHost>(PlayOrder.EVENTS);
        PlayServices.Add<GoldEventRunner>(PlayOrder.EVENTS);
    }
}

public static partial class VostleUtil
{
    public static GoldEventRunner? GetGoldEventRunner() => Find<GoldEventRunner>();
    public static AetherEventHost? GetAetherEventHost() => Find<AetherEventHost>();
    public static AccursedEventHost? GetAccursedEventHost() => Find<AccursedEventHost>();
}
