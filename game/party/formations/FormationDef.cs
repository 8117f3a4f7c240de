namespace Vostle;

/// <summary>One required monster. A kind needed twice is listed twice; any level will do so far.</summary>
public readonly record struct FormationDefMember(CharacterPersonality personality, int min_level);

/// <summary>A group of monsters that strengthens its party.</summary>
public sealed class FormationDef(
    int id, IEnumerable<CharacterPersonality> characters, FormationEffectID effect_id, float effect_parm_0, FormationRarity droprate)
{
    private const int seconds_per_quality = 1200;

    public readonly int id = id;
    public readonly IReadOnlyList<FormationDefMember> characters = [.. characters.Order().Select(static kind => new FormationDefMember(kind, 0))];
    public readonly FormationEffectID effect_id = effect_id;
    /// <summary>The multiplier of the effect.</summary>
    public readonly float effect_parm_0 = effect_parm_0;
    public readonly FormationRarity droprate = droprate;
    /// <summary>Seconds on the road until the formation is mastered: 0 for all of them.</summary>
    public readonly double mastery_time_required;

    /// <summary>Seconds to master a formation of some quality, in whole hours.</summary>
    public static double GetMasteryTime(int quality) => (int)((float)(quality * seconds_per_quality) / Util.seconds_per_hour) * Util.seconds_per_hour;
}
