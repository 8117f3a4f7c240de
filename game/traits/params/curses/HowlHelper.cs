/*
 * Fixes the amount at 0.5 and the duration at 4.
 */
namespace Vostle;

public sealed class HowlHelper : WeakeningHelper
{
    public override float GetAmount(TraitInstance instance) => 0.5f;

    public override float GetDuration(TraitInstance instance) => 4;
}
