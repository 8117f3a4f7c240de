/*
 * Resistance comes wholly from the ability part, with no fixed base.
 */
namespace Vostle;

public sealed class MudShieldHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
