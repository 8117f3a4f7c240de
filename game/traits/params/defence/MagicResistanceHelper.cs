namespace Vostle;

public sealed class MagicResistanceHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) =>
        instance.trait_id == TraitID.MAGIC_IMMUNITY ? 1 : 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
