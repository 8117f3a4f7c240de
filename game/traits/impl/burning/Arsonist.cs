namespace Vostle;

/// <summary>Its hits may set a whole party on fire.</summary>
public abstract class Arsonist : TraitImpl
{
    protected virtual int GetNumStabs() => GetHelper<FireHelper>().GetNumStabs(instance);

    /// <summary>Those who burn when this one is hit.</summary>
    protected virtual List<WorldCharacter> GetVictims(CharacterInstance target) => GetPartyOf(target);

    /// <summary>What comes of every stab besides.</summary>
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
