/*
 * Lets a landed hit slime a random part of the target's party. OnAttack checks the hit, rolls the
 * chance, picks the victims and gives each its own EctoplasmEffect, built by MakeEffect from the
 * helper's numbers. The effect also gets the dealer, since the drained health serves the dealer's
 * side.
 */
using Engine;

namespace Vostle;

/// <summary>Slimes some of a party: they are slow and lose health, which heals its own party.</summary>
public sealed class Ectoplasm : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<EctoplasmHelper>();
        // The pattern turns away a missing response as well as an avoided hit, and the chance is
        // rolled only after that.
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        var enemies = GetPartyOf(targets[0]);
        if (enemies.Count == 0) return;
        // Take always starts at the front, so without the shuffle the same members would be slimed
        // each time.
        Util.Shuffle(enemies);
        var dealer = Body;
        // At least one enemy is meant to be hit; Take stops at the end of the list, so the count
        // can't overrun it.
        foreach (var enemy in enemies.Take(EngineRandom.Range(1, enemies.Count + 1)))
            enemy.AddEffect(MakeEffect(helper, dealer), dealer);
        NoteProc();
    }

    /// <summary>
    /// The first five arguments are all floats, so the compiler won't notice if two of them are
    /// swapped.
    /// </summary>
    private EctoplasmEffect MakeEffect(EctoplasmHelper helper, WorldCharacter? dealer) => new(
        helper.GetDuration(instance), helper.GetTimeBetweenStabs(instance), helper.GetDrainMulti(instance), helper.GetHealMulti(instance),
        helper.GetSpeedMulti(instance), dealer, TraitID.ECTOPLASM);
}

public sealed class EctoplasmHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public float GetTimeBetweenStabs(TraitInstance instance) => 0.25f;

    public float GetDrainMulti(TraitInstance instance) => 0.03f;

    public float GetHealMulti(TraitInstance instance) => 0.05f;

    public float GetSpeedMulti(TraitInstance instance) => 0.5f;

    /// <summary>
    /// The cast drops any fraction: 3 / 0.25 gives 12 stabs.
    /// </summary>
    public int GetNumStabs(TraitInstance instance) => (int)(GetDuration(instance) / GetTimeBetweenStabs(instance));

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["speed_reduction"] = TraitDescriptionFormat.Percent(GetSpeedMulti(instance)),
        ["vit_percent"] = TraitDescriptionFormat.Percent(GetDrainMulti(instance)),
        ["time_between_stabs"] = GetTimeBetweenStabs(instance).ToString(),
        ["duration"] = GetDuration(instance).ToString(),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)),
    };
}
