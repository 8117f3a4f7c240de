namespace Vostle;

public sealed class MagicArmorHelper : TraitInstanceHelper
{
    public float GetMagicalResistance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.02f, instance);

    public float GetPhysicalResistance(TraitInstance instance) => -GetMagicalResistance(instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["physical_percent"] = TraitDescriptionFormat.Percent(GetMagicalResistance(instance)),
        ["magical_percent"] = TraitDescriptionFormat.Percent(GetMagicalResistance(instance)),
    };
}
