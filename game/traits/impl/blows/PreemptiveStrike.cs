namespace Vostle;

/// <summary>Sometimes its next attack doesn't wait.</summary>
public sealed class PreemptiveStrike : TraitImpl
{
    private bool proc_due;

    public bool Roll() => Roll(GetHelper<PreemptiveStrikeHelper>().GetChance(instance));

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        proc_due = Roll();
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (proc_due) NoteProc();
        proc_due = Roll();
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && proc_due) damage.traits.Add(TraitID.PREEMPTIVE_STRIKE);
        return damage;
    }

    /// <summary>Below 0: at once.</summary>
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => subject == character && proc_due ? -1 : speed;
}
