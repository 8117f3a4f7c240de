/*
 * Causes bleeding with a chance that comes wholly from GetAbilityFloat.
 */
namespace Vostle;

public sealed class Rend : Bleeder<RendHelper>;

public sealed class RendHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
