/*
 * Sets the chance to 0.05 plus whatever GetAbilityFloat yields for the instance.
 */
namespace Vostle;

public sealed class DarknessHelper : TroubleHelper
{
    public override float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);
}
