/*
 * Serves several traits with one class: the trait's id decides which character class can be
 * stunned, and only the first target of a hit is considered.
 */
namespace Vostle;

/// <summary>Stuns either mages or warriors.</summary>
public sealed class Stunner : TraitImpl
{
    public CharacterClass affected_class;

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        affected_class = GetHelper<StunnerHelper>().GetAffectedClass(instance);
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<StunnerHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        // The class is compared after the roll, so a target of the other class uses up a
        // successful roll without effect or proc.
        if (world.GetWorldCharacter(targets[0].id) is not { } victim || targets[0].def.@class != affected_class) return;
        // The id comes from the instance and not from a constant, as more than one trait uses this
        // class.
        victim.AddEffect(new StunEffect(helper.GetDuration(instance), instance.trait_id), Body);
        NoteProc();
    }
}

public sealed class StunnerHelper : TroubleHelper
{
    /// <summary>
    /// HAMSTRING affects warriors, and any other id falls to mages. The description asks this
    /// method too, so text and effect agree.
    /// </summary>
    public CharacterClass GetAffectedClass(TraitInstance instance) => instance.trait_id == TraitID.HAMSTRING ? CharacterClass.WARRIOR : CharacterClass.MAGE;

    public override float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["affected_class"] = GetAffectedClass(instance) == CharacterClass.WARRIOR ? "warriors" : "mages" };
}
