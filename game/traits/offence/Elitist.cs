/*
 * Raises its bearer's damage by a fixed step for each party member of a rarity above EPIC. The
 * bearer does not count itself, and without a party the factor is 1.
 */
namespace Vostle;

/// <summary>Strikes harder for every legendary companion.</summary>
public sealed class Elitist : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim)
    {
        if (subject != character || Body?.party is not { } party) return 1;
        int peers = 0;
        foreach (var member in party.GetInstanceMembers())
            if (member.id != character.id && member.def.rarity > CharacterRarity.EPIC) peers++;
        // The steps add up rather than multiply: two such companions give 1 + 0.65 * 2 = 2.3.
        return 1 + GetHelper<ElitistHelper>().GetDamageBoostPerTeammate() * peers;
    }
}

public sealed class ElitistHelper : TraitInstanceHelper
{
    public float GetDamageBoostPerTeammate() => 0.65f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate()) };
}
