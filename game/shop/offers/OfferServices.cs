/*
 * Hands PlayServices a factory for the HouseAdRunner; its three dialog templates are looked up
 * only when the factory runs.
 */
using Engine;

namespace Vostle;

[Content]
public static class OfferServices
{
    public static void Register() => PlayServices.Add(PlayOrder.OFFERS, static () => new HouseAdRunner
    {
        boost_bundle_fab = Templates.Get("boosts_bundle_ad"), tower_bundle_fab = Templates.Get("tower_bundle_ad"), nbp_fab = Templates.Get("starter_pack_ad"),
    });
}
