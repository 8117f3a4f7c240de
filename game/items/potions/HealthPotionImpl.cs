/*
 * Heals the party once on use, by a share of each member's full health that the apothecary's boost
 * is applied to first. The healing itself is in HealParty, which MegaHealthPotionImpl uses too.
 */
using Engine;

namespace Vostle;

/// <summary>A potion that heals the whole party by a share of their full health.</summary>
public sealed class HealthPotionImpl(float relative_heal) : InstantItemImpl
{
    public readonly float relative_heal = relative_heal;

    public override void Activate(Action<bool> on_complete)
    {
        // The boost is applied here and not in HealParty, so callers pass the final share. The
        // description shows the share without it.
        HealParty(BuildingBoosts.Apothecary(relative_heal));
        on_complete(true);
    }

    public override Dictionary<string, object> GetDescriptionParams() => new() { ["amount"] = ItemNumbers.Percent(relative_heal) };

    internal static void HealParty(double share)
    {
        // Without a play scene or a party nothing is healed, yet Activate still reports success.
        if (VostleUtil.GetPlayScene()?.GetPlayerParty() is not { } party) return;
        using var members = Snapshot.Of(party.members);
        foreach (var member in members)
            if (member.Exists()) member.TakeHeal((long)(share * member.GetMaxHP()), TraitID.NONE, null);
    }
}
