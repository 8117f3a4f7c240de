/*
 * Stuns the first target of a hit that landed and pays for it with part of the owner's health.
 */
namespace Vostle;

/// <summary>Throws a part of itself at whom it hits: that stuns, and hurts itself.</summary>
public sealed class Autotomy : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<AutotomyHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance)) || Body is not { } owner) return;
        // A victim that is gone or already stunned ends it here, before anything is paid. The roll
        // has been used up by then.
        if (world.GetWorldCharacter(targets[0].id) is not { } victim || victim.GetStatusEffects().Any(effect => effect is StunEffect)) return;
        victim.AddEffect(new StunEffect(helper.GetDuration(instance), TraitID.AUTOTOMY), owner);
        // The cost follows GetHP and not the maximum: at 200 it is 60, and at 140 it is 42. No
        // attacker is passed, so the damage is not credited to the victim.
        owner.TakeDamage(new(helper.GetHPCost(instance) * owner.GetHP(), DamageType.NONE, DamageElement.BLEED), false, false, null);
        NoteProc();
    }
}

/// <summary>
/// Chance and duration come from TroubleHelper, and the description adds the cost to the base's
/// entries.
/// </summary>
public sealed class AutotomyHelper : TroubleHelper
{
    public float GetHPCost(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["hp_cost"] = TraitDescriptionFormat.Percent(GetHPCost(instance)) };
}
