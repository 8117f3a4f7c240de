/*
 * Shoots a ball at a random living enemy within reach. Aim settles the foe and the doubled
 * physical damage at once, but stun and damage wait until the ball arrives.
 */
using System.Numerics;

namespace Vostle;

/// <summary>Fires at any enemy and stuns it.</summary>
public sealed class Concussion : WorldEffectTrait
{
    private const float stun_time = 3;
    /// <summary>Art pixels from the owner's feet: ahead and up.</summary>
    private static readonly Vector2 muzzle = new(12, 0);

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        if (!Aim(owner, hit, DamageType.PHYSICAL, out var foe, out var damage)) return false;
        var shot = Spawn<WorldConcussion>("concussion");
        shot.Owner.Position = owner.PlaceOn(muzzle);
        shot.Init(foe, victim =>
        {
            // The target may have died or gone during the flight; the ball still bursts, without
            // effect.
            if (!IsThere(victim)) return;
            victim.AddEffect(new StunEffect(stun_time, TraitID.CONCUSSION, AtlasProvider.Get("characters_atlas", "stun_scroll_icon")), owner);
            victim.TakeDamage(new(damage), false, false, owner);
        });
        return true;
    }
}
