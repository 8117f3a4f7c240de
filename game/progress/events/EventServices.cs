/*
 * Registers the event components with PlayServices, all under PlayOrder.EVENTS, and adds lookups
 * for three of them to VostleUtil.
 */
using Engine;

namespace Vostle;

[Content]
public static class EventServices
{
    public static void Register()
    {
        // The ad templates are fetched inside the lambda, so they have to be there when the host
        // is made, not yet when Register runs.
        PlayServices.Add(PlayOrder.EVENTS, static () => new AetherEventHost
        {
            dark_carnival_ad_fab = Templates.Get("dark_carnival_ad"), pirates_cove_ad_fab = Templates.Get("pirates_cove_ad"),
            bizarro_world_ad_fab = Templates.Get("bizarro_world_ad"), dreamworld_ad_fab = Templates.Get("dreamworld_ii_ad"),
        });
        PlayServices.Add(PlayOrder.EVENTS, static () => new AccursedEventHost { house_ad_fab = Templates.Get("accursed_ad") });
        PlayServices.Add(PlayOrder.EVENTS, static () => new GoldEventRunner { gold_event_ad_fab = Templates.Get("wealthy_weekend_ad") });
        PlayServices.Add<MonsterEventRunner>(PlayOrder.EVENTS);
        PlayServices.Add<AutomatedCalendar>(PlayOrder.EVENTS);
    }
}

public static partial class VostleUtil
{
    /// <summary>
    /// These lookups may give null, so callers have to check before use.
    /// </summary>
    public static GoldEventRunner? GetGoldEventRunner() => Find<GoldEventRunner>();
    public static AetherEventHost? GetAetherEventHost() => Find<AetherEventHost>();
    public static AccursedEventHost? GetAccursedEventHost() => Find<AccursedEventHost>();
}
