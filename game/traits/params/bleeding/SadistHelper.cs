/*
 * Raises the bleed chance to 0.4 plus an ability amount.
 */
namespace Vostle;

public sealed class SadistHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.4f + GetAbilityFloat(0.03f, instance);
}
