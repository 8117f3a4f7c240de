/*
 * Boosts the carrier's damage while it has the class the trait asks for and no other party member
 * shares it. Init must run first, as it derives that class from the trait id.
 */
namespace Vostle;

/// <summary>Strikes harder while it is the only one of its class in the party.</summary>
public sealed class LoneClass : TraitImpl
{
    private CharacterClass affected_class = CharacterClass.NONE;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Any id other than LONE_MAGE counts as the warrior variant, so a third variant needs a
        // case of its own.
        affected_class = instance.trait_id == TraitID.LONE_MAGE ? CharacterClass.MAGE : CharacterClass.WARRIOR;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && character.def.@class == affected_class && IsAlone() ? GetHelper<LoneClassHelper>().GetDamageMultiplier(instance) : 1;

    private bool IsAlone()
    {
        // Without a body or a party there is no boost.
        if (Body?.party is not { } party) return false;
        // The carrier is skipped, or it would count as its own rival.
        foreach (var member in party.members)
            if (member.instance != character && member.instance.def.@class == affected_class) return false;
        return true;
    }
}

public sealed class LoneClassHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.15f, instance);
}
