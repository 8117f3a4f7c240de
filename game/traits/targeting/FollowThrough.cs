/*
 * GetTargets records the two enemies at places 0 and 1, and the damage boost and the icon both go
 * by that record. It therefore has to run before either is asked for.
 */
namespace Vostle;

/// <summary>Strikes the two enemies in front, the second one less.</summary>
public sealed class FollowThrough : Chooser
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        return party == null || party.GetNumLivingMembers(world) < 2 ? [] : TraitImplUtils.GetTargetsAt([0, 1], party, party_idx_cache, world);
    }

    /// <summary>
    /// The front enemy takes the full 1, the second 0.7, so both together take 1.7 times a plain
    /// strike.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && IsMarked(victim) ? GetHelper<FollowThroughHelper>().GetDamageMultiplier(instance) : 1;

    protected override bool IsMarked(CharacterInstance victim) => GetPlace(victim) == 1;
}

public sealed class FollowThroughHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.7f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
