namespace Vostle;

public sealed class EtherealHelper : TraitInstanceHelper
{
    public float GetPhysicalResistance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.02f, instance);

    public float GetMagicalResistance(TraitInstance instance) => -GetPhysicalResistance(instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["physical_percent"] = TraitDescriptionFormat.Percent(GetPhysicalResistance(instance)),
        ["magical_percent"] = TraitDescriptionFormat.Percent(GetPhysicalResistance(instance)),
    };
}
