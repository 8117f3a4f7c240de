namespace Vostle;

/// <summary>Gives the hits of the party's warriors, or of its mages, a second part of the other damage type.</summary>
public abstract class AddedDamage(CharacterClass affected_class, DamageType added) : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator.def.@class != affected_class) return damage;
        if (damage.secondary_type == DamageType.NONE) damage.secondary_type = added;
        if (damage.secondary_type == added) damage.secondary_amount += GetHelper<AddedDamageHelper>().GetDamageMultiplier(instance) * damage.amount;
        return damage;
    }
}

/// <summary>Tells how large the added part is, as a share of the hit.</summary>
public abstract class AddedDamageHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.1f + GetAbilityFloat(0.02f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
