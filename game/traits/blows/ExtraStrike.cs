namespace Vostle;

/// <summary>Sometimes strikes again at once.</summary>
public abstract class ExtraStrike : TraitImpl
{
    /// <summary>The second strike is under way: it brings no third.</summary>
    protected bool combo_pending;

    protected abstract float GetChance();

    protected virtual DamageType GetDamageType(Damage first) => first.type;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (combo_pending || !Roll(GetChance())) return;
        combo_pending = true;
        NoteProc();
        foreach (var target in targets)
            if (world.GetWorldCharacter(target.id) is { } victim) Body?.Attack(victim, GetDamageType(damage), instance.trait_id);
        combo_pending = false;
    }
}
