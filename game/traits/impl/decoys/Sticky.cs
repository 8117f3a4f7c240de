/*
 * Answers a landed hit from an existing attacker with a ChillEffect, if the roll succeeds.
 */
using Engine;

namespace Vostle;

/// <summary>Whoever hits it may get stuck for a while.</summary>
public sealed class Sticky : TraitImpl
{
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        var helper = GetHelper<StickyHelper>();
        // Damage with an element, such as poison, does not get as far as the roll.
        if (did_avoid || !from_who.Exists() || damage.element != DamageElement.NONE || !Roll(helper.GetChance(instance))) return;
        from_who.AddEffect(new ChillEffect(helper.GetDuration(instance), helper.GetAmount(instance), TraitID.STICKY), Body);
        NoteProc();
    }
}
