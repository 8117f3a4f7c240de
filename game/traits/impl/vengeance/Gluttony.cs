/*
 * Stuns an attacker whose hit lands, if the helper's roll succeeds; damage with an element other
 * than NONE ends before that roll.
 */
using Engine;

namespace Vostle;

/// <summary>Whoever strikes it may get stuck.</summary>
public sealed class Gluttony : TraitImpl
{
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        var helper = GetHelper<GluttonyHelper>();
        if (did_avoid || !from_who.Exists() || damage.element != DamageElement.NONE || !Roll(helper.GetChance(instance))) return;
        from_who.AddEffect(new StunEffect(helper.GetDuration(instance), TraitID.GLUTTONY), Body);
        NoteProc();
    }
}
