namespace Vostle;

/// <summary>Strikes the first and the last enemy.</summary>
public abstract class BothEnds : Chooser
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int last = (party?.GetNumLivingMembers(world) ?? 0) - 1;
        return party == null || last < 1 ? [] : TraitImplUtils.GetTargetsAt([0, last], party, party_idx_cache, world);
    }

    /// <summary>The first one would be struck anyway.</summary>
    protected override bool IsMarked(CharacterInstance victim) => GetPlace(victim) > 0;
}
