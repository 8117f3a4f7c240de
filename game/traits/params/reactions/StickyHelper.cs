/*
 * Fixes the chance and amount; WeakeningHelper supplies the rest.
 */
namespace Vostle;

public sealed class StickyHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    public override float GetAmount(TraitInstance instance) => 0.5f;
}
