/*
 * Answers a landed hit without an element with a stun, if the roll succeeds and the attacker's
 * class is the one that the helper names.
 */
using Engine;

namespace Vostle;

/// <summary>Stuns either warriors or mages who hit it.</summary>
public sealed class Overwhelm : TraitImpl
{
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        var helper = GetHelper<OverwhelmHelper>();
        if (did_avoid || !from_who.Exists() || damage.element != DamageElement.NONE || !Roll(helper.GetChance(instance))) return;
        // Another class ends it here, before the stun and NoteProc.
        if (from_who.instance.def.@class != helper.GetAffectedClass(instance)) return;
        from_who.AddEffect(new StunEffect(helper.GetDuration(instance), instance.trait_id), Body);
        NoteProc();
    }
}
