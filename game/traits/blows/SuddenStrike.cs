/*
 * Decides ahead of time whether the next attack skips its wait. Init and OnAttack roll into
 * proc_due, which the speed and damage filters then read, so both see the same result until the
 * attack is made.
 */
namespace Vostle;

/// <summary>Sometimes the next attack doesn't wait.</summary>
public abstract class SuddenStrike : TraitImpl
{
    protected bool proc_due;

    protected abstract float GetChance();

    public bool Roll() => Roll(GetChance());

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        proc_due = Roll();
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // The flag still belongs to the attack just made, so it must be read before the new roll
        // overwrites it.
        if (proc_due) NoteProc();
        proc_due = Roll();
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && proc_due) damage.traits.Add(instance.trait_id);
        return damage;
    }

    /// <summary>With a speed below 0 the next attack comes at once.</summary>
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => subject == character && proc_due ? -1 : speed;
}
