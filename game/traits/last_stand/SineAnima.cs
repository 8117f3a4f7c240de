/*
 * Combines a constant resistance with a sudden strike at all unbeaten enemies. SuddenStrike takes
 * its chance from GetChance, and GetTargets answers with the enemies while proc_due is set. The
 * helper fixes both chance and resistance at 0.3.
 */
namespace Vostle;

/// <summary>Shields its party. Sometimes it strikes all enemies at once. Nothing takes hold of it, not even a revival.</summary>
public sealed class SineAnima : SuddenStrike
{
    protected override float GetChance() => GetHelper<SineAnimaHelper>().GetChance(instance);

    /// <summary>
    /// The list stays empty unless a strike is due and at least two enemies are unbeaten.
    /// </summary>
    public override List<CharacterInstance> GetTargets(PartyInstance? party) =>
        proc_due && party != null && TraitImplUtils.GetUnbeaten(party, world) is { Count: > 1 } enemies ? enemies : [];

    /// <summary>
    /// The interrogator is not compared with the bearer, so the same value is returned whoever
    /// asks; this is how others are shielded.
    /// </summary>
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<SineAnimaHelper>().GetResistance(instance);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<SineAnimaHelper>().GetResistance(instance);

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => false;

    public override bool GetCanResurrect() => false;
}

public sealed class SineAnimaHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => 0.3f;

    public float GetChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
    };
}
