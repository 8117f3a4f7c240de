namespace Vostle;

public sealed class VenomousHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 4;

    /// <summary>Of the hit, for each stab.</summary>
    public float GetDamagePercent(TraitInstance instance) => instance.trait_id == TraitID.HEMOTOXIC ? 2 : 0.5f + GetAbilityFloat(0.02f, instance);

    public int GetNumStabs(TraitInstance instance) => 4;

    public float GetTimeBetweenStabs(TraitInstance instance) => 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
