/*
 * Rolls one attack ahead: Init and the end of each OnAttack set proc_due, and GetTargets,
 * DamageFilter and AttackSpeedFilter read it to shape the coming attack. They must agree, so it
 * may change only once that attack is over. The resistances and the refusal of effects and revival
 * do not depend on it.
 */
namespace Vostle;

/// <summary>Shields its party. Sometimes it strikes all enemies at once. Nothing takes hold of it, not even a revival.</summary>
public sealed class SineAnima : TraitImpl
{
    /// <summary>The next attack is such a strike.</summary>
    private bool proc_due;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Comes after base.Init, because RollForProc reads the inherited instance.
        proc_due = RollForProc();
    }

    private bool RollForProc() => Roll(GetHelper<SineAnimaHelper>().GetChance(instance));

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (proc_due) NoteProc();
        // Rolled after NoteProc, which concerns the attack just made and not the next.
        proc_due = RollForProc();
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        if (party == null || !proc_due) return [];
        // OfType drops members for whom no instance is found.
        var enemies = party.members.Select(world.GetCharacterInstance).OfType<CharacterInstance>().Where(enemy => enemy.hp > 0).ToList();
        // Fewer than two living enemies give an empty list.
        return enemies.Count > 1 ? enemies : [];
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && proc_due) damage.traits.Add(TraitID.SINE_ANIMA);
        return damage;
    }

    /// <summary>Below 0: at once.</summary>
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => subject == character && proc_due ? -1 : speed;

    /// <summary>
    /// The character asked about is not compared with the bearer, unlike in Soulless, so the whole
    /// party gets the value.
    /// </summary>
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<SineAnimaHelper>().GetResistance(instance);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<SineAnimaHelper>().GetResistance(instance);

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => false;

    public override bool GetCanResurrect() => false;
}
