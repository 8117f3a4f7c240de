namespace Vostle;

/// <summary>Attacks a certain place of the enemy party.</summary>
public abstract class PreferTarget : Chooser
{
    public int preferred_idx = 1;

    public abstract float GetChance();

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null || !Roll(GetChance())) return [];
        int last = Math.Max(0, party.GetNumLivingMembers(world) - 1);
        return TraitImplUtils.GetTargetsAt([Math.Min(preferred_idx, last)], party, party_idx_cache, world);
    }

    /// <summary>Its icon lights up only where the choice is left to chance.</summary>
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (GetChance() < 1 && party_idx_cache.ContainsKey(targets[0].id)) NoteProc();
    }
}
