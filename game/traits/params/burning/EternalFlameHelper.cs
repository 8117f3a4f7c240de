/*
 * Burns for the full hit with each stab, spreading at 0.1.
 */
namespace Vostle;

public sealed class EternalFlameHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 1;

    public override float GetTransmissionChance(TraitInstance instance) => 0.1f;
}
