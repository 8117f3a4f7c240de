/*
 * GetTargets fills the cache with random targets and rolls for the stun in the same go. OnAttack
 * rolls no more: it reads do_stun, so it depends on the latest choice. A stun on a monster by a
 * player's character also sets off the pickpocket.
 */
namespace Vostle;

/// <summary>Grabs up to three enemies at random. When it holds them tight, it also finds their purses.</summary>
public sealed class Entangle : Chooser
{
    private const int most_targets = 3;

    private readonly Pickpocket pickpocket = new();
    /// <summary>Whether its targets are stunned: all or none, until it chooses anew.</summary>
    private bool do_stun;

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        var targets = TraitImplUtils.GetRandNumTargets(party, most_targets, party_idx_cache, world);
        // One roll serves the whole choice: with three targets there is a 0.3 chance that all can
        // be stunned, not 0.3 for each.
        do_stun = Roll(GetHelper<EntangleHelper>().GetStunChance(instance));
        return targets;
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // A target that avoided the blow is neither stunned nor robbed, even when the roll
        // succeeded.
        if (take_dmg_res is not { did_avoid: false } || !do_stun) return;
        var helper = GetHelper<EntangleHelper>();
        var victim = targets[0];
        TraitImplUtils.AddEffect(victim.id, character.id, () => new StunEffect(helper.GetStunDuration(instance), TraitID.ENTANGLE), world);
        NoteProc();
        // A missing body or world character compares as null, which equals neither allegiance, so
        // nothing is stolen then.
        if (Body?.allegiance == CharacterAllegiance.PLAYER && world.GetWorldCharacter(victim.id)?.allegiance == CharacterAllegiance.MONSTER)
            pickpocket.Steal(victim, helper.GetGoldMulti(instance), world);
    }
}

public sealed class EntangleHelper : TraitInstanceHelper
{
    public float GetStunChance(TraitInstance instance) => 0.3f;

    public float GetGoldMulti(TraitInstance instance) => 0.1f;

    public float GetStunDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetStunChance(instance)),
        ["duration"] = GetStunDuration(instance).ToString(),
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetGoldMulti(instance)),
    };
}
