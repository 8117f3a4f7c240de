using System.Numerics;

namespace Vostle;

/// <summary>Fires at any enemy and stuns it.</summary>
public sealed class Concussion : WorldEffectTrait
{
    private const float muzzle = 0.12f, stun_time = 3;

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        if (!Aim(owner, hit, DamageType.PHYSICAL, out var foe, out var damage)) return false;
        var shot = Spawn<WorldConcussion>("concussion");
        shot.Owner.Position = owner.Feet + new Vector2(muzzle, 0);
        shot.Init(foe, victim =>
        {
            if (!IsThere(victim)) return;
            victim.AddEffect(new StunEffect(stun_time, TraitID.CONCUSSION, AtlasProvider.Get("characters_atlas", "stun_scroll_icon")), owner);
            victim.TakeDamage(new(damage), false, false, owner);
        });
        return true;
    }
}
