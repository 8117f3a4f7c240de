/*
 * Raises health for whoever is asked about, and lets an attack weaken the beasts and humans in the
 * target's party. OnAttack makes one roll for the whole party, filters it by tribe, and then hands
 * out the effects. The response to the damage is not looked at, so an avoided blow can humble too.
 */
namespace Vostle;

/// <summary>Its party has more health. Sometimes it weakens all beasts and humans among the enemies.</summary>
public sealed class Pride : TraitImpl
{
    private const float boss_chance = 0.05f;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<PrideHelper>();
        // Only the first target decides which chance counts: 0.05 for a boss, 0.1 for others.
        if (!Roll(targets[0].def.is_boss ? boss_chance : helper.GetChance(instance))) return;
        var humbled = GetPartyOf(targets[0]).FindAll(enemy => enemy.instance.def.tribe is CharacterTribe.BEAST or CharacterTribe.HUMAN);
        // Leaves before NoteProc, so a party without beasts or humans doesn't count as a proc.
        if (humbled.Count == 0) return;
        NoteProc();
        foreach (var enemy in humbled)
            enemy.AddEffect(new WeakenEffect(helper.GetDuration(instance), helper.GetMultiplier(instance), TraitID.PRIDE), Body);
    }

    /// <summary>
    /// A factor, hence the 1: 0.1 becomes 1.1. The subject is not compared with the holder.
    /// </summary>
    public override float GetHPBoost(CharacterInstance subject) => 1 + GetHelper<PrideHelper>().GetHPBoost(instance);
}

public sealed class PrideHelper : TraitInstanceHelper
{
    public float GetHPBoost(TraitInstance instance) => 0.1f;

    public float GetChance(TraitInstance instance) => 0.1f;

    public float GetDuration(TraitInstance instance) => 4;

    public float GetMultiplier(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
