namespace Vostle;

/// <summary>Tells also how much the effect takes away.</summary>
public abstract class WeakeningHelper : TroubleHelper
{
    /// <summary>What is left of attack speed, heals or damage.</summary>
    public abstract float GetAmount(TraitInstance instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(1 - GetAmount(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
