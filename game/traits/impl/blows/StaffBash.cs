namespace Vostle;

/// <summary>Sometimes adds a plain blow with the staff.</summary>
public sealed class StaffBash : ExtraStrike
{
    protected override float GetChance() => GetHelper<StaffBashHelper>().GetChance(instance);

    protected override DamageType GetDamageType(Damage first) => DamageType.PHYSICAL;
}
