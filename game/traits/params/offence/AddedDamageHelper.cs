namespace Vostle;

/// <summary>Tells how much of a blow comes on top of it.</summary>
public abstract class AddedDamageHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.1f + GetAbilityFloat(0.02f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
