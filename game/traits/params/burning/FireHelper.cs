namespace Vostle;

/// <summary>A fire that burns at once and then so many times more.</summary>
public abstract class FireHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>Of the hit, for each stab.</summary>
    public abstract float GetDamagePercent(TraitInstance instance);

    /// <summary>To each neighbour, with each stab.</summary>
    public virtual float GetTransmissionChance(TraitInstance instance) => 0.05f;

    public int GetNumStabs(TraitInstance instance) => 3;

    public float GetTimeBetweenStabs(TraitInstance instance) => 1;

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance)),
        ["additional_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
