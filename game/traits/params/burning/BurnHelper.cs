/*
 * Burns for 0.2 plus an ability amount per stab, spreading at 0.1.
 */
namespace Vostle;

public sealed class BurnHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.2f + GetAbilityFloat(0.02f, instance);

    public override float GetTransmissionChance(TraitInstance instance) => 0.1f;
}
