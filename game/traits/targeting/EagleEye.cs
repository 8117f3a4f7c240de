namespace Vostle;

/// <summary>Sometimes picks the enemy at the very back.</summary>
public sealed class EagleEye : PreferTarget
{
    public EagleEye() => preferred_idx = 4;

    public override float GetChance() => GetHelper<EagleEyeHelper>().GetChance(instance);
}

public sealed class EagleEyeHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;
}
