/*
 * Burns for 0.4 per stab; FireHelper supplies the rest.
 */
namespace Vostle;

public sealed class InfernoHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.4f;
}
