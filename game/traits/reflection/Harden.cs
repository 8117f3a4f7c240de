/*
 * Cancels some hits on the owner outright. IncomingDamageFilter rolls and sets did_proc, and
 * OnTakeDamage reports the proc.
 */
namespace Vostle;

/// <summary>Some hits do nothing to it.</summary>
public sealed class Harden : TraitImpl
{
    private bool did_proc;

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        // Doesn't look at is_unavoidable, so such hits can be cancelled too.
        if (asker != character || !Roll(GetHelper<HardenHelper>().GetChance(instance))) return damage;
        damage.Cancel();
        did_proc = true;
        return damage;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (did_proc && !did_avoid) NoteProc();
        // Reset even after an avoided hit, so the flag never reaches the next one.
        did_proc = false;
    }
}

public sealed class HardenHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);
}
