/*
 * Turns a share of a landed hit into healing for the attacker, by a chance of 0.25.
 * HealthStealHelper holds the chance, the share and the cap, and also feeds them to the
 * description.
 */
namespace Vostle;

/// <summary>Drinks a part of what its hit was worth.</summary>
public sealed class HealthSteal : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<HealthStealHelper>();
        if (!Roll(helper.GetChance(instance)) || take_dmg_res is not { did_avoid: false }) return;
        if (Body is not { } owner || world.GetWorldCharacter(targets[0].id) is not { } victim) return;
        // Damage beyond the victim's max HP earns nothing: a hit of 500 on a victim with 310 max
        // HP counts as 310, and a share of 0.05 makes 15.5, rounded up to 16.
        double heal = Math.Ceiling(Math.Min((double)damage.GetTotal(), victim.GetMaxHP()) * helper.GetHealMulti(instance));
        // One proc gives back at most 0.3 of the owner's max HP, so 30 for an owner with 100.
        owner.Heal(owner, (long)Math.Min(heal, (double)helper.GetRelativeHealCap(instance) * owner.GetMaxHP()), TraitID.HEALTH_STEAL);
        NoteProc();
    }
}

public sealed class HealthStealHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    public float GetRelativeHealCap(TraitInstance instance) => 0.3f;

    public float GetHealMulti(TraitInstance instance) => 0.05f + GetAbilityFloat(0.005f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)),
        ["relative_heal_cap"] = TraitDescriptionFormat.Percent(GetRelativeHealCap(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
