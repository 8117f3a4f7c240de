/*
 * Cancels some of the hits aimed at its own monster in the damage filter, then heals the body by
 * their former total once OnTakeDamage tells that the hit was not avoided.
 */
namespace Vostle;

/// <summary>Some hits heal it.</summary>
public sealed class Repurpose : TraitImpl
{
    private readonly SwallowedHit swallowed = new();

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker) =>
        asker == character && Roll(GetHelper<RepurposeHelper>().GetChance(instance)) ? swallowed.Swallow(damage) : damage;

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Zero stands for an avoided hit as well as for one that was never swallowed, so neither
        // heals.
        if (swallowed.Digest(did_avoid) is not (> 0 and var heal)) return;
        Body?.TakeHeal(heal, TraitID.REPURPOSE, null);
        NoteProc();
    }
}

public sealed class RepurposeHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);
}
