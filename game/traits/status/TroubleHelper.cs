namespace Vostle;

/// <summary>Tells how likely an effect is, and how many seconds it lasts.</summary>
public abstract class TroubleHelper : TraitInstanceHelper
{
    public virtual float GetChance(TraitInstance instance) => 0.2f;

    public virtual float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
