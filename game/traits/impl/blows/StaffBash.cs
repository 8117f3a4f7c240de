namespace Vostle;

/// <summary>Sometimes adds a plain blow with the staff.</summary>
public sealed class StaffBash : TraitImpl
{
    /// <summary>The staff is swinging: it brings no further swing.</summary>
    private bool bash_pending;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (bash_pending || !Roll(GetHelper<StaffBashHelper>().GetChance(instance))) return;
        bash_pending = true;
        NoteProc();
        foreach (var target in targets)
            if (world.GetWorldCharacter(target.id) is { } victim) Body?.Attack(victim, DamageType.PHYSICAL, TraitID.STAFF_BASH);
        bash_pending = false;
    }
}
