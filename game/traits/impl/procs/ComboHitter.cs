/*
 * After an attack, one roll decides whether the body strikes each target again, with the same
 * primary damage type.
 */
namespace Vostle;

/// <summary>Sometimes strikes twice.</summary>
public sealed class ComboHitter : TraitImpl
{
    /// <summary>The second strike is under way: it brings no third.</summary>
    private bool combo_pending;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // The first strike's outcome is not looked at, so even an avoided one can bring a second.
        if (combo_pending || !Roll(GetHelper<ComboHitterHelper>().GetChance(instance))) return;
        combo_pending = true;
        NoteProc();
        foreach (var target in targets)
            if (world.GetWorldCharacter(target.id) is { } victim) Body?.Attack(victim, damage.type, TraitID.COMBO_HITTER);
        combo_pending = false;
    }
}
