/*
 * Stuns attackers of one class who land a plain hit on the owner. Thorny runs the checks and calls
 * in here for the chance, the class test and the effect. One class serves several traits, so the
 * stun carries the instance's own trait id.
 */
namespace Vostle;

/// <summary>Stuns either warriors or mages who hit it.</summary>
public sealed class Overwhelm : Thorny
{
    private OverwhelmHelper Helper => GetHelper<OverwhelmHelper>();

    protected override float GetChance() => Helper.GetChance(instance);

    /// <summary>
    /// Narrows Thorny's default, which accepts any attacker.
    /// </summary>
    protected override bool Affects(CharacterInstance attacker) => attacker.def.@class == Helper.GetAffectedClass(instance);

    protected override StatusEffect MakeEffect() => new StunEffect(Helper.GetDuration(instance), instance.trait_id);
}

public sealed class OverwhelmHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// OVERWHELM is for warriors, and any other id falls to mages. Affects and the description both
    /// ask here, so they agree.
    /// </summary>
    public CharacterClass GetAffectedClass(TraitInstance instance) => instance.trait_id == TraitID.OVERWHELM ? CharacterClass.WARRIOR : CharacterClass.MAGE;

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance) + "s",
        ["affected_class"] = GetAffectedClass(instance) == CharacterClass.WARRIOR ? "warriors" : "mages",
    };
}
