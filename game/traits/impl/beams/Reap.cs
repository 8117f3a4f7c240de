/*
 * Picks a random foe and spawns a scythe at its position, with a doubled, magical version of the
 * stronger damage. Without foes it returns false before anything is spawned.
 */
using Engine;

namespace Vostle;

/// <summary>A scythe strikes any enemy.</summary>
public sealed class Reap : WorldEffectTrait
{
    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        var foes = GetFoes(owner);
        if (foes.Count == 0) return false;
        var foe = Util.Choose(foes);
        var damage = GetStronger(hit);
        damage.amount *= 2;
        damage.type = DamageType.MAGICAL;
        var scythe = Spawn<WorldReap>("reap");
        scythe.Owner.Position = foe.Owner.Position;
        // The blow lands when WorldReap calls this back, with a new Damage built for each call.
        scythe.Init(foe, victim => victim.TakeDamage(new(damage), false, false, owner));
        return true;
    }
}
