/*
 * Targets come from BothEnds; what the trait gives besides depends on where its bearer stands at
 * the moment of asking. Resistance and damage boost look up the place anew on each call, so they
 * follow changes in the party's order. Apart from that, a hit may stupefy the targets, wherever
 * the bearer stands.
 */
namespace Vostle;

/// <summary>Strikes the first and the last enemy. In front it shields its whole party, at the back it lets all strike harder.</summary>
public sealed class Polar : BothEnds
{
    private const float boss_chance = 0.05f;

    /// <summary>
    /// Without a body or a party the pattern fails, and the bearer counts as neither leader nor
    /// tail.
    /// </summary>
    public bool IsLeader() => Body is { party: { } party } owner && party.GetLeader() == owner;

    public bool IsTail() => Body is { party: { } party } owner && party.GetTail() == owner;

    /// <summary>
    /// The interrogator isn't compared with the bearer: that is what lets the others of the party
    /// share the shield.
    /// </summary>
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        IsLeader() ? GetHelper<PolarHelper>().GetResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);

    /// <summary>
    /// As with the resistance, the subject isn't checked, so the 2.5 isn't kept to the bearer's own
    /// strikes.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        IsTail() ? GetHelper<PolarHelper>().GetDamageMulti(instance) : 1;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<PolarHelper>();
        // The first target alone decides between the boss's 0.05 and the usual 0.1, and one roll
        // holds for all targets.
        if (take_dmg_res is not { did_avoid: false } || !Roll(targets[0].def.is_boss ? boss_chance : helper.GetMesmerizeChance(instance))) return;
        NoteProc();
        foreach (var target in targets)
            if (target.hp > 0)
                world.GetWorldCharacter(target.id)?.AddEffect(new StuporEffect(helper.GetMesmerizeDuration(instance), Body, TraitID.POLAR), Body);
    }
}

public sealed class PolarHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => 0.25f;

    public float GetDamageMulti(TraitInstance instance) => 2.5f;

    public float GetMesmerizeChance(TraitInstance instance) => 0.1f;

    public float GetMesmerizeDuration(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resistance"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMulti(instance)),
        ["mesmerize_chance"] = TraitDescriptionFormat.Percent(GetMesmerizeChance(instance)),
        ["mesmerize_duration"] = GetMesmerizeDuration(instance).ToString(),
    };
}
