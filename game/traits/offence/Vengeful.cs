/*
 * Multiplies the carrier's damage against victims of one tribe. Init must run before the first
 * damage query, since it picks that tribe from the trait id.
 */
namespace Vostle;

/// <summary>Strikes one tribe harder.</summary>
public sealed class Vengeful : TraitImpl
{
    private CharacterTribe preferred_tribe = CharacterTribe.NONE;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Each variant of the trait shares this class, so a new id needs an arm here or it falls
        // to NONE.
        preferred_tribe = instance.trait_id switch
        {
            TraitID.VENGEFUL_HUMAN => CharacterTribe.HUMAN,
            TraitID.VENGEFUL_BEAST => CharacterTribe.BEAST,
            TraitID.VENGEFUL_DEMON => CharacterTribe.DEMON,
            TraitID.VENGEFUL_UNDEAD => CharacterTribe.UNDEAD,
            _ => CharacterTribe.NONE,
        };
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && victim.def.tribe == preferred_tribe ? GetHelper<VengefulHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class VengefulHelper : DamageBoostHelper
{
    /// <summary>
    /// Gives at least 1.1 as long as the ability amount is not negative.
    /// </summary>
    public override float GetDamageMultiplier(TraitInstance instance) => 1.1f + GetAbilityFloat(0.1f, instance);
}
