/*
 * Replaces the default chance with 0.2 plus an ability amount.
 */
namespace Vostle;

public sealed class CureHelper : CleanserHelper
{
    public override float GetChance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.01f, instance);
}
