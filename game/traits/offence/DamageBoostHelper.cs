namespace Vostle;

/// <summary>Tells how much more damage there is.</summary>
public abstract class DamageBoostHelper : TraitInstanceHelper
{
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)) };
}
