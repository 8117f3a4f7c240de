/*
 * Sends a ghost through the struck target's party. Each foe is demoralized for three seconds and
 * then takes physical damage, both only when the ghost's front passes it.
 */
namespace Vostle;

/// <summary>A ghost that hurts and saddens a whole party.</summary>
public sealed class Spectre : WorldEffectTrait
{
    private const float sad_time = 3, sad_heal = 0.5f;

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        // The wave needs somebody to pass through, so without a party there is no strike and no
        // cooldown.
        if (GetPartyOf(target) is not { Count: > 0 } foes) return false;
        var damage = GetStronger(hit);
        damage.type = DamageType.PHYSICAL;
        SendThrough<WorldSpectre>("spectre", owner, foes, foe =>
        {
            foe.AddEffect(new DemoralizeEffect(sad_time, sad_heal, TraitID.NONE), owner);
            foe.TakeDamage(new(damage), false, false, owner);
        });
        return true;
    }
}
