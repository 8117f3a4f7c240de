/*
 * Supplies HitEffectTrait with a ConfuseEffect and the chance to apply it: a flat 0.1 against
 * bosses, whatever the helper says, and the helper's chance otherwise.
 */
namespace Vostle;

/// <summary>Confuses whom it hits, who then strikes itself.</summary>
public sealed class Lobotomize : HitEffectTrait
{
    private const float boss_chance = 0.1f;

    private LobotomizeHelper Helper => GetHelper<LobotomizeHelper>();

    protected override float GetChance(CharacterInstance target) => target.def.is_boss ? boss_chance : Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new ConfuseEffect(Helper.GetDuration(instance), Body, TraitID.LOBOTOMIZE);
}
