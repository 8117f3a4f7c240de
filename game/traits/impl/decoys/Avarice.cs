/*
 * Leaves it to Decoy when to answer; the answer heals each party member by a share of that
 * member's own maximum health.
 */
using Engine;

namespace Vostle;

/// <summary>Its party grows fat on the hits that it takes.</summary>
public sealed class Avarice : Decoy
{
    protected override float GetChance() => GetHelper<AvariceHelper>().GetChance(instance);

    protected override void Answer(WorldCharacter owner, WorldParty party, WorldCharacter attacker)
    {
        using var all = Snapshot.Of(party.GetViewMembers());
        // At 0.25, a member with 250 maximum HP is healed by 62, as the cast drops the fraction.
        foreach (var member in all) owner.Heal(member, (long)(GetHelper<AvariceHelper>().GetHealAmount(instance) * member.GetMaxHP()), TraitID.AVARICE);
    }
}
