/*
 * Reflects a hit that was avoided back at its attacker, provided that attacker is still alive;
 * WeaselHelper supplies both multipliers.
 */
namespace Vostle;

/// <summary>Whoever misses it hurts itself.</summary>
public sealed class Weasel : Reflector
{
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (!did_avoid || from_who?.IsAlive() != true) return;
        NoteProc();
        var helper = GetHelper<WeaselHelper>();
        Reflect(damage, helper.GetDamageMultiplier(instance), helper.GetMaxDamageMulti(instance), from_who);
    }
}
