/*
 * Puts an effect on attackers who hit the owner, with subclasses supplying chance, effect and an
 * optional attacker test.
 */
using Engine;

namespace Vostle;

/// <summary>Whoever lands a plain hit on it may regret that.</summary>
public abstract class Thorny : TraitImpl
{
    protected abstract float GetChance();

    protected virtual bool Affects(CharacterInstance attacker) => true;

    protected abstract StatusEffect MakeEffect();

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Hits with an element are ignored. The roll precedes Affects, but both must pass.
        if (did_avoid || !from_who.Exists() || damage.element != DamageElement.NONE || !Roll(GetChance()) || !Affects(from_who.instance)) return;
        from_who.AddEffect(MakeEffect(), Body);
        NoteProc();
    }
}
