/*
 * Defines a tribute as fixed data, worked out once in the constructor. The id alone decides the
 * bracket, and bracket and effect together decide the multiplier.
 */
namespace Vostle;

/// <summary>One required monster, at any level. A kind needed twice is listed twice.</summary>
public readonly record struct TributeDefMember(CharacterPersonality personality);

/// <summary>Monsters given to the altar, for a lasting bonus.</summary>
public sealed partial class TributeDef(int id, TributeEffectID effect_id, params CharacterPersonality[] characters)
{
    public readonly int id = id;
    /// <summary>
    /// A member is known elsewhere by its position here: the givers of an offer and the pictures on
    /// the card use the same index.
    /// </summary>
    public readonly IReadOnlyList<TributeDefMember> characters = [.. characters.Select(kind => new TributeDefMember(kind))];
    public readonly TributeEffectID effect_id = effect_id;
    public readonly TributeBracket droprate = GetBracket(id);

    /// <summary>The multiplier.</summary>
    public readonly float effect_parm_0 = GetMultiplier(GetBracket(id), effect_id);

    /// <summary>
    /// The limits match the counts in TributeRules.GetNumTributesUnlocked, so each altar step up to
    /// the last opens one whole bracket. Id 9 is still TIER_0, id 10 is TIER_1.
    /// </summary>
    private static TributeBracket GetBracket(int id) => id switch
    {
        < 10 => TributeBracket.TIER_0,
        < 30 => TributeBracket.TIER_1,
        < 50 => TributeBracket.TIER_2,
        < 75 => TributeBracket.TIER_3,
        _ => TributeBracket.TIER_4,
    };

    private static float GetMultiplier(TributeBracket bracket, TributeEffectID effect_id)
    {
        // Each row holds one value per bracket, from TIER_0 to TIER_4. Id 12 with ATTACK is in
        // TIER_1 and gets 1.02; ATTACK_SPEED uses the last row.
        float[] multipliers = effect_id switch
        {
            TributeEffectID.ATTACK => [1.01f, 1.02f, 1.03f, 1.05f, 1.08f],
            TributeEffectID.DEF => [1.005f, 1.0075f, 1.01f, 1.02f, 1.05f],
            TributeEffectID.CRIT_DMG => [1.02f, 1.04f, 1.05f, 1.08f, 1.1f],
            _ => [1.01f, 1.015f, 1.02f, 1.025f, 1.05f],
        };
        return multipliers[(int)bracket];
    }
}
