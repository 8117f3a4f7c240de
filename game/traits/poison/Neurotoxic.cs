/*
 * Poisons the targets of a landed hit and gives each poisoned one repeated chances of a stupor.
 * OnAttack makes a single roll for the whole attack, then builds one poison per target through the
 * helper. ProcToxin runs once at the hit and is also handed to the poison as its stab callback.
 */
namespace Vostle;

/// <summary>Poisons whom it hits. The victim may then strike its own party; the owner itself can't be brought to that.</summary>
public sealed class Neurotoxic : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<NeurotoxicHelper>();
        // A null response counts as no hit, just like an avoided one. The roll comes last, so it
        // is made only for hits that landed.
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        var wc = Body;
        foreach (var target in targets)
        {
            if (world.GetWorldCharacter(target.id) is not { } enemy_wc) continue;
            // The callback captures this target and the dealer as they are now, so later stabs
            // don't look up Body again.
            enemy_wc.AddEffect(helper.MakePoison(instance, damage, wc, _ => ProcToxin(enemy_wc, wc)), wc);
            // This roll is on top of those made by the stabs: with 4 stabs, up to 5 rolls at 0.2
            // each.
            ProcToxin(enemy_wc, wc);
        }
    }

    private void ProcToxin(WorldCharacter enemy_wc, WorldCharacter? wc)
    {
        var helper = GetHelper<NeurotoxicHelper>();
        if (Roll(helper.GetStuporChance(instance))) enemy_wc.AddEffect(new StuporEffect(helper.GetStuporDuration(instance), wc, TraitID.NEUROTOXIC), wc);
    }

    /// <summary>
    /// Refuses BefuddledEffect and its subclasses, and lets other effects through.
    /// </summary>
    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect is not BefuddledEffect;
}

public sealed class NeurotoxicHelper : PoisonHelper
{
    public float GetStuporChance(TraitInstance instance) => 0.2f;

    public float GetStuporDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["stupor_chance"] = TraitDescriptionFormat.Percent(GetStuporChance(instance)),
        ["stupor_duration"] = GetStuporDuration(instance).ToString(),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
