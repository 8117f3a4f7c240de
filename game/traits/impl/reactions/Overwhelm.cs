/*
 * Supplies Thorny with a chance, a StunEffect and a filter that lets through only the class that
 * the helper names for this instance.
 */
namespace Vostle;

/// <summary>Stuns either warriors or mages who hit it.</summary>
public sealed class Overwhelm : Thorny
{
    private OverwhelmHelper Helper => GetHelper<OverwhelmHelper>();

    protected override float GetChance() => Helper.GetChance(instance);

    protected override bool Affects(CharacterInstance attacker) => attacker.def.@class == Helper.GetAffectedClass(instance);

    protected override StatusEffect MakeEffect() => new StunEffect(Helper.GetDuration(instance), instance.trait_id);
}
