/*
 * Puts a scythe at a random enemy's feet; the doubled magical blow from Aim falls when the swing
 * reaches its blow, not at once.
 */
namespace Vostle;

/// <summary>A scythe strikes any enemy.</summary>
public sealed class Reap : WorldEffectTrait
{
    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        if (!Aim(owner, hit, DamageType.MAGICAL, out var foe, out var damage)) return false;
        var scythe = Spawn<WorldReap>("reap");
        scythe.Owner.Position = foe.Feet;
        scythe.Init(foe, victim => victim.TakeDamage(new(damage), false, false, owner));
        return true;
    }
}
