/*
 * Combines a chance to kill outright with a damage bonus for party members of the same tribe.
 * OnAttack hands the kill to InstantKill, which remembers the last target, while GetDamageBoost
 * counts the party anew at each call.
 */
namespace Vostle;

/// <summary>May fell a new enemy at once, and fights harder among its own.</summary>
public sealed class Bushido : TraitImpl
{
    private readonly InstantKill instant_kill = new();

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Just the first target is tried, and hitting the same one again brings no second roll.
        if (instant_kill.Try(Body, targets[0], take_dmg_res, GetHelper<BushidoHelper>().GetInstaKillChance(instance))) NoteProc();
    }

    /// <summary>The fallen count too.</summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim)
    {
        // A factor of 1 changes nothing: it answers for damage by others, or when there is no
        // party.
        if (subject != character || Body?.party?.GetInstanceMembers() is not { } members) return 1;
        int count = 0;
        // Comparing ids leaves out the character itself. Two others of its tribe give 1 + 2 * 0.55
        // = 2.1.
        foreach (var member in members)
            if (member.id != character.id && member.def.tribe == character.def.tribe) count++;
        return 1 + count * GetHelper<BushidoHelper>().GetDamageBoostPerTeammate(instance);
    }
}

public sealed class BushidoHelper : TraitInstanceHelper
{
    public float GetInstaKillChance(TraitInstance instance) => 0.1f;

    public float GetDamageBoostPerTeammate(TraitInstance instance) => 0.55f;

    public CharacterTribe GetAffectedTribe(TraitInstance instance, CharacterInstance subject) => subject.def.tribe;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate(instance)),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["affected_tribe"] = GetAffectedTribe(instance, subject).ToString(),
    };
}
