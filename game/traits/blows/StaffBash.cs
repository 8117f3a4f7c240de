/*
 * Uses ExtraStrike for a second blow at the same targets, which is physical even if the first was
 * of another type.
 */
namespace Vostle;

/// <summary>Sometimes adds a plain blow with the staff.</summary>
public sealed class StaffBash : ExtraStrike
{
    protected override float GetChance() => GetHelper<StaffBashHelper>().GetChance(instance);

    protected override DamageType GetDamageType(Damage first) => DamageType.PHYSICAL;
}

public sealed class StaffBashHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);
}
