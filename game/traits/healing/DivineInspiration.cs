using Engine;

namespace Vostle;

/// <summary>In need it may heal the whole party, which fights harder for every member of its tribe.</summary>
public sealed class DivineInspiration : TraitImpl
{
    /// <summary>The part of its health below which its chance rises no further.</summary>
    private const float worst_health = 0.2f;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (!Roll(GetChance()) || Body is not { party: { } party } healer) return;
        NoteProc();
        using var all = Snapshot.Of(party.GetViewMembers());
        foreach (var member in all) healer.Heal(member, member.GetMaxHP() - member.GetHP(), TraitID.DIVINE_INSPIRATION);
    }

    /// <summary>The chance of a heal, which rises ever faster from full health down to a fifth.</summary>
    private float GetChance()
    {
        var helper = GetHelper<DivineInspirationHelper>();
        float health = (float)character.hp / character.max_hp;
        float need = Math.Clamp(1 - (health - worst_health) / (1 - worst_health), 0, 1);
        return float.Lerp(helper.GetMinChance(instance), helper.GetMaxChance(instance), 1 - MathF.Sqrt(1 - need * need));
    }

    /// <summary>Boosts the whole party for each member of its tribe, the fallen included.</summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim)
    {
        var members = Body?.party?.GetInstanceMembers();
        int count = 0;
        for (int i = 0; i < members?.Count; i++)
            if (members[i].def.tribe == character.def.tribe) count++;
        return 1 + count * GetHelper<DivineInspirationHelper>().GetDamageBoostPerTeammate(instance);
    }
}

public sealed class DivineInspirationHelper : TraitInstanceHelper
{
    public float GetMaxChance(TraitInstance instance) => 0.15f;

    public float GetMinChance(TraitInstance instance) => 0.01f;

    public float GetDamageBoostPerTeammate(TraitInstance instance) => 0.35f;

    public CharacterTribe GetAffectedTribe(TraitInstance instance, CharacterInstance subject) => subject.def.tribe;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["max_chance"] = TraitDescriptionFormat.Percent(GetMaxChance(instance)),
        ["min_chance"] = TraitDescriptionFormat.Percent(GetMinChance(instance)),
        ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate(instance)),
        ["affected_tribe"] = GetAffectedTribe(instance, subject).ToString(),
    };
}
