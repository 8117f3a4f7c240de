/*
 * Supplies Bait with a chance to draw attacks that grows with ability, from a base of 0.1.
 */
namespace Vostle;

/// <summary>Sometimes draws an attack on itself.</summary>
public sealed class Taunt : Bait
{
    protected override float GetChance() => GetHelper<TauntHelper>().GetChance(instance);
}

public sealed class TauntHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);
}
