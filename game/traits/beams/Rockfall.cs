/*
 * Shuffles the living enemies within reach and drops rocks on the first few, each from one unit
 * above the foe's feet. Damage comes only when a rock lands.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Rocks fall on some of the enemies, never on all.</summary>
public sealed class Rockfall : WorldEffectTrait
{
    private const float height = 1;

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        var foes = GetFoes(owner);
        if (foes.Count == 0) return false;
        Util.Shuffle(foes);
        var damage = GetStronger(hit);
        damage.type = DamageType.MAGICAL;
        // The upper bound is left out: three foes get 0 to 2 rocks. A lone foe gets none, yet the
        // strike counts and the cooldown starts.
        foreach (var foe in foes.Take(EngineRandom.Range(0, foes.Count)))
        {
            var rock = Spawn<WorldRockfall>("rockfall");
            rock.Owner.Position = foe.Feet + new Vector2(0, height);
            rock.Init(foe, () => foe.TakeDamage(new(damage), false, false, owner));
        }
        return true;
    }
}
