/*
 * Sends a wall of sound through the struck target's party, a little above the owner's mouth. Each
 * foe it passes is deafened for five seconds, may start to bleed, and takes magical damage.
 */
using Engine;

namespace Vostle;

/// <summary>Music that deafens a whole party, and hurts it.</summary>
public sealed class WallOfSound : WorldEffectTrait
{
    private const float height = 0.2f, trouble_time = 5, bleed_chance = 0.33f, first_stab = 0.1f, self_stab = 0.2f;

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        if (GetPartyOf(target) is not { Count: > 0 } foes) return false;
        var damage = GetStronger(hit);
        damage.type = DamageType.MAGICAL;
        SendThrough<WorldProjectile>("wall_of_sound", owner, foes, foe =>
        {
            foe.AddEffect(new DeafEffect(trouble_time, TraitID.WALL_OF_SOUND), owner);
            // Rolled for each foe on its own. The wound has no stab callback and carries REND as
            // its trait id, not this trait's.
            if (EngineRandom.Value < bleed_chance) foe.AddEffect(new BleedingEffect(trouble_time, first_stab, self_stab, null, owner, TraitID.REND), owner);
            foe.TakeDamage(new(damage), false, false, owner);
        }, height);
        return true;
    }
}
