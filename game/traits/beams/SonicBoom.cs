/*
 * Sends a roar through the struck target's party; each foe is hurt when the wave's front passes
 * it.
 */
namespace Vostle;

/// <summary>A roar that hurts a whole party.</summary>
public sealed class SonicBoom : WorldEffectTrait
{
    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        if (GetPartyOf(target) is not { Count: > 0 } foes) return false;
        var damage = GetStronger(hit);
        // When the hit is the stronger blow, this changes the type of the attack's own record.
        damage.type = DamageType.PHYSICAL;
        SendThrough<WorldSonicBoom>("sonic_boom", owner, foes, foe => foe.TakeDamage(new(damage), false, false, owner));
        return true;
    }
}
