namespace Vostle;

/// <summary>Sometimes picks the enemy at the very back.</summary>
public sealed class EagleEye : PreferTarget
{
    public EagleEye() => preferred_idx = 4;

    public override float GetChance() => GetHelper<EagleEyeHelper>().GetChance(instance);
}

public sealed class EagleEyeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
