namespace Vostle;

/// <summary>Sometimes strikes again, and then always critically.</summary>
public sealed class BigMeatyClaws : TraitImpl
{
    /// <summary>The second strike is under way: it brings no third.</summary>
    private bool combo_pending;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (combo_pending || !Roll(GetHelper<BigMeatyClawsHelper>().GetChance(instance))) return;
        combo_pending = true;
        NoteProc();
        foreach (var target in targets)
            if (world.GetWorldCharacter(target.id) is { } victim) Body?.Attack(victim, damage.type, TraitID.BIG_MEATY_CLAWS);
        combo_pending = false;
    }

    public override float GetCritChance(CharacterInstance interrogator) => interrogator == character && combo_pending ? 1 : 0;
}
