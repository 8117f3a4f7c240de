namespace Vostle;

/// <summary>Its hits may set a whole party on fire.</summary>
public abstract class Arsonist : TraitImpl
{
    protected virtual int GetNumStabs() => GetHelper<FireHelper>().GetNumStabs(instance);

    /// <summary>Those who burn when this one is hit.</summary>
    protected virtual List<WorldCharacter> GetVictims(CharacterInstance target) => GetPartyOf(target);

    /// <summary>Called with the damage of every stab.</summary>
    protected virtual Action<Damage>? MakeOnStab() => null;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<FireHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        var (dealer, on_stab) = (Body, MakeOnStab());
        long stab_damage = (long)(damage.GetTotal() * helper.GetDamagePercent(instance));
        foreach (var victim in targets.SelectMany(GetVictims))
            FireDoTHelpers.Infect(
                victim, helper.GetTransmissionChance(instance), helper.GetTimeBetweenStabs(instance), GetNumStabs(),
                stab_damage, dealer, instance.trait_id, on_stab);
    }
}

/// <summary>A fire that burns at once and then so many times more.</summary>
public abstract class FireHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>The part of the hit that each stab deals.</summary>
    public abstract float GetDamagePercent(TraitInstance instance);

    /// <summary>The chance that a stab sets a neighbour on fire.</summary>
    public virtual float GetTransmissionChance(TraitInstance instance) => 0.05f;

    public int GetNumStabs(TraitInstance instance) => 3;

    public float GetTimeBetweenStabs(TraitInstance instance) => 1;

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance)),
        ["additional_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
