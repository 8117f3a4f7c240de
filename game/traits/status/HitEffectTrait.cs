/*
 * Holds the shared course of an attack, while subclasses supply the effect and may change the
 * chance.
 */
namespace Vostle;

/// <summary>Its hits may leave something behind on whom they struck.</summary>
public abstract class HitEffectTrait : TraitImpl
{
    protected float Duration => GetHelper<TroubleHelper>().GetDuration(instance);

    protected virtual float GetChance(CharacterInstance target) => GetHelper<TroubleHelper>().GetChance(instance);

    /// <summary>
    /// Called once for each living target, so it must return a new effect each time.
    /// </summary>
    protected abstract StatusEffect MakeEffect();

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // One roll, at the first target's chance, decides for all targets.
        if (take_dmg_res is not { did_avoid: false } || !Roll(GetChance(targets[0]))) return;
        NoteProc();
        foreach (var target in targets)
            if (target.hp > 0) world.GetWorldCharacter(target.id)?.AddEffect(MakeEffect(), Body);
    }
}
